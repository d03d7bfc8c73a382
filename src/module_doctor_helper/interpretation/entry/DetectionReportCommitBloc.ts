import { action, makeObservable, observableRef } from 'mobx';
import { CommonManagerRepository } from '@/api_repository';
import { CommonBaseResponse, CommonFileModel } from '@/api_repository/models';
import { writeAttachments } from '@/base_business/attachments/attachment';
import { FormDraft } from '@/base_business/drafts/FormDraft';
import { publishPictures } from '@/base_business/rich_text/publishPictures';
import { complaintOf, outcomeOf } from '@/core/ask';
import { overlay } from '@/core/overlay';
import { list, rawList, record, type Json } from '@/core/records';
import { QuillController, type DocumentPart } from '@/ui_kit/editor/QuillController';
import { interpretationHtml } from './interpretationHtml';

class InterpretationDraft extends record({ document: rawList, files: list(CommonFileModel) }) {}

/** Pictures of drafts that can still be read: they last as long as the app runs. */
const livePictures = new Set<unknown>();

const pictureOf = ({ insert }: DocumentPart) => (typeof insert === 'string' ? undefined : insert.image);
const isReadable = (part: DocumentPart) => typeof part.insert === 'string' || livePictures.has(pictureOf(part));

/**
 * The interpretation of a report while the doctor writes it. Until the server has it, it is also kept on the phone, and is
 * there when he opens the order again.
 */
export class DetectionReportCommitBloc {
  readonly editor: QuillController;
  files: readonly CommonFileModel[];
  /** The app was closed since the doctor put pictures into the text. */
  readonly hasLostPictures: boolean;
  /** What the editor holds, for the draft to follow. */
  parts: readonly DocumentPart[];
  readonly #draft: FormDraft<InterpretationDraft>;
  readonly #stopKeeping: () => void;
  readonly #ownPictures = new Set<string>();

  constructor(private readonly orderId: number) {
    this.#draft = new FormDraft<InterpretationDraft>(`interpretation_${orderId}`, InterpretationDraft);
    const { document = [], files = [] } = this.#draft.read() ?? {};
    const written = document as unknown as DocumentPart[];
    const readable = written.filter(isReadable);
    this.hasLostPictures = readable.length < written.length;
    this.editor = new QuillController(readable);
    this.files = files;
    this.parts = this.editor.parts;
    makeObservable<this, 'discard'>(this, { files: observableRef, parts: observableRef, addFile: action, removeFile: action, takeParts: action, discard: action });
    this.takeParts();
    this.editor.onChange(() => this.takeParts());
    this.#stopKeeping = this.#draft.follow(
      () => new InterpretationDraft({ document: this.parts as unknown as Json[], files: [...this.files] }),
    );
  }

  close(): void {
    this.#stopKeeping();
    this.release(this.parts.map(pictureOf));
  }

  addFile(file: CommonFileModel): void {
    this.files = [...this.files, file];
  }

  removeFile(index: number): void {
    this.files = this.files.filter((_, position) => position !== index);
  }

  /** True when the server has an interpretation of this report, be it from an earlier try whose answer was lost. */
  async submit(): Promise<boolean> {
    const outcome = await outcomeOf(
      async () => {
        const published = await publishPictures(this.editor.parts);
        // Of a refused picture the doctor has been told.
        if (!published) return new CommonBaseResponse({ code: 1, msg: '' });
        const html = interpretationHtml(published.parts);
        return new CommonManagerRepository().reportAdd(this.orderId, html, writeAttachments(this.files));
      },
      { loading: true },
    );
    overlay.showToast(complaintOf(outcome));
    const isThere = outcome.kind === 'ok' || (outcome.kind === 'refused' && outcome.answer.msg.includes('完成'));
    if (isThere) this.discard();
    return isThere;
  }

  takeParts(): void {
    this.parts = this.editor.parts;
    for (const picture of this.parts.map(pictureOf)) {
      if (typeof picture !== 'string') continue;
      this.#ownPictures.add(picture);
      livePictures.add(picture);
    }
  }

  private discard(): void {
    this.#stopKeeping();
    this.#draft.clear();
    this.parts = [];
  }

  /** Gives back the memory of all pictures but these. */
  private release(kept: unknown[]): void {
    for (const picture of this.#ownPictures) {
      if (kept.includes(picture)) continue;
      URL.revokeObjectURL(picture);
      livePictures.delete(picture);
    }
  }
}
