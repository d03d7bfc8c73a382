import { TextEditingController } from './TextEditingController';

/** Tells its listeners about a text only once the input method has committed it, so that none acts on half-typed input. */
export class ComposeTextEditController extends TextEditingController {
  #committedText = '';
  readonly #listeners = new Set<() => void>();

  get committedText(): string {
    return this.#committedText;
  }

  /** Listeners hear of an edit before and after it becomes the committed text. Returns the way to stop. */
  addListener(listener: () => void): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  override setText(text: string, isComposing = false): void {
    super.setText(text, isComposing);
    if (isComposing || text === this.#committedText) return;
    this.#notify();
    this.#committedText = text;
    this.#notify();
  }

  #notify(): void {
    for (const listener of [...this.#listeners]) listener();
  }
}
