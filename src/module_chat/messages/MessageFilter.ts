import { action, makeObservable, observable, observableRef } from 'mobx';
import type { ReactElement } from 'react';
import { CheckServiceOrderModel, type OrderItemEntity } from '@/api_repository/models';
import { int, text, type JsonObject } from '@/core/records';
import { logger } from '@/core/log/logger';
import type { CardBuilder } from '../cards/card';

/** One entry of a room's list. */
export interface IMWrapperMessage {
  /** Tells the rows of the list apart, since message ids may repeat, and rises from the oldest to the newest. */
  key: number;
  messageType: number;
  messageId: string;
  /** As it came. */
  msg: JsonObject;
  /** Nothing for a message that isn't shown. */
  card: ReactElement | null;
}

type Unplaced = Omit<IMWrapperMessage, 'key'>;

interface Options {
  order: OrderItemEntity;
  /** Nothing for a type that takes its place unseen. */
  cardFor: (messageType: number) => CardBuilder | undefined;
  showType?: number;
  visitStatus?: number;
  /** Asks for the order's live status anew. */
  checkStatus: () => unknown;
}

/** Who a message must be addressed to for the doctor to see it: himself, or the whole room. */
const addressees = [202, 0];
/** After these the order may stand differently. */
const changesOrder = [35, 40, 50, 60, 70, 75, 80, 90, 210, 220, 230, 999];
/** Not shown where prescriptions are only looked at. */
const unsignedPrescriptions = [70, 230];
const visitFormReceived = 1003;
const caseHistorySubmitted = 35;

/**
 * The messages of one chat page and what its cards and bars read: the order, its live status and the page's mode. Each
 * page has its own, so nothing that arrives late can end up with another patient.
 */
export class MessageFilter {
  static readonly rpMessageType = [70, 75, 80, 90, 230];
  static readonly documentMessageType = [35, 40, 210];

  /** From the oldest to the newest. */
  messageList: IMWrapperMessage[] = [];
  /** Empty until the first answer. */
  orderStatus = new CheckServiceOrderModel({});
  /** Of a follow-up visit; 3: its form has been filled in. */
  visitStatus: number;
  /** Where the medical record that waits for it is signed. */
  caseSignUrl = '';
  readonly orderItemEntity: OrderItemEntity;
  readonly showType: number;
  readonly checkStatus: () => unknown;
  readonly #cardFor: Options['cardFor'];
  readonly #keys = { oldest: 0, newest: 0 };

  constructor({ order, cardFor, showType = 0, visitStatus = 0, checkStatus }: Options) {
    this.orderItemEntity = order;
    this.showType = showType;
    this.visitStatus = visitStatus;
    this.checkStatus = checkStatus;
    this.#cardFor = cardFor;
    makeObservable(this, {
      messageList: observableRef,
      orderStatus: observableRef,
      visitStatus: observable,
      setOrderStatus: action,
      placeLive: action,
      placeHistory: action,
      placeMissed: action,
    });
  }

  /** The other party's picture where that is a pharmacist. */
  get pharmacistPic(): string {
    return this.orderItemEntity.pharmacistPic ?? '';
  }

  /** Everything that arrives from now on has a higher key. */
  get newestKey(): number {
    return this.#keys.newest;
  }

  setOrderStatus(status: CheckServiceOrderModel): void {
    this.orderItemEntity.state = status.state ?? 0;
    this.orderStatus = status;
  }

  /** A message that has just arrived. True when it was meant for the doctor. */
  async addLive(message: JsonObject): Promise<boolean> {
    const built = this.build(message);
    // Without a wait where there is nothing to wait for, so that messages keep their order.
    const entry = built instanceof Promise ? await built : built;
    if (entry) this.placeLive(entry);
    return !!entry;
  }

  /** A page of the history, from the newest message to the oldest. One that can't be read is left out. */
  async addHistory(messages: JsonObject[]): Promise<void> {
    this.placeHistory(await this.buildAll(messages));
  }

  /**
   * What the history has between the entry of that key and all that arrived after it, from the newest to the oldest. True
   * when something was missing.
   */
  async addMissed(messages: JsonObject[], after: number): Promise<boolean> {
    return this.placeMissed(await this.buildAll(messages), after);
  }

