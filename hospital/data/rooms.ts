import type { Order } from './orders';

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

type Posted = Partial<RoomMessage> & { messageType: number };

export const patient = 100;
export const doctor = 202;
export const system = 999;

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

const intake = ({ patientName, patientSex, patientAge, diseaseDesc }: Order): Posted => ({
  messageType: 10,
  from: patient,
  patientName,
  patientSex,
  patientAge,
  patientDiseaseDesc: diseaseDesc,
  urls: [],
});
const says = (from: number, text: string): Posted => ({ messageType: 1, from, text });

const talks: Record<number, Posted[]> = {
  3001: [
    says(patient, '林医生您好，最近一周早上起来总是头晕。'),
    says(doctor, '您好，早晚各量过血压吗？数值大概多少？'),
    says(patient, '早上 150/95 左右，晚上好一些，135/85。'),
    says(doctor, '现在吃的是什么药？每天几点吃？'),
    says(patient, '氨氯地平，每天晚饭后一片。'),
    { messageType: 701, from: doctor, type: 4, callType: 2, durationSeconds: 385 },
    says(doctor, '建议改到早上起床后服用，先观察三天，每天把血压发给我。'),
    says(patient, '好的，谢谢医生[Happy]'),
  ],
  3002: [says(patient, '医生，我上两层楼就心慌气短，需要做什么检查？'), says(doctor, '您好，之前做过心电图或者心脏彩超吗？')],
  3007: [says(patient, '腿肿已经消了，谢谢您。'), { messageType: 999 }],
};

export function createRooms(orders: Order[]): ChatRooms {
  const rooms = new ChatRooms();
  for (const order of orders) {
    const messages = [intake(order), ...(talks[order.id] ?? [])];
    messages.forEach((message, index) => rooms.post(order.roomId, { ...message, sendTime: order.createTime + index * 90_000 }));
  }
  return rooms;
}
