import type { ComponentType, ReactElement } from 'react';
import type { Json, JsonObject } from '@/core/records';
import { isFromPatient } from '../messages/payloads';

/** Makes the card of a message as it came; throws when the message can't be shown. */
export type CardBuilder = (message: JsonObject) => ReactElement;

interface PayloadClass<M> {
  fromJson(json: Json): M;
}

/**
 * A card whose component gets the message as its record. What the record leaves optional but the card can't do without
 * is named in `needs`, or asked by a function: a message that lacks it shows nothing.
 */
export function card<M>(
  record: PayloadClass<M>,
  Card: ComponentType<{ message: M }>,
  needs: (keyof M & string)[] | ((message: M) => boolean) = [],
): CardBuilder {
  const isComplete = typeof needs === 'function' ? needs : (message: M) => needs.every((key) => (message[key] ?? null) !== null);
  return (json) => {
    const message = record.fromJson(json);
    if (!isComplete(message)) throw new Error('a message without what its card shows');
    return <Card message={message} />;
  };
}

/** Of the two cards the one on the sender's side. */
export const bySide =
  <M extends { from: number }>(Left: ComponentType<{ message: M }>, Right: ComponentType<{ message: M }>) =>
  ({ message }: { message: M }) =>
    isFromPatient(message) ? <Left message={message} /> : <Right message={message} />;

/** A card that needs nothing from the message. */
export const plainCard = (Card: ComponentType): CardBuilder => () => <Card />;
