import type { ComponentType, ReactElement } from 'react';
import type { Json, JsonObject } from '@/core/records';

/** Makes the card of a message as it came; throws when the message can't be shown. */
export type CardBuilder = (message: JsonObject) => ReactElement | Promise<ReactElement>;

interface PayloadClass<M> {
  fromJson(json: Json): M;
}

/**
 * A card whose component gets the message as its record. What the record leaves optional but the card can't do without
 * is named in `needs`: a message that lacks it shows nothing.
 */
export function card<M>(
  record: PayloadClass<M>,
  Card: ComponentType<{ message: M }>,
  needs: (keyof M & string)[] = [],
): CardBuilder {
  return (json) => {
    const message = record.fromJson(json);
    const missing = needs.filter((key) => (message[key] ?? null) === null);
    if (missing.length) throw new Error(`a message without ${missing.join(', ')}`);
    return <Card message={message} />;
  };
}

/** A card that needs nothing from the message. */
export const plainCard = (Card: ComponentType): CardBuilder => () => <Card />;
