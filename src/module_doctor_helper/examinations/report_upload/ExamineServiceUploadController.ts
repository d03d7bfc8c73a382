import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { examinationApi } from '@/api_repository';
import { CommonFileModel } from '@/api_repository/models';
import { joinAddresses } from '@/base_business/attachments/attachment';
import { FormDraft } from '@/base_business/drafts/FormDraft';
import { ask } from '@/core/ask';
import { overlay } from '@/core/overlay';
import { int, list, record, text } from '@/core/records';
import { TextEditingController } from '@/ui_kit';

export const onPaper = 1;
export const asFiles = 2;

class ReportDraft extends record({
  title: text,
  organisation: text,
  detectionTime: int,
  type: int,
  pictures: list(text),
  files: list(CommonFileModel),
}) {}

/**
 * The report of an examination while the doctor puts it together. What he has entered is also kept on the phone, and comes
 * back when he opens the report of this order again; only `discard` gives it up.
 */
export class ExamineServiceUploadController {
  readonly title = new TextEditingController();
  readonly organisation = new TextEditingController();
  /** The day's first millisecond; 0 until it is chosen. */
  detectionTime = 0;
  type = onPaper;
  pictures: readonly string[] = [];
  files: readonly CommonFileModel[] = [];
  /** An attempt that failed may have reached the server all the same. */
  #mayBeStored = false;
  readonly #draft: FormDraft<ReportDraft>;
  readonly #stopKeeping: () => void;

  constructor(private readonly orderId: number) {
    makeObservable(this, {
      detectionTime: observable,
      type: observable,
      pictures: observableRef,
      files: observableRef,
      entries: computed,
      change: action,
    });
    this.#draft = new FormDraft<ReportDraft>(`examination_report_${orderId}`, ReportDraft);
    this.restore();
    this.#stopKeeping = this.#draft.follow(() => this.entries);
  }

  close(): void {
    this.#stopKeeping();
  }

  change(changes: Partial<Pick<ExamineServiceUploadController, 'detectionTime' | 'type' | 'pictures' | 'files'>>): void {
    Object.assign(this, changes);
  }

  get entries(): ReportDraft {
    const { detectionTime, type, pictures, files } = this;
    return new ReportDraft({
      ...{ title: this.title.text, organisation: this.organisation.text, detectionTime, type },
      pictures: [...pictures],
      files: [...files],
    });
  }

  get isEmpty(): boolean {
    const { title, organisation, detectionTime, pictures, files } = this.entries;
    return !title && !organisation && !detectionTime && !pictures?.length && !files?.length;
  }

  /** What keeps the report from being sent; an empty text when nothing does. */
  get complaint(): string {
    if (!this.title.text) return '请填写报告名称';
    if (!this.detectionTime) return '请选择检测时间';
    if (!this.organisation.text) return '请填写检测机构';
    if (this.type === onPaper) return this.pictures.length ? '' : '请上传纸质报告';
    return this.files.length ? '' : '请上传附件';
  }

  /** True once the server has the report; else the doctor has been told. */
  async save(): Promise<boolean> {
    const answer = await ask(async () => (await this.findStored()) ?? this.detectionReportAdd(), { loading: true });
    if (answer) this.discard();
    else this.#mayBeStored = true;
    return !!answer;
  }

  discard(): void {
    this.#stopKeeping();
    this.#draft.clear();
  }

  private detectionReportAdd() {
    const { type, pictures, files, detectionTime, orderId } = this;
    return examinationApi.detectionReportAdd({
      detectionTime,
      reportImgs: type === onPaper ? joinAddresses(pictures) : undefined,
      attachedFiles: type === asFiles ? joinAddresses(files.map(({ url }) => url)) : undefined,
      reportOrg: this.organisation.text,
      reportTitle: this.title.text,
      serviceOrderId: orderId,
    });
  }

  /** Finds out whether the order has its report by now, lest it gets a second one. */
  private async findStored() {
    if (!this.#mayBeStored) return undefined;
    const answer = await examinationApi.detectionReportOrderDetail(this.orderId);
    if (answer.code === 0 && !answer.data?.reportId) return undefined;
    // What he has changed since the first attempt is not in it.
    if (answer.code === 0) overlay.showToast('该订单已上传报告');
    return answer;
  }

  private restore(): void {
    const draft = this.#draft.read();
    if (!draft) return;
    this.title.setText(draft.title ?? '');
    this.organisation.setText(draft.organisation ?? '');
    this.change({ detectionTime: draft.detectionTime ?? 0, type: draft.type ?? onPaper, pictures: draft.pictures ?? [], files: draft.files ?? [] });
  }
}
