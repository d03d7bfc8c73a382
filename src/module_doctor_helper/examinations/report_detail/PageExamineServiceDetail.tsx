/*
 * Shows one examination report, which DetailPage loads by id and passes to the function that lays
 * out the cards. The patient card and the application rows appear only for a report with a product
 * name, the rows also only while its status is not 'CLOSE'. The facts and the content follow
 * without such a condition. The content prefers pictures: reportImgs is one string with commas
 * between the addresses, and attached files get their turn only when it is empty or absent.
 */
import { examinationApi } from '@/api_repository';
import type { ReportModel } from '@/api_repository/models';
import { readAttachments } from '@/base_business/files/attachments/attachment';
import { AttachmentList } from '@/base_business/files/attachments/AttachmentList';
import { DetailPage } from '@/base_business/page_parts/detail_pages/DetailPage';
import { LabelledRows } from '@/base_business/page_parts/detail_pages/LabelledRows';
import { sexText } from '@/base_business/care/patients/sexText';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { PictureGrid, WidgetImage } from '@/ui_kit';
import { ApplicationRows } from './ApplicationRows';
import './report-detail.css';

interface PartProps {
  report: ReportModel;
}

/** The report of an examination. */
export function PageExamineServiceDetail({ id }: { id: number }) {
  return (
    <DetailPage title="查看详情" id={id} load={(asked) => examinationApi.detectionReportDetail(asked)}>
      {(report) => (
        <>
          {report.productName && <Examinee report={report} />}
          {report.productName && report.jyjcStatus !== 'CLOSE' && (
            <section className="detail-card">
              <MarkedTitle text="申请单信息" />
              <ApplicationRows report={report} />
            </section>
          )}
          <Facts report={report} />
          <Content report={report} />
        </>
      )}
    </DetailPage>
  );
}

const MarkedTitle = ({ text }: { text: string }) => (
  <h2 className="marked-title">
    {WidgetImage.asset('images/page_certify_require_warning.png')}
    {text}
  </h2>
);

/**
 * An absent age leaves the place before 岁 blank, while an age of 0 is kept and reads 0岁. The
 * product name needs no fallback, because the page mounts this card only when there is one.
 */
const Examinee = ({ report: { patientName, patientSex, patientAge, productName, createTime } }: PartProps) => (
  <section className="detail-card report-examinee">
    <p>
      <strong>{patientName}</strong>
      <small>{`${sexText(patientSex)}｜${patientAge ?? ''}岁`}</small>
    </p>
    <p>检测产品：{productName}</p>
    <time>{TimeUtil.getNowTimeFormatAll(createTime)}</time>
  </section>
);

/**
 * The time is tested before it is formatted, since neither a missing value nor 0 stands for a day;
 * the row then gets undefined instead of a formatted date.
 */
const Facts = ({ report: { reportTitle, detectionTime, reportOrg } }: PartProps) => (
  <section className="detail-card">
    <LabelledRows
      rows={[
        ['报告名称', reportTitle],
        ['检测时间', detectionTime ? TimeUtil.getNowTimeFormatAll(detectionTime) : undefined],
        ['检测机构', reportOrg],
      ]}
    />
  </section>
);

/** A report has either pictures or files, and every piece of their lists has its place. */
const Content = ({ report: { reportImgs, attachedFiles } }: PartProps) => (
  <section className="detail-card report-content">
    <MarkedTitle text={reportImgs ? '纸质报告' : '附件'} />
    {reportImgs ?
      <PictureGrid addresses={reportImgs.split(',')} label="报告" />
    : <AttachmentList files={attachedFiles ? readAttachments(`${attachedFiles},`, { inLowerCase: true }) : []} />}
  </section>
);
