import { CommonManagerRepository } from '@/api_repository';
import { CommonFileModel } from '@/api_repository/models';
import { writeAttachments } from '@/base_business/files/attachments/attachment';
import { publishOrTell } from '@/base_business/files/rich_text/publishPictures';
import { Form } from '@/base_business/forms/drafts/Form';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { QuillController } from '@/ui_kit/editor/QuillController';
import { interpretationHtml } from './interpretationHtml';

const reports = new CommonManagerRepository();

/** The interpretation of a report while the doctor writes it. */
export class DetectionReportCommitBloc extends Form<DetectionReportCommitBloc> {
  readonly editor = new QuillController();
  files: readonly CommonFileModel[] = [];

  constructor(private readonly orderId: number) {
    super();
    this.hold(['editor'], { files: CommonFileModel });
  }

  /** True once the server has it. */
  async submit(): Promise<boolean> {
    const published = await publishOrTell(this.editor.parts);
    if (!published) return false;
    const content = { analyzeReport: interpretationHtml(published.parts), attachedFiles: writeAttachments(this.files) };
    return !!(await sendOnce({
      name: `interpretation of order ${this.orderId}`,
      content,
      send: () => reports.reportAdd(this.orderId, content.analyzeReport, content.attachedFiles),
      find: async (sent) => {
        // Refused while there is none. An order takes only one, so that a refusal for another reason doubles nothing.
        const { data } = await reports.reportResult(this.orderId);
        return data?.analyzeReport === sent.analyzeReport && data.attachedFiles === sent.attachedFiles ? [this.orderId] : [];
      },
      finalText: '上次提交的解读已经送达，不能再修改',
    }));
  }
}
