/*
 * Loads one examination report by its id and lays it out as labelled facts, pictures and attached
 * files. DetailPage runs the load and hands the answer to the function inside it, which turns the
 * stored picture and file texts into lists before drawing. The sections for pictures and files
 * appear when their list has entries, so a report without them shows the facts alone.
 */
import { examinationApi } from '@/api_repository';
import { readAddresses, readAttachments } from '@/base_business/files/attachments/attachment';
import { AttachmentList } from '@/base_business/files/attachments/AttachmentList';
import { DetailPage } from '@/base_business/page_parts/detail_pages/DetailPage';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { PictureGrid, WidgetImage } from '@/ui_kit';
import { LabelledRows } from '@/base_business/page_parts/detail_pages/LabelledRows';
import './report.css';

/**
 * OrderButtons passes the order's reportId on as it is, so it may be undefined here.
 */
export interface ReportArguments {
  /** Absent where the patient has sent no report. */
  reportId?: number;
}

/** The examination report that a patient wants to have interpreted. */
export function DetectionReportDetailPage({ reportId }: ReportArguments) {
  return (
    <DetailPage title="报告详情" id={reportId} load={(id) => examinationApi.detectionReportDetail(id)}>
      {({ productName, reportTitle, detectionTime, reportOrg, reportImgs, attachedFiles }) => {
        // Parsed before the markup because the length decides whether the section, with its
        // heading, is drawn at all.
        const pictures = readAddresses(reportImgs);
        const files = readAttachments(attachedFiles, { inLowerCase: true });
        // A missing detection time, or 0, is passed to the row as undefined, so that it isn't
        // formatted as a date at the start of the epoch.
        return (
          <>
            <section className="detail-card">
              <LabelledRows
                isMarked
                rows={[
                  ['产品名称', productName],
                  ['报告名称', reportTitle],
                  ['检测时间', detectionTime ? TimeUtil.getNowTimeFormat3(detectionTime) : undefined],
                  ['检测机构', reportOrg],
                ]}
              />
            </section>
            {pictures.length > 0 && (
              <section className="detail-card report-pictures">
                <h2>
                  {WidgetImage.asset('images/common_star_tip_icon.png')}
                  上传纸质报告<small>（最多上传9张）</small>
                </h2>
                <PictureGrid addresses={pictures} label="报告" />
              </section>
            )}
            {files.length > 0 && (
              <section className="detail-card">
                <h2>附件</h2>
                <AttachmentList files={files} />
              </section>
            )}
          </>
        );
      }}
    </DetailPage>
  );
}
