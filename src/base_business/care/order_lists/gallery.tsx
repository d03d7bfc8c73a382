/*
 * Shows `OrderCard` in its variants, in a real `PagedList` fed with three constant orders instead
 * of a server's answer. The list reads its items from `load`, and `PagedListView` hands each order
 * to the card.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { PagedList } from '@/core/list';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { AcceptButton, inquiryStatus, OrderCard } from './OrderCard';
import { PagedListView } from '../../page_parts/paged_lists/PagedListView';

const patient = { patientName: '欧阳建国', patientSex: 1, patientAge: 67 };
interface Order {
  id: number;
  state: number;
  diseaseDesc?: string;
  doctorProductName?: string;
  orderNo?: string;
}
/**
 * The samples cover the three listed inquiry states. The first has a long text, and the second has
 * an order number in place of a disease.
 */
const orders: Order[] = [
  { id: 1, state: 2, diseaseDesc: '反复胸闷三个月，活动后加重，休息几分钟可以缓解，夜间偶有憋醒，想请医生看看是否需要调整用药' },
  { id: 2, state: 3, doctorProductName: '血常规五分类检测', orderNo: 'JC202403050001' },
  { id: 3, state: 4, diseaseDesc: '高血压复诊' },
];

export default observer(function OrderLists() {
  // The initializer runs on mounting only, so later renders keep the same list and do not refresh
  // it again.
  const [list] = useState(() => {
    // Ignores the page number and always answers with the same three orders.
    const load = () => Promise.resolve({ code: 0, msg: '', items: orders });
    const cards = new PagedList({ load, read: ({ items }) => ({ items }), keyOf: ({ id }) => id, pageSize: 10 });
    void cards.refresh();
    return cards;
  });
  // Only the order in state 2 gets a button; for the others `action` is false, which the card
  // skips. Without an `orderNo`, `lines` is undefined and the card falls back to the disease.
  return (
    <div style={{ display: 'flex', flexDirection: 'column', height: '100%', background: 'var(--fill)' }}>
      {NvrAppBar.getTitleAppBarNormal({ title: 'Order lists' })}
      <PagedListView list={list}>
        {(order) => (
          <OrderCard
            key={order.id}
            order={{ ...patient, ...order }}
            status={inquiryStatus(order.state)}
            time="2024-03-05 08:07:09"
            lines={order.orderNo ? [`产品名称：${order.doctorProductName}`, `申请单号：${order.orderNo}`] : undefined}
            action={order.state === 2 && <AcceptButton onTap={() => undefined} />}
          />
        )}
      </PagedListView>
    </div>
  );
});
