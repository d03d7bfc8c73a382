import { action, computed, makeObservable, observable } from 'mobx';
import { homeApi } from '@/api_repository';
import { complaintOf, outcomeOf } from '@/core/ask';
import { overlay } from '@/core/overlay';
import type { ChatController } from '../page/ChatController';
import { VoiceMessageController } from '../voice/VoiceMessageController';
import type { SpecialTextEditingController } from './SpecialTextEditingController';

export type InputPanel = 'more' | 'phrase' | 'emoji';

/** The panel needs a moment to take its place before the messages move up. */
const scrollAfterMs = { more: 100, phrase: 10, emoji: 100, keyboard: 10 };

export class ChatInputController {
  readonly voice: VoiceMessageController;
  isVoiceMode = false;
  panel: InputPanel | undefined;
  #isSending = false;

  constructor(
    private readonly chat: ChatController,
    readonly field: SpecialTextEditingController,
  ) {
    this.voice = new VoiceMessageController(chat);
    makeObservable(this, {
      isVoiceMode: observable,
      panel: observable,
      shownPanel: computed,
      toggleVoiceMode: action,
      togglePanel: action,
      closePanel: action,
    });
  }

  /** A touch on the messages only hides the panel: its own button counts it as open still. */
  get shownPanel(): InputPanel | undefined {
    return this.chat.isCollapsed || this.isVoiceMode ? undefined : this.panel;
  }

  close(): void {
    this.voice.cancel();
  }

  toggleVoiceMode = (): void => {
    this.isVoiceMode = !this.isVoiceMode;
  };

  togglePanel(panel: InputPanel): void {
    this.panel = this.panel === panel ? undefined : panel;
    this.isVoiceMode = false;
    this.field.blur();
    this.chat.setCollapsed(false);
    this.scrollAfter(scrollAfterMs[panel]);
  }

  closePanel(): void {
    this.panel = undefined;
  }

  onFocus = (): void => {
    this.closePanel();
    this.scrollAfter(scrollAfterMs.keyboard);
  };

  chooseEmoji = (code: string): void => {
    this.field.insertText(code);
    this.closePanel();
    this.field.focus();
  };

  choosePhrase = (phrase: string): void => {
    this.field.setText(phrase);
    this.field.focus();
  };

  /** The text stays in the field until it is in the room. */
  send = async (): Promise<void> => {
    const { text } = this.field;
    if (!text || this.#isSending) return;
    this.#isSending = true;
    const loading = overlay.showLoading();
    const isSent = await this.filterAndSend(text);
    loading.close();
    this.#isSending = false;
    if (!isSent) return;
    // The keyboard stays open meanwhile: what he has already written on is his next message.
    const { text: written } = this.field;
    const rest = written.startsWith(text) ? written.slice(text.length) : written;
    this.field.setText(rest);
    this.field.focus();
    this.field.select(rest.length);
  };

  private async filterAndSend(text: string): Promise<boolean> {
    const outcome = await outcomeOf(() => homeApi.sensitiveWordFilter(text));
    if (outcome.kind === 'ok' || outcome.kind === 'refused') return this.chat.sendText(outcome.answer.data ?? text, () => this.takeBack(text));
    overlay.showToast(complaintOf(outcome));
    return false;
  }

  /** The room has it, perhaps after all: what still stands in the field would be said twice. */
  private takeBack(text: string): void {
    if (this.field.text === text) this.field.setText('');
  }

  private scrollAfter(milliseconds: number): void {
    setTimeout(() => this.chat.scrollToEnd(), milliseconds);
  }
}
