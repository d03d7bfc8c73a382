/*
 * Lists the appointments of one tab and leads from a card to the chat or the detail page.
 * useOrders ties the list to the page's counts. Both ways out wait until the doctor is back and
 * then reload the list, since the order may have moved on in the meantime.
 */
import type { OrderItemEntity } from '@/api_repository/models';
import { OrderTabStatus } from '@/base_business/enumerations';
import { AcceptButton, appointmentStatus, OrderCard } from '@/base_business/care/order_lists/OrderCard';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import type { CountsBloc } from '../CountsBloc';
import { useOrders } from '../useOrders';
import { VideoHomeBloc } from './appointmentBlocs';

interface Props {
  tab: OrderTabStatus;
  counts: CountsBloc;
}

export function VideoHomeTabView({ tab, counts }: Props) {
  const list = useOrders(() => new VideoHomeBloc(tab), counts);

  const openChat = async (order: OrderItemEntity) => {
    await nav.push('/page_chat', { orderItemEntity: order });
    void list.reload();
  };
  const openDetail = async (order: OrderItemEntity) => {
    await nav.push('PageAppointmentDetail', { orderItemEntity: order });
    void list.reload();
  };
  const accept = async (order: OrderItemEntity) => {
    // No reload is needed here, as openChat does one when the chat is left.
    if (await list.accept(order)) void openChat(order);
  };

  return (
    <PagedListView list={list.orders} refresh={list.refresh} loadMore={list.loadMore}>
      {(order) => {
        const { id, state, reserveStartTime = 0, reserveEndTime = 0 } = order;
        // Accepting needs a passed appointment whose start has come: with a start at 10:00 there
        // is no button at 9:59 and one from 10:00 on. A missing start counts as 0 and so as due.
        const isDue = state === 2 && TimeUtil.currentTimeMillis() >= reserveStartTime;
        // State 9 opens the details, where the decision is made. The tab of all orders opens the
        // details for every state.
        const opensChat = tab !== OrderTabStatus.tabAll && (state === 2 || state === 3);
        return (
          <OrderCard
            key={id}
            order={order}
            status={appointmentStatus(state)}
            time={`预约时间:  ${TimeUtil.getNowTimeFormat1IgnoreSS(reserveEndTime)}`}
            action={isDue && <AcceptButton onTap={() => void accept(order)} />}
            onTap={() => void (opensChat ? openChat(order) : openDetail(order))}
          />
        );
      }}
    </PagedListView>
  );
}
