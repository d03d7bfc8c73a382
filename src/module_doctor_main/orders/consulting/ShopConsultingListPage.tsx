/*
 * Lists the online consultations of one tab and lets the doctor accept a new one or return to its
 * chat. Accepting skips the face check and goes straight to the chat. Because the chat takes
 * another kind of record, each order is converted on the way there, and the list is reloaded once
 * the chat is left.
 */
import { OrderItemEntity, type ConsultingOrderItemEntity } from '@/api_repository/models';
import type { OrderTabStatus } from '@/base_business/enumerations';
import { AcceptButton, inquiryStatus, OrderCard } from '@/base_business/care/order_lists/OrderCard';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import type { CountsBloc } from '../CountsBloc';
import { useOrders } from '../useOrders';
import { ShopConsultingListBloc } from './consultingBlocs';

interface Props {
  tab: OrderTabStatus;
  counts: CountsBloc;
}

/** The chat's display mode for online consulting. */
const consultingChat = 7;

export function ShopConsultingListPage({ tab, counts }: Props) {
  const list = useOrders(() => new ShopConsultingListBloc(tab), counts);

  const openChat = async (order: ConsultingOrderItemEntity) => {
    await nav.push('/page_chat', { orderItemEntity: orderOf(order), showType: consultingChat });
    void list.reload();
  };
  const accept = async (order: ConsultingOrderItemEntity) => {
    // A refused or failed acceptance leaves the doctor on the list.
    if (await list.accept(order, { checksFace: false })) void openChat(order);
  };

  return (
    <PagedListView list={list.orders} refresh={list.refresh} loadMore={list.loadMore}>
      {(order) => {
        // A new order can't be opened by tapping its card; the accept button is the only way into
        // its chat. From state 3 on there is no button and the card itself opens the chat.
        const isNew = order.state === 2;
        return (
          <OrderCard
            key={order.id}
            order={order}
            status={inquiryStatus(order.state)}
            time={TimeUtil.getNowTimeFormat2(order.createTime ?? 0)}
            action={isNew && <AcceptButton onTap={() => void accept(order)} />}
            onTap={isNew ? undefined : () => void openChat(order)}
          />
        );
      }}
    </PagedListView>
  );
}

/** The chat knows only the app's one order record. */
function orderOf({ patientId = 0, patientName = '', state = 0, createTime = 0, ...order }: ConsultingOrderItemEntity): OrderItemEntity {
  // Only the fields named here reach the chat, so one that it newly needs must be added. Those
  // with a default above are never undefined, for example a missing patientId becomes 0, while
  // these may be.
  const { id, patientSex, patientAge, roomId, orderType } = order;
  return new OrderItemEntity({ id, patientId, patientName, patientSex, patientAge, state, createTime, roomId, orderType });
}
