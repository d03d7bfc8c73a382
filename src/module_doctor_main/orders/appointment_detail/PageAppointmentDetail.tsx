/*
 * Puts together the detail page of one appointment. The order handed in is wrapped in a LiveOrder,
 * whose current record feeds the cards, and the status derived from it decides which parts appear.
 * The footer gets the LiveOrder itself rather than the record, because a decision there may have
 * to check the order's state again. The cards only read the record.
 */
import { observer } from 'mobx-react-lite';
import type { OrderItemEntity } from '@/api_repository/models';
import { LiveOrder } from '@/base_business/care/orders/LiveOrder';
import { useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { CommonListItem } from '@/ui_kit/lists/CommonListItem';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { AppointmentBottom } from './AppointmentBottom';
import { AppointmentInfo } from './AppointmentInfo';
import { AppointmentStatus, statusOf } from './AppointmentStatus';
import { AppointmentStatusWidget } from './AppointmentStatusWidget';
import './appointment-detail.css';

interface Props {
  orderItemEntity: OrderItemEntity;
}

export const PageAppointmentDetail = observer(function PageAppointmentDetail({ orderItemEntity }: Props) {
  const live = useOwned(() => new LiveOrder(orderItemEntity));
  // Read while the observer renders, which is what lets MobX draw the page again when an
  // observable record changes. A copy taken outside the render would go stale.
  const order = live.record;
  const status = statusOf(order.state);
  // The link to the chat appears only for these two; a passed appointment that hasn't begun
  // reaches its chat through the footer button.
  const hasBegun = status === AppointmentStatus.doing || status === AppointmentStatus.done;
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '预约详情' })}
      <main className="page-cards">
        <AppointmentStatusWidget status={status} order={order} />
        {hasBegun && <AppointmentIM order={order} />}
        <AppointmentInfo order={order} />
        <AppointmentOrderDetail order={order} />
      </main>
      <AppointmentBottom status={status} order={live} />
    </div>
  );
});

interface PartProps {
  order: OrderItemEntity;
}

function AppointmentIM({ order }: PartProps) {
  const openChat = () => void nav.push('/page_chat', { orderItemEntity: order, showType: 0 });
  return (
    <button type="button" className="detail-card appointment-chat" onClick={openChat}>
      患者对话记录
      <span>查看</span>
      {WidgetImage.asset('images/common_to_right.png')}
    </button>
  );
}

function AppointmentOrderDetail({ order: { serialNo = '', createTime } }: PartProps) {
  return (
    <section className="detail-card">
      <h2>订单明细</h2>
      {CommonListItem.mySimpleListItem(serialNo, '预约单号')}
      {CommonListItem.mySimpleListItem(TimeUtil.getNowTimeFormat1({ milliseconds: createTime }), '提交时间')}
    </section>
  );
}
