import { createAtom } from 'mobx';
import Quill, { Delta, Range } from 'quill/core';
import Bold from 'quill/formats/bold';
import Image from 'quill/formats/image';
import 'quill/dist/quill.core.css';
import { phonePictures } from './phonePictures';

/** Also shows pictures that are still on the phone only. */
class EditorImage extends Image {
  static override sanitize(address: string): string {
    return address.startsWith('blob:') ? address : super.sanitize(address);
  }
}

Quill.register({ 'formats/bold': Bold, 'formats/image': EditorImage }, true);

/** A run of text, or a picture as `{ image: address }`. */
export interface DocumentPart {
  insert: string | Record<string, unknown>;
  attributes?: Record<string, unknown>;
}

export interface EditorSelection {
  index: number;
  length: number;
}

const isReadable = ({ insert }: DocumentPart) =>
  typeof insert === 'string' || !String(insert.image).startsWith('blob:') || phonePictures.has(String(insert.image));

const onNet = (part: DocumentPart): DocumentPart => {
  const address = typeof part.insert === 'string' ? '' : phonePictures.get(String(part.insert.image));
  return address ? { ...part, insert: { image: address } } : part;
};

const picturesOf = (parts: DocumentPart[]) => parts.flatMap(({ insert }) => (typeof insert === 'string' ? [] : [insert.image]));

/**
 * The document of a rich-text editor, owned by the page that shows it in a `QuillEditor`. Ctrl+B makes text bold. It is a form
 * that can be drafted.
 */
export class QuillController {
  readonly element = document.createElement('div');
  readonly #quill: Quill;
  /** Pictures that the document has held. */
  readonly #ownPictures = new Set<unknown>();
  readonly #changes = createAtom('document');
  /** The app was closed since the doctor put pictures into the text. */
  hasLostPictures = false;

  constructor(parts: DocumentPart[] = []) {
    this.#quill = new Quill(this.element, {
      formats: ['bold', 'image'],
      // Pictures come in through the picture button alone, which counts them and keeps them for the upload.
      modules: { uploader: { mimetypes: [] } },
    });
    this.#quill.clipboard.addMatcher('img', (node, delta) => {
      const address = (node as HTMLImageElement).getAttribute('src');
      const wasCutOut = this.#ownPictures.has(address) && !this.#pictures.includes(address);
      return wasCutOut ? delta : new Delta();
    });
    this.#quill.on('text-change', () => this.#changes.reportChanged());
    this.#show(parts);
  }

  #show(parts: DocumentPart[]): void {
    for (const picture of picturesOf(parts)) this.#ownPictures.add(picture);
    if (parts.length) this.#quill.setContents(parts);
    this.#quill.history.clear();
    // Who adds a picture before he has touched the text adds it at the end.
    this.#quill.selection.savedRange = new Range(this.#quill.getLength() - 1, 0);
  }

  get content(): { parts: DocumentPart[] } {
    return { parts: this.parts.map(onNet) };
  }

  fill({ parts }: { parts?: unknown }): void {
    const written = parts as DocumentPart[];
    const readable = written.filter(isReadable);
    this.hasLostPictures = readable.length < written.length;
    this.#show(readable);
  }

  /** The whole document; an empty one is a single line break. */
  get parts(): DocumentPart[] {
    this.#changes.reportObserved();
    return this.#quill.getContents().ops as DocumentPart[];
  }

  get #pictures(): unknown[] {
    return picturesOf(this.parts);
  }

  get embedCount(): number {
    return this.#pictures.length;
  }

  /** Where the doctor is, or was when the editor lost the focus. */
  get selection(): EditorSelection {
    const { index, length } = this.#quill.selection.savedRange;
    return { index, length };
  }

  insertText(index: number, text: string): void {
    this.#quill.insertText(index, text, 'user');
  }

  replaceWithImage({ index, length }: EditorSelection, address: string): void {
    this.#ownPictures.add(address);
    phonePictures.set(address, '');
    this.#quill.deleteText(index, length, 'user');
    this.#quill.insertEmbed(index, 'image', address, 'user');
    this.#continueAt(index + 2);
  }

  /** Text and pictures that follow go below a picture, not before it. The keyboard comes up only where it already was. */
  #continueAt(index: number): void {
    if (this.#quill.hasFocus()) {
      this.#quill.setSelection(index, 0, 'user');
      return;
    }
    // The page's selection stays in a field that has lost the focus, and would count.
    document.getSelection()?.removeAllRanges();
    this.#quill.selection.savedRange = new Range(index, 0);
  }

  describe(label: string, placeholder: string): void {
    const { root } = this.#quill;
    root.dataset.placeholder = placeholder;
    root.setAttribute('role', 'textbox');
    root.setAttribute('aria-multiline', 'true');
    root.setAttribute('aria-label', label);
  }
}
