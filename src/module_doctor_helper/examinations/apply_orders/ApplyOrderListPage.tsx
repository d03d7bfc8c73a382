/*
 * Lists the drug orders and leads from each one to its detail page. The page makes the list once
 * through useRecordList, PagedListView draws it and gets restart as its way to refresh, and the
 * render function turns each order into the texts and flags that the card takes.
 */
import { examinationApi } from '@/api_repository';
import type { ApplyOrderModel } from '@/api_repository/models';
import { DrugOrderCard } from '@/base_business/care/order_lists/DrugOrderCard';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { WholeList } from '@/core/list';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { CommonButton, NvrAppBar } from '@/ui_kit';
import { applyOrderStatus } from './applyOrderStatus';

/** What patients want to buy at pharmacies of the drugs that were prescribed for them. */
export function ApplyOrderListPage() {
  // The loader takes no page number, so one request stands for the whole list. The second function
  // gives the id by which a record is known.
  const orders = useRecordList(() => new WholeList<ApplyOrderModel>(() => examinationApi.applyOrderList(), ({ id }) => id));
  return (
    <div className="page">
      {NvrAppBar.titleAppbar('申请订单')}
      <PagedListView list={orders} refresh={orders.restart}>
        {(order) => {
          // The detail page uses the same function, so both pages agree: COMMIT gives 已提交 in blue,
          // any other value 已完成 in green. The card takes only title and colour, so the icon is
          // left out.
          const { title, color } = applyOrderStatus(order.status);
          return (
            <DrugOrderCard
              key={order.id}
              patientName={order.patientName}
              isMale={order.patientSex === 'MALE'}
              patientAge={order.patientAge}
              status={[title, color]}
              drugs={order.orderInfoRespList.map(({ drugName, spec, drugAmount }) => ({ name: drugName, note: `包装规格：${spec}`, amount: drugAmount }))}
              time={TimeUtil.getNowTimeFormatAll(order.createdTime)}
              action={CommonButton.borderButton(() => void nav.push('ApplyOrderDetailPage', order.id), '查看详情', { height: 28, fontSize: 12 })}
            />
          );
        }}
      </PagedListView>
    </div>
  );
}
