/*
 * Lists the patients waiting for a follow-up and lets the doctor accept an order that is due.
 * Accepting leads into the chat with that order, and the list is fetched again afterwards. Which
 * label and button a card gets is decided from the order's type, state and start time.
 */
import { patientApi } from '@/api_repository';
import type { OrderItemEntity } from '@/api_repository/models';
import { AcceptButton, OrderCard, type OrderStatus } from '@/base_business/care/order_lists/OrderCard';
import { acceptOrder } from '@/base_business/care/orders/acceptOrder';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { WholeList } from '@/core/list';
import { nav, useRoute } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { NvrAppBar } from '@/ui_kit';

const booked: OrderStatus = ['预约成功', 'var(--green)'];
const created: OrderStatus = ['新建', 'var(--blue)'];
const appointment = 1;
/**
 * The `state` an order must have before its button can appear.
 */
const acceptable = 2;

/** The patients who wait for a follow-up, whom the doctor sees once their time has come. */
export function PatientNewOrderPage() {
  const page = useRoute();
  const orders = useRecordList(() => new WholeList<OrderItemEntity>(() => patientApi.queryPendingFollowUpPatients(), ({ id }) => id));

  const accept = async (order: OrderItemEntity) => {
    const isAccepted = await acceptOrder(order.id, page, { staysInApp: true });
    if (isAccepted) void nav.push('/page_chat', { orderItemEntity: order });
    // Runs after a refusal too, as the order may have changed meanwhile. Skipped when the page was
    // closed during the wait.
    if (page.isOpen) void orders.refresh();
  };
  return (
    <div className="page">
      {NvrAppBar.titleAppbar('待随诊患者')}
      <PagedListView list={orders}>
        {(order) => {
          // An order without a type counts as an appointment and is shown as booked; one without a
          // start time gets 0 and is due at once.
          const { id, state, createTime, orderType = appointment, reserveStartTime = 0 } = order;
          // In state 2 with a start of 1000, the button is missing at 999 and there at 1000. In
          // another state it stays away whatever the time.
          const isDue = state === acceptable && TimeUtil.currentTimeMillis() >= reserveStartTime;
          return (
            <OrderCard
              key={id}
              order={order}
              status={orderType === appointment ? booked : created}
              time={TimeUtil.getNowTimeFormat2(createTime)}
              action={isDue && <AcceptButton onTap={() => void accept(order)} />}
            />
          );
        }}
      </PagedListView>
    </div>
  );
}
