import { useState } from 'react';
import type { TaskOrderListBodyModel } from '@/api_repository/models';
import { OrderTabStatus } from '@/base_business/enumerations';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { CommonBusContext, CommonSingleRefreshEvent, CommonSingleRefreshListenerBloc, useCommonBus, useRefresh } from '@/base_business/page_parts/refresh/buses';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { askFirst, NvrAppBar, WidgetImage } from '@/ui_kit';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { firstPicture } from '../mall/firstPicture';
import { TaskOrderListBloc } from './TaskOrderListBloc';
import './orders.css';

const tabs = [
  { label: '待发货', tab: OrderTabStatus.tabCreate, status: 10 },
  { label: '已发货', tab: OrderTabStatus.tabProcessing, status: 20 },
  { label: '已完成', tab: OrderTabStatus.tabComplete, status: 30 },
];

export function TaskOrderListPage() {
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
  useRefresh(bus, () => {
    if (tab === OrderTabStatus.tabComplete) void orders.refresh();
  });

  const receive = async ({ id = 0 }: TaskOrderListBodyModel) => {
    await orders.receive(id);
    // Also when the answer got lost: the order may have moved on.
    void orders.refresh();
    void bus.add(new CommonSingleRefreshEvent());
  };
  const confirmReceipt = (order: TaskOrderListBodyModel) =>
    askFirst('操作确认', () => void receive(order), { desc: '确认您的操作！' });

  return (
    <PagedListView list={orders} className="mall-order-list">
      {(order) => (
        <Order key={order.id} order={order} onReceive={tab === OrderTabStatus.tabProcessing ? () => confirmReceipt(order) : undefined} />
      )}
    </PagedListView>
  );
}

function Order({ order: { id, createTime = 0, productImg, productName, payScore = 0 }, onReceive }: { order: TaskOrderListBodyModel; onReceive?: () => void }) {
  return (
    <article className="mall-order">
      <header>
        订单编号：{id}
        <time>{TimeUtil.getNowTimeFormatAll(createTime)}</time>
      </header>
      <div>
        {WidgetImage.getImageRect(4, 84, firstPicture(productImg), 84)}
        <p>
          {productName}
          <strong>{payScore}积分</strong>
        </p>
      </div>
      <footer>
        <button type="button" onClick={() => void nav.push('/pageTaskOrderDetail', { '/paramPageTaskName1': id })}>
          {' 查看详情'}
        </button>
        {onReceive && (
          <button type="button" className="mall-order-receive" onClick={onReceive}>
            {' 确认收货'}
          </button>
        )}
      </footer>
    </article>
  );
}
