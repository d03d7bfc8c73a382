import { CommonManagerRepository } from '@/api_repository';
import type { DetectionReportOrderDetailBodyModel } from '@/api_repository/models';
import { readAddresses, readAttachments } from '@/base_business/attachments/attachment';
import { AttachmentList } from '@/base_business/attachments/AttachmentList';
import { DetailPage } from '@/base_business/detail_pages/DetailPage';
import { sexText } from '@/base_business/patients/sexText';
import { nav } from '@/core/navigation';
import { S } from '@/core/screen';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { PictureGrid, WidgetImage } from '@/ui_kit';
import { LabelledRows } from '../LabelledRows';
import './order-detail.css';

interface Props {
  orderId?: number;
}

interface PartProps {
  order: DetectionReportOrderDetailBodyModel;
}

/** An order to interpret a report: who asks what about which report. */
export function ReportOrderDetailPage({ orderId }: Props) {
  return (
    <DetailPage title="订单详情" id={orderId} load={(id) => new CommonManagerRepository().reportOrderDetail(id)}>
      {(order) => (
        <>
          <StatusCard order={order} />
          <DoctorCard order={order} />
          <RequestCard order={order} />
          <PaymentCard order={order} />
        </>
      )}
    </DetailPage>
  );
}

const doing = { icon: 'images/common_status_doing.png', color: '#FF8200' };
const statuses: Record<number, { icon: string; color: string; title: string; hint: string }> = {
  2: { ...doing, title: '新建', hint: '等待医生接诊...' },
  3: { ...doing, title: '服务中', hint: '等待上传检测报告...' },
  4: { icon: 'images/page_medicine_suggest_result_pass_icon.png', color: '#1AB370', title: '已完成', hint: '服务已完成......' },
};
const otherStatus = { ...doing, title: '服务中', hint: '服务已完成......' };

function StatusCard({ order: { state = 2, updateTime = 0 } }: PartProps) {
  const { icon, color, title, hint } = statuses[state] ?? otherStatus;
  return (
    <section className="detail-card interpretation-status">
      <h2 style={{ color }}>
        {WidgetImage.asset(icon)}
        {title}
      </h2>
      <p>{hint}</p>
      <time>{TimeUtil.getNowTimeFormat1IgnoreSS(updateTime)}</time>
    </section>
  );
}

const DoctorCard = ({ order: { doctorPic = '', doctorName, hospitalName } }: PartProps) => (
  <section className="detail-card interpretation-doctor">
    {WidgetImage.getImageRect('50%', S(48), doctorPic, S(48), { errorPic: 'images/common_default_avatar.png' })}
    <div>
      <strong>{doctorName}</strong>
      <p>{hospitalName}</p>
    </div>
  </section>
);

function RequestCard({ order }: PartProps) {
  const { patientName = '', patientSex, patientAge = '', reportId, diseaseDesc, imageUrls, attachedFiles } = order;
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

/** 12, but 12.50. */
const amountText = (amount: number) => (Number.isInteger(amount) ? String(amount) : amount.toFixed(2));

const PaymentCard = ({ order: { orderNo, createTime = 0, orderAmount = 0 } }: PartProps) => (
  <section className="detail-card interpretation-payment">
    <h2>订单明细</h2>
    <LabelledRows
      rows={[
        ['订单ID', orderNo],
        ['下单时间', TimeUtil.getNowTimeFormat1IgnoreSS(createTime)],
      ]}
    />
    <p>
      订单金额
      <strong>¥{amountText(orderAmount)}</strong>
    </p>
  </section>
);
