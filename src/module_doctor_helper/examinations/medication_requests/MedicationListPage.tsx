/*
 * Lists the patients' requests for drugs and opens the chat for the one that is tapped. A tap
 * accepts the order first, and only a success leads on to the chat. Either way the list is then
 * refreshed, provided the page is still open, so that its cards show the state the server now has.
 */
import { orderApi } from '@/api_repository';
import type { OrderItemEntity } from '@/api_repository/models';
import { DrugOrderCard } from '@/base_business/care/order_lists/DrugOrderCard';
import type { OrderStatus } from '@/base_business/care/order_lists/OrderCard';
import { acceptOrder } from '@/base_business/care/orders/acceptOrder';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { drugName } from '@/base_business/care/prescriptions/drugTexts';
import { WholeList } from '@/core/list';
import { nav, useRoute } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { NvrAppBar } from '@/ui_kit';

/**
 * All three states are asked for at once, and the card tells them apart: 2 and 3 are shown as 待处理,
 * 4 as 已处理.
 */
const states = [2, 3, 4];
const medicationChat = 5;
const waiting: OrderStatus = ['待处理', 'var(--orange)'];
const done: OrderStatus = ['已处理', 'var(--green)'];

/** Patients who ask for drugs that they know. */
export function MedicationListPage() {
  const page = useRoute();
  const requests = useRecordList(() => new WholeList<OrderItemEntity>(() => orderApi.queryDoctorServerYYSQ(states), ({ id }) => id));

  const open = async (order: OrderItemEntity) => {
    if (await acceptOrder(order.id, page, { checksFace: false })) {
      // Awaited, so the refresh below starts only after push has resolved and not while the chat
      // is opening.
      await nav.push('/page_chat', { orderItemEntity: order, showType: medicationChat });
    }
    // After a failure too: the request may have been accepted all the same.
    if (page.isOpen) void requests.refresh();
  };

  // Gaps in an order are filled here: a missing sex counts as 1 and so as male, a missing disease
  // becomes an empty text after its label, and a missing drug list becomes an empty one. The card
  // as a whole takes the tap, so it gets no separate action.
  return (
    <div className="page">
      {NvrAppBar.titleAppbar('用药申请')}
      <PagedListView list={requests}>
        {(order) => (
          <DrugOrderCard
            key={order.id}
            patientName={order.patientName}
            isMale={(order.patientSex ?? 1) === 1}
            patientAge={order.patientAge}
            status={[2, 3].includes(order.state) ? waiting : done}
            reason={`诊断结论或病情主诉：${order.disease ?? ''}`}
            drugs={(order.drugList ?? []).map((drug) => ({ name: drugName(drug), amount: drug.drugAmount }))}
            time={`申请时间：${TimeUtil.getNowTimeFormat1({ milliseconds: order.createTime })}`}
            onTap={() => void open(order)}
          />
        )}
      </PagedListView>
    </div>
  );
}
