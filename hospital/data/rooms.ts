import { recordCard, type MedicalRecords } from './medicalRecords';
import { medicationRequest, type Order } from './orders';
import { cardContent, issued, type Prescriptions } from './prescriptions';
import { patient, system, talks, type Posted } from './talks';

export { doctor, patient } from './talks';

/** A message as the rooms keep it: the keys of its type, under the head that all have in common. */
export interface RoomMessage {
  from: number;
  to: number[];
  sendTime: number;
  messageId: string;
  messageType: number;
  text?: string;
  [key: string]: unknown;
}

/** The consultation rooms. Whatever happens in an order is posted here, and reaches everybody who is in the room. */
export class ChatRooms {
  readonly #rooms = new Map<number, RoomMessage[]>();
  readonly #listeners = new Set<(roomId: number, message: RoomMessage) => void>();
  #lastId = 0;
  /** How long a patient thinks before he answers; `Infinity` keeps him silent. */
  answerAfterMs = 2500;

  /** From the oldest to the newest. */
  messagesOf(roomId: number): RoomMessage[] {
    const messages = this.#rooms.get(roomId) ?? [];
    this.#rooms.set(roomId, messages);
    return messages;
  }

  post(roomId: number, posted: Posted): RoomMessage {
    const message: RoomMessage = { from: system, to: [0], ...posted, sendTime: posted.sendTime ?? Date.now(), messageId: `m${++this.#lastId}` };
    this.messagesOf(roomId).push(message);
    for (const listener of this.#listeners) listener(roomId, message);
    return message;
  }

  onPost(listener: (roomId: number, message: RoomMessage) => void): void {
    this.#listeners.add(listener);
  }
}

const intake: Posted = { messageType: 10, from: patient, urls: [] };
const toldByPatient = [10, 3001];

/** The request itself, and the prescription that the platform has made of it. */
function requestTalk({ id, disease, diseaseDesc }: Order, prescriptions: Prescriptions): Posted[] {
  return prescriptions.of(id).flatMap(({ id: rpId, status, list }) => [
    { messageType: 3001, from: patient, disease, diseaseDesc, imgUrls: [], drugs: list },
    { messageType: status === issued ? 90 : 70, rpId },
  ]);
}

export function createRooms(orders: Order[], prescriptions: Prescriptions, medicalRecords: MedicalRecords): ChatRooms {
  const rooms = new ChatRooms();
  for (const order of orders) {
    const { patientName, patientSex, patientAge, diseaseDesc } = order;
    const about = { patientName, patientSex, patientAge, patientDiseaseDesc: diseaseDesc };
    const talk = order.orderType === medicationRequest ? requestTalk(order, prescriptions) : (talks[order.id] ?? []);
    const isOpened = toldByPatient.includes(talk[0]?.messageType ?? 0);
    const messages = isOpened ? talk : [intake, ...talk];
    messages.forEach((message, index) => {
      const prescription = prescriptions.find(message.rpId);
      const record = medicalRecords.find(message.caseHistoryId);
      rooms.post(order.roomId, {
        ...(prescription && cardContent(prescription)),
        ...(record && recordCard(record)),
        ...(toldByPatient.includes(message.messageType) && about),
        ...message,
        sendTime: order.createTime + index * 90_000,
      });
    });
  }
  return rooms;
}