  private async buildAll(messages: JsonObject[]): Promise<Unplaced[]> {
    const entries = await Promise.all(
      messages.map(async (message) => {
        try {
          return await this.build(message);
        } catch (error) {
          logger.error('a message of the history is unreadable', error);
          return undefined;
        }
      }),
    );
    return entries.filter((entry) => entry !== undefined);
  }

  private build(message: JsonObject): Unplaced | undefined | Promise<Unplaced> {
    const messageType = int.read(message.messageType ?? null, 'messageType');
    if (!Array.isArray(message.to)) throw new Error('a message without addressees');
    if (!message.to.some((one) => addressees.includes(one as number))) return undefined;
    if (MessageFilter.rpMessageType.includes(messageType)) int.read(message.rpId ?? null, 'rpId');
    if ((message.sendTime ?? null) !== null) int.read(message.sendTime!, 'sendTime');
    const entry = { messageType, messageId: text.read(message.messageId ?? null, 'messageId'), msg: message };
    const isHidden = this.showType === 2 && unsignedPrescriptions.includes(messageType);
    const card = isHidden ? null : (this.#cardFor(messageType)?.(message) ?? null);
    return card instanceof Promise ? card.then((loaded) => ({ ...entry, card: loaded })) : { ...entry, card };
  }

  /** Only the newest card of the medical record, and of each prescription, stays. */
  placeLive(entry: Unplaced): void {
    this.note(entry);
    const others = this.messageList.filter((other) => !isSameMatter(entry, other));
    this.messageList = [...others, { ...entry, key: ++this.#keys.newest }];
    if (changesOrder.includes(entry.messageType)) setTimeout(this.checkStatus);
  }

  placeHistory(entries: Unplaced[]): void {
    const older = unknownTo(this.messageList, entries);
    older.forEach((entry) => this.note(entry));
    this.messageList = [...older.map((entry) => ({ ...entry, key: --this.#keys.oldest })).reverse(), ...this.messageList];
  }

  placeMissed(entries: Unplaced[], after: number): boolean {
    const since = this.messageList.filter(({ key }) => key > after);
    const missed = unknownTo(since, entries);
    if (!missed.length) return false;
    missed.forEach((entry) => this.note(entry));
    const before = this.messageList.filter((other) => other.key <= after && !missed.some((entry) => isSameMatter(entry, other)));
    // They share the room between two keys, so that the keys still rise.
    const next = since[0]?.key ?? ++this.#keys.newest;
    const step = (next - after) / (missed.length + 1);
    this.messageList = [...before, ...missed.map((entry, index) => ({ ...entry, key: next - (index + 1) * step })).reverse(), ...since];
    if (missed.some(({ messageType }) => changesOrder.includes(messageType))) setTimeout(this.checkStatus);
    return true;
  }

  private note({ messageType, msg }: Unplaced): void {
    if (messageType === visitFormReceived) this.visitStatus = 3;
    if (messageType === caseHistorySubmitted) this.caseSignUrl = (msg.signUrl ?? '') as string;
  }
}

const isPrescription = (type: number) => MessageFilter.rpMessageType.includes(type);
const isCaseHistory = (type: number) => MessageFilter.documentMessageType.includes(type);
const isMatter = (type: number) => isPrescription(type) || isCaseHistory(type);

/** Both tell how the same medical record or the same prescription stands. */
function isSameMatter(one: Unplaced, other: Unplaced): boolean {
  if (isCaseHistory(one.messageType)) return isCaseHistory(other.messageType);
  return isPrescription(one.messageType) && isPrescription(other.messageType) && one.msg.rpId === other.msg.rpId;
}

/** Of these, from the newest to the oldest, what the list lacks: no message twice, and no older state of a matter. */
function unknownTo(list: Unplaced[], entries: Unplaced[]): Unplaced[] {
  const ids = new Set(list.map(({ messageId }) => messageId));
  const matters = list.filter(({ messageType }) => isMatter(messageType));
  return entries.filter((entry) => {
    if (ids.has(entry.messageId) || matters.some((other) => isSameMatter(entry, other))) return false;
    ids.add(entry.messageId);
    if (isMatter(entry.messageType)) matters.push(entry);
    return true;
  });
}
