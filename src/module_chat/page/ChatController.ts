import { action, makeObservable, observable } from 'mobx';
import { CheckServiceOrderModel, type OrderItemEntity } from '@/api_repository/models';
import { LiveOrder, orderHasChanged } from '@/base_business/care/orders/LiveOrder';
import { networkText } from '@/core/ask';
import { logger } from '@/core/log/logger';
import { overlay } from '@/core/overlay';
import { onAppState } from '@/platform/appState';
import { cardFor } from '../cards';
import { MessageFilter } from '../messages/MessageFilter';
import { ChatRoom, type Payload } from '../room/ChatRoom';
import { chatMode } from './chatModes';

export interface ChatArguments {
  orderItemEntity: OrderItemEntity;
  /** What the page offers; see `chatModes`. */
  showType?: number;
  /**
   * 1: a follow-up visit begins with the words `imDesc`. They stand in the chat's field at once, and leave it once the room has
   * them: a doctor who goes before that finds them there.
   */
  firstVisit?: number;
  /** Of a follow-up visit; 3 closes the input. */
  visitStatus?: number;
  imDesc?: string;
  /** The follow-up task of mode 4. */
  taskId?: number;
}

interface SendOptions {
  /** What the doctor is told when it didn't go out. */
  complaint?: string;
  /** Called when the room delivers it, also after it was thought lost. */
  onDelivered?: () => void;
}

const scrollAfterMs = 500;

/** One chat page: what its bars and cards share, and when its room opens. */
export class ChatController {
  readonly filter: MessageFilter;
  readonly showType: number;
  readonly taskId: number;
  /** Set by a touch on the messages: the input bar shows no panel until one is opened anew. */
  isCollapsed = false;
  /** While the doctor speaks, the recording lies over the messages. */
  isRecording = false;
  /** The newest messages of the past are there. */
  hasHistory = false;
  /** Where the messages scroll. */
  scroller: HTMLElement | null = null;

  readonly #order: LiveOrder;
  readonly #room: ChatRoom;
  /** False until the server has agreed to open the chat. */
  #isOpen = false;
  #opening: Promise<boolean> | undefined;
  #isClosed = false;
  #stopWatching: (() => void) | undefined;

  constructor(private readonly route: ChatArguments) {
    this.showType = route.showType ?? 0;
    this.taskId = route.taskId ?? 0;
    this.#order = new LiveOrder(route.orderItemEntity);
    this.filter = new MessageFilter({
      cardFor,
      showType: this.showType,
      visitStatus: route.visitStatus,
      onOrderChange: () => orderHasChanged(this.order.id),
    });
    this.#room = new ChatRoom({
      roomId: this.order.roomId,
      messages: this.filter,
      onArrival: () => setTimeout(() => this.scrollToEnd(), scrollAfterMs),
      onPage: () => this.showHistory(),
    });
    makeObservable<this, 'showHistory'>(this, {
      isCollapsed: observable,
      isRecording: observable,
      hasHistory: observable,
      setCollapsed: action,
      setRecording: action,
      showHistory: action,
    });
  }

  get order(): OrderItemEntity {
    return this.#order.record;
  }

  get orderStatus(): CheckServiceOrderModel {
    return this.#order.status;
  }

  /** What the doctor has written before he opened the chat, and wants to be sent. */
  get firstWords(): string | undefined {
    return this.route.firstVisit === 1 ? (this.route.imDesc ?? '') : undefined;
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

  scrollToEnd(): void {
    this.scroller?.scrollTo({ top: 0, behavior: 'smooth' });
  }

  /**
   * Sends one payload into the room; it shows when the room delivers it. False when it isn't known to be there: the doctor
   * has been told, and the caller keeps what he wrote.
   */
  async send(payload: Payload, { complaint = networkText, onDelivered }: SendOptions = {}): Promise<boolean> {
    if (!(await this.enter())) return false;
    try {
      await this.#room.send(payload, onDelivered);
      return true;
    } catch (error) {
      // The whole error holds the request, and with it the room's token.
      logger.error(String(error));
      overlay.showToast(complaint);
      return false;
    }
  }

  /** See `ChatRoom.expect`. */
  expect(payload: Payload, after: string, onDelivered: () => void): void {
    this.#room.expect(payload, after, onDelivered);
  }

  /** Nothing as long as the history isn't there: what is new in the room can't be told. */
  get newestId(): string | undefined {
    return this.hasHistory ? (this.filter.messageList.at(-1)?.messageId ?? '') : undefined;
  }

  open(): void {
    if (this.#isClosed) return;
    this.#stopWatching = onAppState((isActive) => {
      logger.info(`当前的应用生命周期状态 : ${isActive ? 'resumed' : 'paused'}`);
      if (!isActive) return;
      if (this.#isOpen) this.#room.connect();
      else void this.enter();
    });
    void this.enter();
  }

  /** What a pull asks for: older messages, or a new attempt after the chat could not be opened. */
  refresh = async (): Promise<boolean> => (await this.enter()) && this.#room.loadOlder();

  /** Where the medical record is signed. The message that tells it may be further back than the doctor has read. */
  async findCaseSignUrl(): Promise<string> {
    for (let known = -1; !this.filter.caseSignUrl && known < this.filter.messageList.length; ) {
      known = this.filter.messageList.length;
      await this.#room.loadOlder();
    }
    return this.filter.caseSignUrl;
  }

  close(): void {
    this.#isClosed = true;
    this.#stopWatching?.();
    this.#order.close();
    this.#room.close();
  }

  /** Whoever needs the chat asks for it again after an attempt that failed. */
  private async enter(): Promise<boolean> {
    return this.#isOpen || (this.#opening ??= this.askToEnter().finally(() => (this.#opening = undefined)));
  }

  private async askToEnter(): Promise<boolean> {
    const isAllowed = this.showType === chatMode.followUp || (await this.#order.onlyCheckOrderStatus(new CheckServiceOrderModel({})));
    if (!isAllowed || this.#isClosed) return false;
    this.#isOpen = true;
    void this.#room.loadOlder();
    this.#room.connect();
    return true;
  }

  private showHistory(): void {
    this.hasHistory = true;
  }
}
