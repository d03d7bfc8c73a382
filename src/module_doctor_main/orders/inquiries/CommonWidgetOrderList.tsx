/*
 * Lists the inquiries of one tab, with a button to accept a new one and a link to the prescription
 * of a finished one. Accepting goes through the shared list and then opens the chat. The link
 * first fetches the prescription order, because the web page's address is built from ids in that
 * answer.
 */
import { prescriptionApi } from '@/api_repository';
import type { OrderItemEntity } from '@/api_repository/models';
import type { OrderTabStatus } from '@/base_business/enumerations';
import { AcceptButton, inquiryStatus, OrderCard } from '@/base_business/care/order_lists/OrderCard';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { HtmlProtocolHelper } from '@/base_business/web/addresses/HtmlProtocolHelper';
import { ask } from '@/core/ask';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import type { CountsBloc } from '../CountsBloc';
import { useOrders } from '../useOrders';
import { CommonWidgetRpOrderListBloc } from './inquiryBlocs';

interface Props {
  tab: OrderTabStatus;
  counts: CountsBloc;
}

/**
 * In state 2 a card reacts only to its accept button. In states 3 to 8 a tap opens the chat, and
 * in others the card has no tap action.
 */
export function CommonWidgetOrderList({ tab, counts }: Props) {
  const list = useOrders(() => new CommonWidgetRpOrderListBloc(tab), counts);

  const openChat = async (order: OrderItemEntity) => {
    await nav.push('/page_chat', { orderItemEntity: order });
    void list.reload();
  };
  const accept = async (order: OrderItemEntity) => {
    if (!(await list.accept(order))) return;
    // Loads the list anew while the chat is opening, so the accepted order needn't wait for the
    // return; openChat reloads once more after that.
    void list.reload();
    void openChat(order);
  };

  return (
    <PagedListView list={list.orders} refresh={list.refresh} loadMore={list.loadMore}>
      {(order) => (
        <OrderCard
          key={order.id}
          order={order}
          status={inquiryStatus(order.state)}
          time={TimeUtil.getNowTimeFormat2(order.createTime)}
          action={order.state === 2 ? <AcceptButton onTap={() => void accept(order)} /> : <PrescriptionLink order={order} />}
          onTap={order.state >= 3 && order.state <= 8 ? () => void openChat(order) : undefined}
        />
      )}
    </PagedListView>
  );
}

const issued = [3, 4, 5];

function PrescriptionLink({ order }: { order: OrderItemEntity }) {
  const { state, prescriptionPdf, prescriptionStatus = 0, prescriptionOrderId = 0 } = order;
  // All three conditions must hold: state 4 with a PDF and prescription status 3 shows the link,
  // but the same order with status 2 shows nothing.
  if (state !== 4 || !prescriptionPdf || !issued.includes(prescriptionStatus)) return null;
  const open = async () => {
    const answer = await ask(() => prescriptionApi.getPrescriptionOrder(prescriptionOrderId), { loading: true });
    // Without an answer the doctor stays on the list.
    if (!answer) return;
    // An answer without data still opens the page, with 0 for both ids.
    const { id = 0, serviceOrderId = 0 } = answer.data ?? {};
    void nav.push('/page_web_view', { title: '处方详情', url: HtmlProtocolHelper.getPrescriptionCheckResult(id, serviceOrderId) });
  };
  return (
    <button type="button" className="order-prescription" onClick={() => void open()}>
      处方已开具&gt;
    </button>
  );
}
