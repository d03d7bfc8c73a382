/*
 * Shows one order for the interpretation of a report, from its state and doctor to the request and
 * the payment. DetailPage is given the id and the loading function, and passes the loaded order to
 * the function inside it, which hands the parts their values. The request card reads pictures and
 * files out of the order's text fields and leads on to the report itself. The small helpers at the
 * end turn times and amounts into text.
 */
import { CommonManagerRepository } from '@/api_repository';
import type { DetectionReportOrderDetailBodyModel } from '@/api_repository/models';
import { readAddresses, readAttachments } from '@/base_business/files/attachments/attachment';
import { AttachmentList } from '@/base_business/files/attachments/AttachmentList';
import { DetailPage } from '@/base_business/page_parts/detail_pages/DetailPage';
import { DoctorCard } from '@/base_business/page_parts/detail_pages/DoctorCard';
import { LabelledRows } from '@/base_business/page_parts/detail_pages/LabelledRows';
import { PaymentCard } from '@/base_business/page_parts/detail_pages/PaymentCard';
import { serviceStatus } from '@/base_business/page_parts/detail_pages/serviceStatus';
import { StatusCard } from '@/base_business/page_parts/detail_pages/StatusCard';
import { sexText } from '@/base_business/care/patients/sexText';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { PictureGrid } from '@/ui_kit';
import './order-detail.css';

/**
 * The id is optional because the route casts whatever was pushed; a missing one is passed on to
 * DetailPage as it is.
 */
interface Props {
  orderId?: number;
}

interface PartProps {
  order: DetectionReportOrderDetailBodyModel;
}

/** An order to interpret a report: who asks what about which report. */
export function ReportOrderDetailPage({ orderId }: Props) {
  // An order without a state is treated as state 2, and one without an amount shows 0. The rows
  // hold finished text, so times and amounts are formatted before they are passed down.
  return (
    <DetailPage title="订单详情" id={orderId} load={(id) => new CommonManagerRepository().reportOrderDetail(id)}>
      {(order) => (
        <>
          <StatusCard {...serviceStatus(order.state ?? 2)} time={timeText(order.updateTime)} />
          <DoctorCard doctorPic={order.doctorPic} doctorName={order.doctorName} hospitalName={order.hospitalName} />
          <RequestCard order={order} />
          <PaymentCard
            rows={[
              ['订单ID', order.orderNo],
              ['下单时间', timeText(order.createTime)],
            ]}
            amount={amountText(order.orderAmount)}
          />
        </>
      )}
    </DetailPage>
  );
}

/**
 * Shows what the patient asks for. Only the heading, the button to the report and the patient's
 * row are always there; description, pictures and files each appear with their own heading only
 * when there are some.
 */
function RequestCard({ order }: PartProps) {
  // The empty defaults keep the word "undefined" out of the patient's row, where name and age are
  // put into a template string.
  const { patientName = '', patientSex, patientAge = '', reportId, diseaseDesc, imageUrls, attachedFiles } = order;
  // Pictures and files are read into lists before rendering, because the conditions below go by
  // their length: an empty list must hide the heading as well.
  const pictures = readAddresses(imageUrls);
  const files = readAttachments(attachedFiles, { inLowerCase: true });
  return (
    <section className="detail-card interpretation-request">
      <header>
        <h2>订单类型：报告解读</h2>
        <button type="button" onClick={() => void nav.push('/pageDetectionReportDetail', { reportId })}>
          查看报告
        </button>
      </header>
      <LabelledRows rows={[['受检者', `${patientName} (${sexText(patientSex)}｜${patientAge}岁)`]]} />
      {diseaseDesc && (
        <div>
          <h3>申请描述：</h3>
          <p>{diseaseDesc}</p>
        </div>
      )}
      {pictures.length > 0 && (
        <div>
          <h3>图片</h3>
          <PictureGrid addresses={pictures} />
        </div>
      )}
      {files.length > 0 && (
        <div>
          <h2>附件</h2>
          <AttachmentList files={files} />
        </div>
      )}
    </section>
  );
}

/**
 * A missing time and 0 both give an empty text; formatted as a time, 0 would appear as a date
 * around the start of 1970.
 */
const timeText = (milliseconds: number | undefined) => (milliseconds ? TimeUtil.getNowTimeFormat1IgnoreSS(milliseconds) : '');

/** 12, but 12.50. */
const amountText = (amount = 0) => (Number.isInteger(amount) ? String(amount) : amount.toFixed(2));
