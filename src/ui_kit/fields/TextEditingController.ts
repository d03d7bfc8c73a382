import { action, makeObservable, observable } from 'mobx';

/** The text of an input field, owned by the page that shows it. */
export class TextEditingController {
  text: string;
  /** Whether the input method is still at work, for example on pinyin letters whose characters are not chosen yet. */
  isComposing = false;

  constructor(text = '') {
    this.text = text;
    makeObservable<this, 'write'>(this, { text: observable, isComposing: observable, write: action });
  }

  setText(text: string, isComposing = false): void {
    this.write(text, isComposing);
  }

  get content(): { text: string } {
    return { text: this.text };
  }

  fill({ text }: { text?: unknown }): void {
    this.setText(typeof text === 'string' ? text : '');
  }

  clear(): void {
    this.setText('');
  }

  private write(text: string, isComposing: boolean): void {
    this.text = text;
    this.isComposing = isComposing;
  }
}
