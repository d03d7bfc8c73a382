import { action, computed, makeObservable, observable, when } from 'mobx';
import { homeApi } from '@/api_repository';
import { OpenDeeds } from '@/base_business/forms/sent_once/OpenDeeds';
import { complaintOf, outcomeOf } from '@/core/ask';
import { overlay } from '@/core/overlay';
import { agrees } from '@/ui_kit/dialogs/askFirst';
import { fromDoctor, TextMessageModel } from '../messages/payloads';
import type { ChatController } from '../page/ChatController';
import { VoiceMessageController } from '../voice/VoiceMessageController';
import type { SpecialTextEditingController } from './SpecialTextEditingController';

export type InputPanel = 'more' | 'phrase' | 'emoji';

/** The panel needs a moment to take its place before the messages move up. */
const scrollAfterMs = { more: 100, phrase: 10, emoji: 100, keyboard: 10 };

const firstWordsAfterMs = 1000;

interface Said {
  written: string;
  /** As the word filter left it. */
  text: string;
  /** The room's newest message before it. */
  after: string;
}

const messageOf = (text: string) => new TextMessageModel({ ...fromDoctor, messageType: 1, text });

export class ChatInputController {
  readonly voice: VoiceMessageController;
  isVoiceMode = false;
  panel: InputPanel | undefined;
  #isSending = false;
  /** The one chosen last: it is at hand again. */
  #phrase: string | undefined;
  readonly #deeds = new OpenDeeds();
  readonly #deedName: string;

  constructor(
    private readonly chat: ChatController,
    readonly field: SpecialTextEditingController,
  ) {
    this.voice = new VoiceMessageController(chat);
    this.#deedName = `message in room ${chat.order.roomId}`;
    const said = this.#deeds.read<Said, never>(this.#deedName)?.content;
    if (said) chat.expect(messageOf(said.text), said.after, () => this.takeDelivered(said.written));
    makeObservable(this, {
      isVoiceMode: observable,
      panel: observable,
      shownPanel: computed,
      toggleVoiceMode: action,
      togglePanel: action,
      closePanel: action,
    });
  }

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
    this.panel = this.shownPanel === panel ? undefined : panel;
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

  /** It takes the place of what stands in the field. */
  choosePhrase = async (phrase: string): Promise<void> => {
    const { text } = this.field;
    if (text && text !== this.#phrase && !(await agrees('用常用语替换已输入的内容？'))) return;
    this.#phrase = phrase;
    this.field.setText(phrase);
    this.field.focus();
  };

  send = async (): Promise<void> => {
    const { text } = this.field;
    if (!text || !(await this.empty(text, () => overlay.during(this.filterAndSend(text))))) return;
    this.field.focus();
    this.field.select(this.field.text.length);
  };

  /** They wait for the room as everything in the field does; a doctor who has begun to change them sends them himself. */
  async sayFirstWords(): Promise<void> {
    const { chat, field } = this;
    const { firstWords: words } = chat;
    if (words === undefined) return;
    if (!field.text.startsWith(words)) field.setText(words + field.text);
    await when(() => chat.hasHistory);
    await new Promise((resolve) => setTimeout(resolve, firstWordsAfterMs));
    if (!chat.isClosed && field.text.startsWith(words)) await this.empty(words, () => this.say(words));
  }

  /** The text stays in the field until it is in the room. True when it has left. */
  private async empty(text: string, send: () => Promise<boolean>): Promise<boolean> {
    if (this.#isSending) return false;
    this.#isSending = true;
    const isSent = await send();
    this.#isSending = false;
    if (!isSent) return false;
    // The keyboard stays open meanwhile: what he has already written on is his next message.
    const { text: written } = this.field;
    if (written.startsWith(text)) this.field.setText(written.slice(text.length));
    return true;
  }

  private async filterAndSend(text: string): Promise<boolean> {
    const outcome = await outcomeOf(() => homeApi.sensitiveWordFilter(text));
    if (outcome.kind === 'ok' || outcome.kind === 'refused') return this.say(text, outcome.answer.data ?? text);
    overlay.showToast(complaintOf(outcome));
    return false;
  }

  /** When the doctor leaves before the answer, the room's history tells him later whether the text is still to be sent. */
  private async say(written: string, text = written): Promise<boolean> {
    const { chat } = this;
    const after = chat.newestId;
    if (after !== undefined) await this.#deeds.write(this.#deedName, { content: { written, text, after }, known: [] });
    const isSent = await chat.send(messageOf(text), { onDelivered: () => this.takeDelivered(written) });
    if (isSent && !chat.isClosed) this.#deeds.forget(this.#deedName);
    return isSent;
  }

  /** The room has it, perhaps after all: what still stands in the field would be said twice. */
  private takeDelivered(written: string): void {
    this.#deeds.forget(this.#deedName);
    if (this.field.text === written) this.field.setText('');
  }

  private scrollAfter(milliseconds: number): void {
    setTimeout(() => this.chat.scrollToEnd(), milliseconds);
  }
}
