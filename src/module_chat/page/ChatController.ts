import { action, makeObservable, observable } from 'mobx';
import { apiClient } from '@/api_repository';
import { CheckServiceOrderModel, type OrderItemEntity } from '@/api_repository/models';
import { ChatTool } from '@/base_business/im_room/ChatTool';
import { ask, complaintOf, networkText, outcomeOf } from '@/core/ask';
import { logger } from '@/core/log/logger';
import { overlay } from '@/core/overlay';
import type { JsonObject } from '@/core/records';
import { settings } from '@/core/settings';
import { onAppState } from '@/platform/appState';
import { cardFor } from '../cards';
import { fromDoctor, TextMessageModel } from '../messages/payloads';
import { MessageFilter } from '../messages/MessageFilter';
import { CheckOrderStatus } from '../navigation/CheckOrderStatus';
import { WebSocketManager } from '../room/WebSocketManager';

export interface ChatArguments {
  orderItemEntity: OrderItemEntity;
  /** What the page offers; see `chatModes`. */
  showType?: number;
  /** 1: the doctor's first words of a follow-up visit, `imDesc`, are sent as soon as the room stands. */
  firstVisit?: number;
  /** Of a follow-up visit; 3 closes the input. */
  visitStatus?: number;
  imDesc?: string;
  /** The follow-up task of mode 4. */
  taskId?: number;
}

/** An earlier reader of a finished follow-up visit has no use for the order's status. */
const followUp = 4;
const firstWordsAfterMs = 1000;
const scrollAfterMs = 500;

/** One chat page: its room, its history, and what its bars and cards share. */
export class ChatController {
  readonly filter: MessageFilter;
  readonly showType: number;
  readonly taskId: number;
  /** Set by a touch on the messages: the input bar shows no panel until one is opened anew. */
  isCollapsed = false;
  /** While the doctor speaks, the recording lies over the messages. */
  isRecording = false;
  /** Where the messages scroll. */
  scroller: HTMLElement | null = null;

  #room: WebSocketManager | undefined;
  #isClosed = false;
  #stopWatching: (() => void) | undefined;
  readonly #history = { page: 1, received: 0, total: 0 };
  #loading: Promise<boolean> | undefined;
  /** Messages that were fetched after a break and may still arrive through the socket. */
  readonly #caughtUp = new Set<string>();

  constructor(private readonly route: ChatArguments) {
    this.showType = route.showType ?? 0;
    this.taskId = route.taskId ?? 0;
    this.filter = new MessageFilter({
      order: route.orderItemEntity,
      cardFor,
      showType: this.showType,
      visitStatus: route.visitStatus,
      checkStatus: () => this.checkStatus(),
    });
    makeObservable(this, { isCollapsed: observable, isRecording: observable, setCollapsed: action, setRecording: action });
  }

  get order(): OrderItemEntity {
    return this.filter.orderItemEntity;
  }

  get isClosed(): boolean {
    return this.#isClosed;
  }

  setCollapsed(isCollapsed: boolean): void {
    this.isCollapsed = isCollapsed;
  }

  setRecording(isRecording: boolean): void {
    this.isRecording = isRecording;
  }

