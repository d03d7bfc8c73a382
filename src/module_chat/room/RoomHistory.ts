import { orderApi } from '@/api_repository';
import { complaintOf, outcomeOf } from '@/core/ask';
import { overlay } from '@/core/overlay';
import type { JsonObject } from '@/core/records';
import type { MessageFilter } from '../messages/MessageFilter';

interface Options {
  roomId: number;
  messages: MessageFilter;
  /** Gets each page that was loaded, from the newest message to the oldest. */
  onPage: (messages: JsonObject[]) => void;
  /** Gets what had been missed, from the oldest to the newest. */
  onMissed: (messages: JsonObject[]) => void;
}

/** What was said in a room: page by page into the past, and whatever the line didn't bring. */
export class RoomHistory {
  readonly #pages = { next: 1, received: 0, total: 0 };
  #loading: Promise<boolean> | undefined;
  /** The key of the last message before those that may have been missed. */
  #gapAfter: number | undefined;
  #catchingUp: Promise<boolean> | undefined;
  #isClosed = false;

  constructor(private readonly options: Options) {}

  /** Nothing older is left to load. */
  get isWhole(): boolean {
    return this.#pages.next > 1 && this.#pages.received >= this.#pages.total;
  }

  /** The next page; false when there was no answer. */
  loadOlder(): Promise<boolean> {
    return (this.#loading ??= this.loadPage().finally(() => (this.#loading = undefined)));
  }

  /**
   * Looks for what was said before the line stood, or while it was down. False when the history can't be asked: then the
   * next time covers all of it.
   */
  catchUp(): Promise<boolean> {
    this.#gapAfter ??= this.options.messages.newestKey;
    const catchingUp: Promise<boolean> = this.closeGap(this.#gapAfter, () => this.#catchingUp !== catchingUp);
    this.#catchingUp = catchingUp;
    return catchingUp;
  }

  close(): void {
    this.#isClosed = true;
  }

  private async loadPage(): Promise<boolean> {
    const { messages: filter, onPage } = this.options;
    const { next, received } = this.#pages;
    if (received > 0 && this.isWhole) return true;
    const outcome = await this.askForPage(next);
    // A history that doesn't come is no reason to disturb the doctor; what the server says about it is.
    if (outcome.kind === 'refused') overlay.showToast(complaintOf(outcome));
    const answer = outcome.kind === 'ok' && outcome.answer.data;
    if (!answer) return false;
    const messages = answer.data ?? [];
    Object.assign(this.#pages, { next: next + 1, received: received + messages.length, total: messages.length && answer.total });
    const shown = filter.messageList.length;
    filter.addHistory(messages);
    onPage(messages);
    // After a long talk the next pages hold what has arrived live; the doctor pulled for something older.
    const isNothingNew = messages.length > 0 && filter.messageList.length === shown;
    return isNothingNew && !this.#isClosed ? this.loadPage() : true;
  }

  private askForPage(page: number) {
    return outcomeOf(() => orderApi.history(page, this.options.roomId));
  }

  private async closeGap(after: number, isOvertaken: () => boolean): Promise<boolean> {
    const { messages: filter, onMissed } = this.options;
    await this.#loading;
    if (this.#pages.next === 1) {
      const isLoaded = await this.loadOlder();
      if (isLoaded) this.#gapAfter = undefined;
      return isLoaded;
    }
    const known = new Set(filter.messageList.filter(({ key }) => key <= after).map(({ messageId }) => messageId));
    const missed: JsonObject[] = [];
    for (let page = 1, isComplete = false; !isComplete; page++) {
      const outcome = await this.askForPage(page);
      if (isOvertaken()) return this.#catchingUp!;
      if (outcome.kind !== 'ok' || this.#isClosed) return false;
      const messages = outcome.answer.data?.data ?? [];
      const firstKnown = messages.findIndex(({ messageId }) => known.has(messageId as string));
      missed.push(...(firstKnown < 0 ? messages : messages.slice(0, firstKnown)));
      isComplete = firstKnown >= 0 || messages.length === 0 || known.size === 0;
    }
    this.#gapAfter = undefined;
    const placed = filter.addMissed(missed, after);
    if (placed.length) onMissed(placed);
    return true;
  }
}
