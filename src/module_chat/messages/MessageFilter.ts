import { action, makeObservable, observable, observableRef } from 'mobx';
import type { ReactElement } from 'react';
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
  /** Nothing for a type that takes its place unseen. */
  cardFor: (messageType: number) => CardBuilder | undefined;
  showType?: number;
  visitStatus?: number;
  /** A message has come after which the order may stand differently. */
  onOrderChange: () => unknown;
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
 * The messages of one chat page, and what they tell its cards and bars. Each page has its own, so nothing that arrives late
 * can end up with another patient.
 */
export class MessageFilter {
  static readonly rpMessageType = [70, 75, 80, 90, 230];
  static readonly documentMessageType = [35, 40, 210];

  /** From the oldest to the newest. */
  messageList: IMWrapperMessage[] = [];
  /** Of a follow-up visit; 3: its form has been filled in. */
  visitStatus: number;
  /** Where the medical record that waits for it is signed. */
  caseSignUrl = '';
  readonly #options: Options;
  readonly #keys = { oldest: 0, newest: 0 };
  /** What the history had first may still arrive through the socket. */
  readonly #idsFromHistory = new Set<string>();

  constructor(options: Options) {
    this.#options = options;
    this.visitStatus = options.visitStatus ?? 0;
    makeObservable(this, {
      messageList: observableRef,
      visitStatus: observable,
      placeLive: action,
      placeHistory: action,
      placeMissed: action,
    });
  }

  /** Everything that arrives from now on has a higher key. */
  get newestKey(): number {
    return this.#keys.newest;
  }

  /** A message that has just arrived. True when it was meant for the doctor, and new. */
  addLive(message: JsonObject): boolean {
    const entry = this.build(message);
    if (!entry) return false;
    this.tellOrder([entry]);
    if (this.#idsFromHistory.has(entry.messageId)) return false;
    this.placeLive(entry);
    return true;
  }

  /** A page of the history, from the newest message to the oldest. One that can't be read is left out. */
  addHistory(messages: JsonObject[]): void {
    this.placeHistory(this.buildAll(messages));
  }

  /**
   * What the history has between the entry of that key and all that arrived after it, from the newest to the oldest. Gives
   * what was missing, from the oldest to the newest.
   */
  addMissed(messages: JsonObject[], after: number): JsonObject[] {
    const missed = this.placeMissed(this.buildAll(messages), after);
    this.tellOrder(missed);
    return missed.map(({ msg }) => msg).reverse();
  }

  private buildAll(messages: JsonObject[]): Unplaced[] {
    return messages.flatMap((message) => {
      try {
        const entry = this.build(message);
        if (entry?.messageId) this.#idsFromHistory.add(entry.messageId);
        return entry ?? [];
      } catch (error) {
        logger.error('a message of the history is unreadable', error);
        return [];
      }
    });
  }

  private build(message: JsonObject): Unplaced | undefined {
    const messageType = int.read(message.messageType ?? null, 'messageType');
    if (!Array.isArray(message.to)) throw new Error('a message without addressees');
    if (!message.to.some((one) => addressees.includes(one as number))) return undefined;
    if (MessageFilter.rpMessageType.includes(messageType)) int.read(message.rpId ?? null, 'rpId');
    if ((message.sendTime ?? null) !== null) int.read(message.sendTime!, 'sendTime');
    const messageId = text.read(message.messageId ?? null, 'messageId');
    const { showType, cardFor } = this.#options;
    const isHidden = showType === 2 && unsignedPrescriptions.includes(messageType);
    return { messageType, messageId, msg: message, card: isHidden ? null : (cardFor(messageType)?.(message) ?? null) };
  }

  /** Only the newest card of the medical record, and of each prescription, stays. */
  placeLive(entry: Unplaced): void {
    this.note(entry);
    const others = this.messageList.filter((other) => !isSameMatter(entry, other));
    this.messageList = [...others, { ...entry, key: ++this.#keys.newest }];
  }

  placeHistory(entries: Unplaced[]): void {
    const older = unknownTo(this.messageList, entries);
    older.forEach((entry) => this.note(entry));
    this.messageList = [...older.map((entry) => ({ ...entry, key: --this.#keys.oldest })).reverse(), ...this.messageList];
  }

  placeMissed(entries: Unplaced[], after: number): Unplaced[] {
    const since = this.messageList.filter(({ key }) => key > after);
    const missed = unknownTo(since, entries);
    if (!missed.length) return missed;
    missed.forEach((entry) => this.note(entry));
    const before = this.messageList.filter((other) => other.key <= after && !missed.some((entry) => isSameMatter(entry, other)));
    // They share the room between two keys, so that the keys still rise.
    const next = since[0]?.key ?? ++this.#keys.newest;
    const step = (next - after) / (missed.length + 1);
    this.messageList = [...before, ...missed.map((entry, index) => ({ ...entry, key: next - (index + 1) * step })).reverse(), ...since];
    return missed;
  }

  private tellOrder(arrived: Unplaced[]): void {
    if (arrived.some(({ messageType }) => changesOrder.includes(messageType))) setTimeout(this.#options.onOrderChange);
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
