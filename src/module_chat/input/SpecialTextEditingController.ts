import { W } from '@/core/screen';
import { pictureOf, TextEditingController } from '@/ui_kit';
import { MySpecialTextSpanBuilder, type SpecialSpan } from './MySpecialTextSpanBuilder';

interface TextSelection {
  start: number;
  end: number;
}

/**
 * The text of an editable element whose emoji and other signs show as pictures and colours. Text and selection count in
 * the plain text; the element is drawn anew only when its text asks for another look.
 */
export class SpecialTextEditingController extends TextEditingController {
  #field: HTMLElement | undefined;
  /** Where the caret stood when the field lost the focus; nothing before it ever had it. */
  #selection: TextSelection | undefined;

  /** Shows the text in an editable element. Returns how to stop. */
  attach(field: HTMLElement): () => void {
    this.#field = field;
    this.draw();
    return () => (this.#field = undefined);
  }

  get hasFocus(): boolean {
    return !!this.#field && document.activeElement === this.#field;
  }

  get selection(): TextSelection | undefined {
    return this.hasFocus ? this.readSelection() : this.#selection;
  }

  override setText(text: string): void {
    super.setText(text);
    this.#selection = undefined;
    this.draw();
  }

  /** Puts a text in the place of the selection, or of everything when there is none. */
  insertText(inserted: string): void {
    const { start, end } = this.selection ?? { start: 0, end: this.text.length };
    super.setText(this.text.slice(0, start) + inserted + this.text.slice(end));
    this.draw();
    this.select(start + inserted.length);
  }

  /** Takes over what has been typed. While the input method is at work its letters stay untouched. */
  readField(isComposing: boolean): void {
    if (!this.#field) return;
    // The last line break only holds the line before it open.
    super.setText(textOf(this.#field).replace(/\n$/, ''), isComposing);
    if (isComposing) return;
    const caret = this.readSelection()?.end;
    if (this.draw() && caret !== undefined) this.select(caret);
  }

  /** Keeps what the input method was at work on, which would go with the next word otherwise. */
  endComposing(): void {
    const { text } = this;
    this.#field?.replaceChildren();
    this.setText(text);
    this.select(text.length);
  }

  focus(): void {
    this.#field?.focus();
  }

  blur(): void {
    this.#field?.blur();
  }

  keepSelection(): void {
    this.#selection = this.readSelection();
  }

  select(position: number): void {
    this.#selection = { start: position, end: position };
    if (!this.#field || !this.hasFocus) return;
    const place = placeOf(this.#field, position);
    getSelection()?.collapse(place.node, place.offset);
    if (position === this.text.length) this.#field.scrollTop = this.#field.scrollHeight;
  }

  private readSelection(): TextSelection | undefined {
    const selected = getSelection();
    if (!this.#field || !selected?.rangeCount) return undefined;
    const range = selected.getRangeAt(0);
    if (!this.#field.contains(range.startContainer) || !this.#field.contains(range.endContainer)) return undefined;
    const before = document.createRange();
    before.setStart(this.#field, 0);
    const lengthUntil = (node: Node, offset: number) => {
      before.setEnd(node, offset);
      return Math.min(textOf(before.cloneContents()).length, this.text.length);
    };
    return { start: lengthUntil(range.startContainer, range.startOffset), end: lengthUntil(range.endContainer, range.endOffset) };
  }

  /** True when the element had to change. */
  private draw(): boolean {
    if (!this.#field) return false;
    const wanted = this.#field.cloneNode(false) as HTMLElement;
    wanted.append(...MySpecialTextSpanBuilder.build(this.text).map((span) => (typeof span === 'string' ? span : draw(span))));
    // Browsers show a last empty line only when something stands in it.
    if (this.text.endsWith('\n')) wanted.append(document.createElement('br'));
    if (wanted.isEqualNode(this.#field)) return false;
    this.#field.replaceChildren(...wanted.childNodes);
    return true;
  }
}

function draw(span: SpecialSpan): HTMLElement {
  if (span.kind === 'emoji' || span.kind === 'image') {
    const picture = document.createElement('img');
    picture.className = `special-${span.kind}`;
    picture.alt = span.text;
    picture.src = span.kind === 'emoji' ? pictureOf(span.asset) : span.src;
    if (span.kind === 'image') Object.assign(picture.style, { width: W(span.width), height: W(span.height) });
    return picture;
  }
  const element = document.createElement('span');
  element.className = `special-${span.kind}`;
  if (span.kind === 'at') element.append(span.text);
  else element.append(sign(), span.text.slice(1, -1), sign());
  return element;
}

/** Part of the text, but not of what is seen. */
function sign(): HTMLElement {
  const element = document.createElement('span');
  element.className = 'special-sign';
  element.append('$');
  return element;
}

/** Pictures count as the text that they stand for. */
function textOf(node: Node): string {
  if (node instanceof Text) return node.data;
  if (node instanceof HTMLImageElement) return node.alt;
  if (node instanceof HTMLBRElement) return '\n';
  return [...node.childNodes].map(textOf).join('');
}

/** Where a position of the plain text lies in the element. */
function placeOf(parent: Node, position: number): { node: Node; offset: number } {
  let rest = position;
  for (const [index, child] of [...parent.childNodes].entries()) {
    const { length } = textOf(child);
    if (rest <= length) {
      if (child instanceof Text) return { node: child, offset: rest };
      if (rest === 0) return { node: parent, offset: index };
      if (rest < length) return placeOf(child, rest);
    }
    rest -= length;
  }
  return { node: parent, offset: parent.childNodes.length };
}
