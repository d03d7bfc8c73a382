/*
 * Holds the entries of a report on one order, says what is still missing, and sends them. The page
 * writes into the fields and reads the complaint before it calls save, which itself checks
 * nothing. Pictures and files are kept side by side; the type decides which of the two is demanded
 * and sent.
 */
import { examinationApi } from '@/api_repository';
import { CommonFileModel } from '@/api_repository/models';
import { joinAddresses } from '@/base_business/files/attachments/attachment';
import { Form } from '@/base_business/forms/drafts/Form';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { TextEditingController } from '@/ui_kit';

export const onPaper = 1;
export const asFiles = 2;

/** The report of an examination while the doctor puts it together. */
export class ExamineServiceUploadController extends Form<ExamineServiceUploadController> {
  readonly title = new TextEditingController();
  readonly organisation = new TextEditingController();
  /** The day's first millisecond; 0 until it is chosen. */
  detectionTime = 0;
  type = onPaper;
  pictures: readonly string[] = [];
  files: readonly CommonFileModel[] = [];

  constructor(private readonly orderId: number) {
    super();
    this.hold(['title', 'organisation', 'detectionTime', 'type', 'pictures'], { files: CommonFileModel });
  }

  /** What keeps the report from being sent; an empty text when nothing does. */
  get complaint(): string {
    // The first gap wins, so the doctor is told of one thing at a time. Only the list of the
    // chosen type counts: files do not make up for missing pictures on a paper report.
    if (!this.title.text) return '请填写报告名称';
    if (!this.detectionTime) return '请选择检测时间';
    if (!this.organisation.text) return '请填写检测机构';
    if (this.type === onPaper) return this.pictures.length ? '' : '请上传纸质报告';
    return this.files.length ? '' : '请上传附件';
  }

  /** True once the server has it. */
  async save(): Promise<boolean> {
    const { type, pictures, files, detectionTime, orderId } = this;
    // The list of the other type stays in the form but goes out as undefined, so a change of mind
    // cannot send both.
    const report = {
      detectionTime,
      reportImgs: type === onPaper ? joinAddresses(pictures) : undefined,
      attachedFiles: type === asFiles ? joinAddresses(files.map(({ url }) => url)) : undefined,
      reportOrg: this.organisation.text,
      reportTitle: this.title.text,
      serviceOrderId: orderId,
    };
    return !!(await sendOnce({
      name: `report of order ${orderId}`,
      content: report,
      send: () => examinationApi.detectionReportAdd(report),
      find: findReport,
      finalText: '该订单的报告已经上传，不能再修改',
    }));
  }
}

/**
 * Goes from the order to the id of its report and from there to the report itself. Only when both
 * title and organisation equal those being sent does the id come back; no report, or a different
 * one, gives an empty list.
 */
async function findReport({ serviceOrderId, reportTitle, reportOrg }: Parameters<typeof examinationApi.detectionReportAdd>[0]): Promise<number[]> {
  const reportId = (await dataOf(examinationApi.detectionReportOrderDetail(serviceOrderId)))?.reportId;
  const report = reportId ? await dataOf(examinationApi.detectionReportDetail(reportId)) : undefined;
  return reportId && report?.reportTitle === reportTitle && report.reportOrg === reportOrg ? [reportId] : [];
}
