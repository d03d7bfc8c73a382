import { ChatTool } from '@/base_business/care/im_room/ChatTool';
import { HttpFailure } from '@/core/http/HttpClient';
import { logger } from '@/core/log/logger';
import type { JsonObject } from '@/core/records';
import { settings } from '@/core/settings';
import type { MessageFilter } from '../messages/MessageFilter';
import { RoomHistory } from './RoomHistory';
import { SentMessages } from './SentMessages';
import { WebSocketManager, type LineEnd } from './WebSocketManager';

export interface Payload {
  toJson(): JsonObject;
}

interface Options {
  roomId: number | undefined;
  messages: MessageFilter;
  /** Something new for the doctor stands at the end. */
  onArrival: () => void;
  /** Of the past. */
  onPage: () => void;
}

const retryMs = 3000;

/**
 * The room of a consultation. It brings all that is said there into the page's messages, whatever happens to the line: it
 * asks for the token, opens the line again when it falls, and catches up on what was said meanwhile.
 */
export class ChatRoom {
  readonly #history: RoomHistory;
  readonly #sent = new SentMessages();
  /** There as long as the room's token is good. */
  #line: WebSocketManager | undefined;
  #joining: Promise<WebSocketManager> | undefined;
  #retry: ReturnType<typeof setTimeout> | undefined;
  #isClosed = false;

  constructor(private readonly options: Options) {
    const { roomId = 0, messages } = options;
    this.#history = new RoomHistory({
      roomId,
      messages,
      onPage: (past) => {
        this.#sent.hearPast(past);
        options.onPage();
        void this.searchSent();
      },
      onMissed: (missed) => this.takeMissed(missed),
    });
  }

  /** Opens the line, or opens it anew where it may have gone without a word. */
  connect(): void {
    if (this.#isClosed) return;
    if (this.#line) this.#line.connect();
    else this.join().catch(() => undefined);
  }

  loadOlder(): Promise<boolean> {
    return this.#history.loadOlder();
  }

  close(): void {
    this.#isClosed = true;
    clearTimeout(this.#retry);
    this.#history.close();
    this.#line?.leaveRoom();
  }

  /**
   * Fails when nobody knows whether the message is in the room; `onDelivered` still tells when it turns out to be. What is
   * sent a second time goes out only if the first wasn't taken.
   */
  async send(payload: Payload, onDelivered: () => void = () => undefined): Promise<void> {
    try {
      await this.trySend(payload, onDelivered);
    } catch (error) {
      if (!(error instanceof HttpFailure) || error.kind !== 'status') throw error;
      // The token may have run out.
      this.#line?.leaveRoom();
      this.#line = undefined;
      await this.trySend(payload, onDelivered);
    }
  }

  /** A message of an earlier visit, of which nobody has said that it arrived; `after` was the room's newest message then. */
  expect(payload: Payload, after: string, onDelivered: () => void): void {
    this.#sent.expect(payload.toJson(), after, onDelivered);
  }

  private async trySend(payload: Payload, onDelivered: () => void): Promise<void> {
    const json = payload.toJson();
    const doubtful = this.#sent.doubtful(json);
    if (doubtful) {
      if (!(await this.searchSent()) || !(await this.#history.catchUp())) throw new Error('nobody can tell whether the message was taken');
      if (!this.#sent.forget(doubtful)) return;
    }
    const line = await this.standingLine();
    let deliver = () => undefined as void;
    const isDelivered = new Promise<void>((resolve) => (deliver = resolve));
    const sent = this.#sent.add(json, () => {
      deliver();
      onDelivered();
    });
    try {
      await Promise.race([line.sendMessage(payload), isDelivered]);
    } catch (error) {
      sent.isDoubtful = true;
      throw error;
    }
  }

  /** Looks for what left before the page opened, however busy the room has been since; false when nobody can tell. */
  private async searchSent(): Promise<boolean> {
    while (this.#sent.isSearched && !this.#history.isWhole) {
      if (this.#isClosed || !(await this.#history.loadOlder())) return false;
    }
    return true;
  }

  private async standingLine(): Promise<WebSocketManager> {
    if (!this.#line) return this.join();
    if (!this.#line.isOpen) this.connect();
    return this.#line;
  }

  private join(): Promise<WebSocketManager> {
    return (this.#joining ??= this.askForLine().finally(() => (this.#joining = undefined)));
  }

  private async askForLine(): Promise<WebSocketManager> {
    const roomId = String(this.options.roomId ?? '');
    logger.info(`获取token ${roomId}`);
    try {
      const { data } = await ChatTool.getToken(roomId, `${settings.imRoomPasswordPrefix}${roomId}`);
      const { token } = (data as { data: { token: unknown } }).data;
      if (typeof token !== 'string') throw new Error('an answer without a token');
      if (this.#isClosed) throw new Error('the doctor has left');
      this.#line = new WebSocketManager({
        roomId,
        token,
        onOpen: () => void this.#history.catchUp(),
        onMessage: (message) => this.take(message),
        onEnd: (end) => this.onEnd(end),
      });
      this.#line.connect();
      return this.#line;
    } catch (error) {
      // The whole error holds the request, and with it the room's password.
      logger.error('获取token失败', String(error));
      this.retryLater();
      throw error;
    }
  }

  /** Only a line that has fallen is opened again with its token. A room that closes it isn't asked again until someone needs it. */
  private onEnd(end: LineEnd): void {
    clearTimeout(this.#retry);
    if (end !== 'fallen') this.#line = undefined;
    if (end !== 'closed') this.retryLater();
  }

  private retryLater(): void {
    clearTimeout(this.#retry);
    if (!this.#isClosed) this.#retry = setTimeout(() => this.#line?.isOpen || this.connect(), retryMs);
  }

  private take(message: JsonObject): void {
    try {
      this.#sent.hear(message);
      if (this.options.messages.addLive(message)) this.options.onArrival();
    } catch (error) {
      // One that can't be shown must not keep the next ones away.
      logger.error('a message is unreadable', error);
    }
  }

  private takeMissed(messages: JsonObject[]): void {
    messages.forEach((message) => this.#sent.hear(message));
    this.options.onArrival();
  }
}
