import type { JsonObject } from '@/core/records';

interface Sent {
  content: string;
  /** Nobody has said that it arrived: it may have, or not. */
  isDoubtful: boolean;
  onDelivered: () => void;
  /** Of a message that left before the page opened: the newest one that stood in the room then. */
  after?: string;
}

/** What the doctor has sent and the room hasn't delivered yet. A message gets its id only there, so its content tells it. */
export class SentMessages {
  #waiting: Sent[] = [];
  readonly #seen = new Set<string>();

  add(payload: JsonObject, onDelivered: () => void): Sent {
    const sent = { content: contentOf(payload), isDoubtful: false, onDelivered };
    this.#waiting.push(sent);
    return sent;
  }

  expect(payload: JsonObject, after: string, onDelivered: () => void): void {
    this.#waiting.push({ content: contentOf(payload), isDoubtful: true, onDelivered, after });
  }

  /** Hears what the room had when the page opened, from the newest message to the oldest. */
  hearPast(messages: JsonObject[]): void {
    for (const { content, after } of [...this.#waiting]) {
      if (after === undefined) continue;
      const known = messages.findIndex(({ messageId }) => messageId === after);
      const newer = known < 0 ? messages : messages.slice(0, known);
      newer.filter((message) => contentOf(message) === content).forEach((message) => this.hear(message));
    }
  }

  doubtful(payload: JsonObject): Sent | undefined {
    return this.#waiting.find(({ content, isDoubtful }) => isDoubtful && content === contentOf(payload));
  }

  /** False when it has been delivered meanwhile. */
  forget(sent: Sent): boolean {
    const isWaiting = this.#waiting.includes(sent);
    this.#waiting = this.#waiting.filter((other) => other !== sent);
    return isWaiting;
  }

  /** Hears every message of the room that is newer than the page; one may come through the socket and the history. */
  hear(message: JsonObject): void {
    const id = message.messageId as string;
    if (id && this.#seen.has(id)) return;
    this.#seen.add(id);
    const sent = this.#waiting.find(({ content }) => content === contentOf(message));
    if (!sent) return;
    this.forget(sent);
    sent.onDelivered();
  }
}

const contentOf = ({ from, messageType, text, url }: JsonObject): string => JSON.stringify([from, messageType, text ?? url]);
