/*
 * Shows one drug order in full: its status, the pharmacy, the drugs, and the order's number and
 * time. DetailPage gets the id and the request, and hands the loaded order to the render function,
 * so the four parts do no loading of their own. Each part picks the fields it needs from that same
 * order and keeps no state.
 */
import { examinationApi } from '@/api_repository';
import type { ApplyOrderModel } from '@/api_repository/models';
import { DetailPage } from '@/base_business/page_parts/detail_pages/DetailPage';
import { LabelledRows } from '@/base_business/page_parts/detail_pages/LabelledRows';
import { DrugHeading, RpCard } from '@/base_business/page_parts/detail_pages/RpCard';
import { StatusCard } from '@/base_business/page_parts/detail_pages/StatusCard';
import { nav } from '@/core/navigation';
import { S } from '@/core/screen';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { WidgetImage } from '@/ui_kit';
import { applyOrderStatus, isSubmitted } from './applyOrderStatus';
import './apply-order-detail.css';

export function ApplyOrderDetailPage({ id }: { id: number }) {
  return (
    <DetailPage title="订单详情" id={id} load={(asked) => examinationApi.applyOrderDetail(asked)}>
      {(order) => (
        <>
          <OrderStatusWidget order={order} />
          <DrugsStore order={order} />
          <DrugListWidget order={order} />
          <ApplyOrderDetail order={order} />
        </>
      )}
    </DetailPage>
  );
}

interface PartProps {
  order: ApplyOrderModel;
}

/**
 * Both undefined and 0 give an empty text, so a time that is not set leaves its place blank
 * instead of being formatted as a date.
 */
const timeText = (milliseconds: number | undefined) => (milliseconds ? TimeUtil.getNowTimeFormat1({ milliseconds }) : '');

function OrderStatusWidget({ order: { status, statusInfo = [], createdTime, finishTime } }: PartProps) {
  // Only COMPLETED has a fixed hint. Any other status shows the order's own lines joined by
  // spaces, so ['A', 'B'] becomes 'A B' and a missing list becomes an empty hint.
  const hint = status === 'COMPLETED' ? '患者已完成购药' : statusInfo.join(' ');
  // A submitted order shows when it was made; every other status shows finishTime, which stays
  // blank while there is none.
  return <StatusCard look={applyOrderStatus(status)} hint={hint} time={timeText(isSubmitted(status) ? createdTime : finishTime)} />;
}

const DrugsStore = ({ order: { pharmacyImg = '', pharmacyName, pharmacyAddress, pharmacyPhone = '' } }: PartProps) => (
  <section className="detail-card apply-order-pharmacy">
    {WidgetImage.getImageRect(4, S(56), pharmacyImg, S(56), { errorPic: 'images/common_pic_icon.png' })}
    <div>
      <strong>{pharmacyName}</strong>
      <p>{pharmacyAddress}</p>
      <p>门店电话：{pharmacyPhone}</p>
    </div>
  </section>
);

function DrugListWidget({ order: { orderInfoRespList: drugs, rpUrl } }: PartProps) {
  // Without drugs the whole card is left out, and with it the way to the prescription's picture,
  // even if rpUrl is set.
  if (drugs.length === 0) return null;
  // A missing or empty rpUrl passes undefined instead of a handler, so the picture page is never
  // pushed without an address.
  return (
    <RpCard onPrescription={rpUrl ? () => void nav.push('/page_pic_view', { title: '处方详情', url: rpUrl }) : undefined}>
      {drugs.map(({ isRp, drugName, drugAmount, spec, activity }, index) => (
        <li key={index}>
          <DrugHeading name={drugName} amount={drugAmount} isRx={isRp} />
          <small>规格：{spec}</small>
          {activity && <span className="apply-order-promotion">{activity}</span>}
        </li>
      ))}
    </RpCard>
  );
}

const ApplyOrderDetail = ({ order: { orderNo, createdTime } }: PartProps) => (
  <section className="detail-card">
    <h2 className="detail-heading">订单明细</h2>
    <LabelledRows
      rows={[
        ['订单ID', orderNo],
        ['下单时间', timeText(createdTime)],
      ]}
    />
  </section>
);
