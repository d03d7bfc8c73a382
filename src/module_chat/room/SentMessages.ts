import { stringifyJson, type JsonObject } from '@/core/records';

interface Sent {
  content: string;
  /** Nobody has said that it arrived: it may have, or not. */
  isDoubtful: boolean;
  onDelivered: () => void;
  /** The newest message that stood in the room when this one left before the page opened, until the history has come to it. */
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

  /** One of them may stand further back in the history. */
  get isSearched(): boolean {
    return this.#waiting.some(({ after }) => after !== undefined);
  }

  /** Hears the next page of what the room had when the page opened, from the newest message to the oldest. */
  hearPast(messages: JsonObject[]): void {
    for (const sent of [...this.#waiting]) {
      const { content, after } = sent;
      if (after === undefined) continue;
      const known = messages.findIndex(({ messageId }) => messageId === after);
      const newer = known < 0 ? messages : messages.slice(0, known);
      if (known >= 0) sent.after = undefined;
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

const contentOf = ({ from, messageType, text, url }: JsonObject): string => stringifyJson([from, messageType, text ?? url]);