  /** Asks how the order stands now; the bars and the input follow by themselves. */
  checkStatus = async (): Promise<void> => {
    if (!this.#isClosed) await CheckOrderStatus.onlyCheckOrderStatus(this.filter);
  };

  scrollToEnd(): void {
    this.scroller?.scrollTo({ top: 0, behavior: 'smooth' });
  }

  /**
   * Sends one payload into the room; it shows when the room delivers it. False when it didn't go out: the doctor has
   * been told, and the caller keeps what he wrote.
   */
  async send(payload: { toJson(): JsonObject }, complaint = networkText): Promise<boolean> {
    try {
      if (!this.#room) throw new Error('there is no room');
      await this.#room.sendMessage(payload);
    } catch (error) {
      // The whole error holds the request, and with it the room's token.
      logger.error(String(error));
      overlay.showToast(complaint);
      return false;
    }
    if (!this.#room.isOpen) void this.reconnect();
    return true;
  }

  sendText(text: string): Promise<boolean> {
    return this.send(new TextMessageModel({ ...fromDoctor, messageType: 1, text }));
  }

  async open(): Promise<void> {
    if (this.#isClosed) return;
    this.#stopWatching = onAppState((isActive) => void (isActive && this.reconnect()));
    if (this.showType !== followUp && !(await this.checkAtOpening())) return;
    await Promise.all([this.loadOlder(), this.joinRoom()]);
  }

  close(): void {
    this.#isClosed = true;
    this.#stopWatching?.();
    this.#room?.leaveRoom();
  }

  private async checkAtOpening(): Promise<boolean> {
    const answer = await ask(() => apiClient.checkServiceOrder(this.order.id ?? 0), { loading: true });
    if (answer) this.filter.setOrderStatus(answer.data ?? new CheckServiceOrderModel({}));
    return !!answer && !this.#isClosed;
  }

  private async joinRoom(): Promise<void> {
    const roomId = String(this.order.roomId ?? '');
    logger.info(`获取token ${roomId}`);
    try {
      const { data } = await ChatTool.getToken(roomId, `${settings.imRoomPasswordPrefix}${roomId}`);
      const { token } = (data as { data: { token: unknown } }).data;
      if (typeof token !== 'string') throw new Error('an answer without a token');
      if (this.#isClosed) return;
      this.#room = new WebSocketManager({ roomId, token, onMessage: (message) => void this.receive(message) });
      this.#room.connect();
    } catch (error) {
      logger.error('获取token失败', String(error));
    }
  }

  private async receive(message: JsonObject): Promise<void> {
    if (this.#caughtUp.delete(message.messageId as string)) return;
    const isForDoctor = await this.filter.addLive(message);
    if (isForDoctor) setTimeout(() => this.scrollToEnd(), scrollAfterMs);
  }

  /** The next page of the history. */
  loadOlder = (): Promise<boolean> => {
    return (this.#loading ??= this.loadPage().finally(() => (this.#loading = undefined)));
  };

  private async loadPage(): Promise<boolean> {
    const { page, received, total } = this.#history;
    if (received > 0 && received >= total) return true;
    const answer = await this.askForPage(page);
    if (!answer) return false;
    const messages = answer.data ?? [];
    this.#history.page = page + 1;
    this.#history.received += messages.length;
    this.#history.total = answer.total;
    await this.filter.addHistory(messages);
    if (page === 1 && this.route.firstVisit === 1) setTimeout(() => this.sendFirstWords(), firstWordsAfterMs);
    return true;
  }

  /** A history that doesn't come is no reason to disturb the doctor; what the server says about it is. */
  private async askForPage(page: number) {
    const outcome = await outcomeOf(() => apiClient.history(page, this.order.roomId ?? 0));
    if (outcome.kind === 'refused') overlay.showToast(complaintOf(outcome));
    return outcome.kind === 'ok' ? outcome.answer.data : undefined;
  }

  private sendFirstWords(): void {
    if (this.#room && !this.#isClosed) void this.sendText(this.route.imDesc ?? '');
  }

  /** A phone cuts the line of an app in the background; what was said meanwhile stands in the history. */
  private async reconnect(): Promise<void> {
    if (!this.#room) return;
    this.#room.connect();
    const known = new Set(this.filter.messageList.map(({ messageId }) => messageId));
    if (known.size === 0) {
      await this.loadOlder();
      return;
    }
    const missed: JsonObject[] = [];
    for (let page = 1, isComplete = false; !isComplete; page++) {
      const messages = (await this.askForPage(page))?.data ?? [];
      const firstKnown = messages.findIndex(({ messageId }) => known.has(messageId as string));
      missed.push(...(firstKnown < 0 ? messages : messages.slice(0, firstKnown)));
      isComplete = firstKnown >= 0 || messages.length === 0;
    }
    for (const message of missed.reverse()) {
      const id = message.messageId as string;
      if (this.filter.messageList.some(({ messageId }) => messageId === id)) continue;
      await this.receive(message);
      this.#caughtUp.add(id);
    }
  }
}
