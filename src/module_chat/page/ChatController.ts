import { action, makeObservable, observable } from 'mobx';
import { orderApi } from '@/api_repository';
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
import { chatMode } from './chatModes';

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
  #joining: Promise<void> | undefined;
  /** False until the server has agreed to open the chat. */
  #isOpen = false;
  #isClosed = false;
  #stopWatching: (() => void) | undefined;
  readonly #history = { page: 1, received: 0, total: 0 };
  #loading: Promise<boolean> | undefined;
  /** The key of the last message before those that may have been missed. */
  #gapAfter: number | undefined;
  #attempts = 0;
  /** Messages that were caught up on and may still arrive through the socket. */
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
      await this.joinRoom();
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
    this.#stopWatching = onAppState((isActive) => {
      logger.info(`当前的应用生命周期状态 : ${isActive ? 'resumed' : 'paused'}`);
      if (isActive) void this.reconnect();
    });
    await this.enter();
  }

  /** What a pull asks for: older messages, or a new attempt after the chat could not be opened. */
  refresh = (): Promise<boolean> => (this.#isOpen ? this.loadOlder() : this.enter());

  private async enter(): Promise<boolean> {
    if (this.showType !== chatMode.followUp && !(await this.checkAtOpening())) return false;
    this.#isOpen = true;
    const [hasHistory] = await Promise.all([this.loadOlder(), this.joinRoom()]);
    return hasHistory;
  }

  close(): void {
    this.#isClosed = true;
    this.#stopWatching?.();
    this.#room?.leaveRoom();
  }

  private async checkAtOpening(): Promise<boolean> {
    const answer = await ask(() => orderApi.checkServiceOrder(this.order.id ?? 0), { loading: true });
    if (answer) this.filter.setOrderStatus(answer.data ?? new CheckServiceOrderModel({}));
    return !!answer && !this.#isClosed;
  }

  /** An attempt that fails leaves the chat without a room; whoever needs one makes the next. */
  private async joinRoom(): Promise<void> {
    if (!this.#room && this.#isOpen) await (this.#joining ??= this.askForRoom().finally(() => (this.#joining = undefined)));
  }

  private async reconnect(): Promise<void> {
    if (this.#isClosed) return;
    if (this.#room) this.#room.connect();
    else await this.joinRoom();
  }

  private async askForRoom(): Promise<void> {
    const roomId = String(this.order.roomId ?? '');
    logger.info(`获取token ${roomId}`);
    try {
      const { data } = await ChatTool.getToken(roomId, `${settings.imRoomPasswordPrefix}${roomId}`);
      const { token } = (data as { data: { token: unknown } }).data;
      if (typeof token !== 'string') throw new Error('an answer without a token');
      if (this.#isClosed) return;
      this.#room = new WebSocketManager({
        roomId,
        token,
        onOpen: () => void this.catchUp(),
        onMessage: (message) => void this.receive(message),
      });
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
  private loadOlder(): Promise<boolean> {
    return (this.#loading ??= this.loadPage().finally(() => (this.#loading = undefined)));
  }

  private async loadPage(): Promise<boolean> {
    const { page, received, total } = this.#history;
    if (received > 0 && received >= total) return true;
    const outcome = await this.askForPage(page);
    // A history that doesn't come is no reason to disturb the doctor; what the server says about it is.
    if (outcome.kind === 'refused') overlay.showToast(complaintOf(outcome));
    const answer = outcome.kind === 'ok' && outcome.answer.data;
    if (!answer) return false;
    const messages = answer.data ?? [];
    this.#history.page = page + 1;
    this.#history.received += messages.length;
    this.#history.total = answer.total;
    const shown = this.filter.messageList.length;
    await this.filter.addHistory(messages);
    if (page === 1 && this.route.firstVisit === 1) setTimeout(() => this.sendFirstWords(), firstWordsAfterMs);
    // After a long talk the next pages hold what has arrived live; the doctor pulled for something older.
    const isNothingNew = messages.length > 0 && this.filter.messageList.length === shown;
    return isNothingNew && !this.#isClosed ? this.loadPage() : true;
  }

  private askForPage(page: number) {
    return outcomeOf(() => orderApi.history(page, this.order.roomId ?? 0));
  }

  private sendFirstWords(): void {
    if (!this.#isClosed) void this.sendText(this.route.imDesc ?? '');
  }

  /**
   * What was said before the line stood, or while it was cut, is found in the history only. When that can't be asked, the
   * next connection catches up on all of it.
   */
  private async catchUp(): Promise<void> {
    const after = (this.#gapAfter ??= this.filter.newestKey);
    const attempt = ++this.#attempts;
    await this.#loading;
    if (this.#history.page === 1) {
      if (await this.loadOlder()) this.#gapAfter = undefined;
      return;
    }
    const known = new Set(this.filter.messageList.filter(({ key }) => key <= after).map(({ messageId }) => messageId));
    const missed: JsonObject[] = [];
    for (let page = 1, isComplete = false; !isComplete; page++) {
      const outcome = await this.askForPage(page);
      if (outcome.kind !== 'ok' || this.#isClosed || attempt !== this.#attempts) return;
      const messages = outcome.answer.data?.data ?? [];
      const firstKnown = messages.findIndex(({ messageId }) => known.has(messageId as string));
      missed.push(...(firstKnown < 0 ? messages : messages.slice(0, firstKnown)));
      isComplete = firstKnown >= 0 || messages.length === 0 || known.size === 0;
    }
    this.#gapAfter = undefined;
    const here = new Set(this.filter.messageList.map(({ messageId }) => messageId));
    for (const { messageId } of missed) if (!here.has(messageId as string)) this.#caughtUp.add(messageId as string);
    if (await this.filter.addMissed(missed, after)) this.scrollToEnd();
  }
}
