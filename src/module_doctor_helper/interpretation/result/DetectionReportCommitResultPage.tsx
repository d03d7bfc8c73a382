/*
 * Shows a finished interpretation for one order: the analysis, its attachments, and who wrote it
 * for whom and when. DetailPage loads the result by the order's id and passes it to the function
 * that draws the three cards. The analysis is HTML and therefore goes through SafeHtml instead of
 * being printed as text.
 */
import { CommonManagerRepository } from '@/api_repository';
import { readAttachments } from '@/base_business/files/attachments/attachment';
import { AttachmentList } from '@/base_business/files/attachments/AttachmentList';
import { DetailPage } from '@/base_business/page_parts/detail_pages/DetailPage';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { SafeHtml } from '@/ui_kit/html/SafeHtml';
import { LabelledRows } from '@/base_business/page_parts/detail_pages/LabelledRows';
import './result.css';

export interface ResultArguments {
  /**
   * The id of the order, not of the report; OrderButtons sends it under this name.
   */
  orderId?: number;
}

/** The interpretation that the doctor sent. */
export function DetectionReportCommitResultPage({ orderId }: ResultArguments) {
  // A missing analysis becomes an empty text, as SafeHtml is given a string in any case. The
  // attachment card keeps its heading even with no files, unlike the one on the report page, and a
  // missing time leaves its row without a value.
  return (
    <DetailPage title="查看详情" id={orderId} load={(id) => new CommonManagerRepository().reportResult(id)}>
      {({ orderNo, patientName, doctorName, analyzeTime, analyzeReport = '', attachedFiles }) => (
        <>
          <section className="detail-card">
            <h2 className="interpretation-heading">结果分析</h2>
            <SafeHtml html={analyzeReport} className="interpretation-text" />
          </section>
          <section className="detail-card">
            <h2>附件</h2>
            <AttachmentList files={readAttachments(attachedFiles, { inLowerCase: true })} />
          </section>
          <section className="detail-card">
            <LabelledRows
              rows={[
                ['表单号', orderNo],
                ['受检者', patientName],
                ['随检医生', doctorName],
                ['解读时间', analyzeTime ? TimeUtil.getNowTimeFormat3(analyzeTime) : undefined],
              ]}
            />
          </section>
        </>
      )}
    </DetailPage>
  );
}
