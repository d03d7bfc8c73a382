/*
 * Shows the mall orders in three tabs by how far they have got. Each tab has a list of its own,
 * and one bus, shared through context, links them. Confirming receipt in the tab of sent orders
 * reloads that tab, and the event on the bus makes the completed tab reload as well.
 */
import { useState } from 'react';
import type { TaskOrderListBodyModel } from '@/api_repository/models';
import { OrderTabStatus } from '@/base_business/enumerations';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { CommonBusContext, CommonSingleRefreshEvent, CommonSingleRefreshListenerBloc, useCommonBus, useRefresh } from '@/base_business/page_parts/refresh/buses';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { askFirst, CommonButton, NvrAppBar } from '@/ui_kit';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { GoodRow } from '../mall/GoodRow';
import { TaskOrderListBloc } from './TaskOrderListBloc';
import './orders.css';

/**
 * The status is what the orders are requested by, while tab decides how the page behaves: whether
 * it offers receipt and whether it reacts to the bus.
 */
const tabs = [
  { label: '待发货', tab: OrderTabStatus.tabCreate, status: 10 },
  { label: '已发货', tab: OrderTabStatus.tabProcessing, status: 20 },
  { label: '已完成', tab: OrderTabStatus.tabComplete, status: 30 },
];

export function TaskOrderListPage() {
  // Keeps one bus for as long as the page is mounted; an event reaches the completed tab only if
  // both tabs hold the same one.
  const [bus] = useState(() => new CommonSingleRefreshListenerBloc());
  return (
    <CommonBusContext value={bus}>
      <div className="page">
        {NvrAppBar.getTitleAppBarNormal({ title: '积分订单' })}
        <TabPages tabs={tabs.map(({ label, ...tab }) => ({ label, page: <TaskOrderListTabPage {...tab} /> }))} />
      </div>
    </CommonBusContext>
  );
}

function TaskOrderListTabPage({ tab, status }: { tab: OrderTabStatus; status: number }) {
  const orders = useRecordList(() => new TaskOrderListBloc(status));
  const bus = useCommonBus();
  // Received orders turn up under status 30, so the completed tab alone reacts; the tab that sends
  // the event refreshes itself.
  useRefresh(bus, () => {
    if (tab === OrderTabStatus.tabComplete) void orders.refresh();
  });

  // The order of steps matters: the request has to finish before either list reloads, or both
  // could still show the old status.
  const receive = async ({ id = 0 }: TaskOrderListBodyModel) => {
    await orders.receive(id);
    // Also when the answer got lost: the order may have moved on.
    void orders.refresh();
    void bus.add(new CommonSingleRefreshEvent());
  };
  const confirmReceipt = (order: TaskOrderListBodyModel) =>
    askFirst('操作确认', () => void receive(order), { desc: '确认您的操作！' });

  return (
    <PagedListView list={orders}>
      {(order) => (
        <Order key={order.id} order={order} onReceive={tab === OrderTabStatus.tabProcessing ? () => confirmReceipt(order) : undefined} />
      )}
    </PagedListView>
  );
}

const low = { height: 28, fontSize: 12 };

/**
 * Without onReceive the confirm button is missing, which is so in the tabs other than the one for
 * sent orders.
 */
function Order({ order: { id, createTime = 0, productImg, productName, payScore = 0 }, onReceive }: { order: TaskOrderListBodyModel; onReceive?: () => void }) {
  return (
    <article className="detail-card mall-order">
      <header>
        订单编号：{id}
        <time>{TimeUtil.getNowTimeFormatAll(createTime)}</time>
      </header>
      <GoodRow images={productImg} name={productName}>
        <strong>{payScore}积分</strong>
      </GoodRow>
      <footer>
        {CommonButton.borderButton(() => void nav.push('/pageTaskOrderDetail', { '/paramPageTaskName1': id }), '查看详情', low)}
        {onReceive && CommonButton.singleConfirmButton(onReceive, { text: '确认收货', ...low })}
      </footer>
    </article>
  );
}
