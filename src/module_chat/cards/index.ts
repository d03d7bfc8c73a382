import type { CardBuilder } from './card';

/**
 * The card of each message type. A card is built once, when its message arrives, and reads the room through `useChat`:
 *
 *     1: card(TextMessageModel, TextMessageWidget),
 *     10: card(PatientInfoModel, PatientInfo, ['patientName', 'urls']),
 *     999: plainCard(ServiceEnd),
 *
 * A type without an entry takes its place in the room unseen.
 */
const cards: Record<number, CardBuilder> = {};

export const cardFor = (type: number): CardBuilder | undefined => cards[type];
