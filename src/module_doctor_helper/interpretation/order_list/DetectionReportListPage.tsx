/*
 * Shows the doctor's interpretation orders as a paged list that can be narrowed by patient, and
 * starts the next step for each one. The filter and the list view share one
 * DetectionReportListBloc, so a patient chosen above changes the rows below. OrderButtons decides
 * which actions an order offers and calls back here. Accepting and interpreting both end in a
 * refresh, because the state on a card comes from the server and isn't changed locally.
 */
import type { OrderItemEntity } from '@/api_repository/models';
import { OrderCard, type OrderStatus } from '@/base_business/care/order_lists/OrderCard';
import { acceptOrder } from '@/base_business/care/orders/acceptOrder';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { PatientFilter } from '@/base_business/care/patients/PatientFilter';
import { nav, useRoute } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { NvrAppBar } from '@/ui_kit';
import { DetectionReportListBloc } from './DetectionReportListBloc';
import { OrderButtons } from './OrderButtons';
import './order-list.css';

/**
 * Keyed by the order's state: 3 gives 服务中 in orange, while a state that isn't listed, such as 5,
 * falls back to the cancelled label.
 */
const statuses: Record<number, OrderStatus> = { 2: ['新建', 'var(--blue)'], 3: ['服务中', 'var(--orange)'], 4: ['已完成', 'var(--text)'] };
const cancelled: OrderStatus = ['已取消', 'var(--text-faint)'];

export function DetectionReportListPage() {
  const page = useRoute();
  const orders = useRecordList(() => new DetectionReportListBloc());

  // The doctor may leave while the request runs, hence the check that the page is still open
  // before the list is loaded again.
  const accept = async (order: OrderItemEntity) => {
    await acceptOrder(order.id, page, { checksFace: false });
    // An order that couldn't be taken on may be cancelled, or accepted after all.
    if (page.isOpen) void orders.refresh();
  };
  // Hands over the whole order, not just its id, and waits until the commit page closes. The
  // refresh then follows whether or not something was sent, since the result of the push isn't
  // looked at.
  const interpret = async (order: OrderItemEntity) => {
    await nav.push('/pageDetectionReportCommit', { data: order });
    void orders.refresh();
  };

  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '报告解读' })}
      <PatientFilter list={orders} />
      <PagedListView list={orders}>
        {(order) => (
          <OrderCard
            key={order.id}
            order={order}
            status={statuses[order.state] ?? cancelled}
            hasFullName
            time={TimeUtil.getNowTimeFormat3(order.createTime)}
            lines={[`报告名称：${order.doctorProductName ?? ''}`, `申请单号：${order.serialNo ?? ''}`]}
            action={<OrderButtons order={order} onAccept={() => void accept(order)} onInterpret={() => void interpret(order)} />}
            onTap={() => void nav.push('/pageDetectionReportOrderDetail', order.id ?? 0)}
          />
        )}
      </PagedListView>
    </div>
  );
}
