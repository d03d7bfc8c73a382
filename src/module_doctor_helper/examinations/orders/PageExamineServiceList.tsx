/*
 * Lists the ordered examinations, with a filter by patient above them. One controller serves both
 * PatientFilter and PagedListView, so the filter works on the very list that is drawn. A tap on a
 * card opens the order, while the link on it leads to the report or to the upload page.
 */
import type { OrderItemEntity } from '@/api_repository/models';
import { OrderCard } from '@/base_business/care/order_lists/OrderCard';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { PatientFilter } from '@/base_business/care/patients/PatientFilter';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { NvrAppBar } from '@/ui_kit';
import { ExamineServiceController } from './ExamineServiceController';
import './orders.css';

/** The examinations that patients have ordered of this doctor. */
export function PageExamineServiceList() {
  const orders = useRecordList(() => new ExamineServiceController());
  const upload = async (order: OrderItemEntity) => {
    // Awaited before the refresh: asked for any earlier, the list could still come back without
    // the report that is just being uploaded.
    await nav.push('PageExamineServiceUpload', order.id ?? 0);
    void orders.refresh();
  };
  // The card gets a copy of the order with its gaps filled: a missing sex counts as 1, any value
  // other than 1 becomes 2, and a missing age becomes 0. The loaded record stays unchanged, and
  // the link and the upload work with that one.
  return (
    <div className="page examination-page">
      {NvrAppBar.titleAppbar('检测服务')}
      <PatientFilter list={orders} />
      <PagedListView list={orders}>
        {(order) => (
          <OrderCard
            key={order.id}
            order={{ ...order, patientSex: (order.patientSex ?? 1) === 1 ? 1 : 2, patientAge: order.patientAge ?? 0 }}
            lines={[`产品名称：${order.doctorProductName ?? ''}`, `申请单号：${order.orderNo ?? ''}`]}
            hasFullName
            time={TimeUtil.getNowTimeFormatAll(order.createTime)}
            action={<ReportLink order={order} onUpload={() => void upload(order)} />}
            onTap={() => void nav.push('/pageExamineOrderDetail', order.id ?? 0)}
          />
        )}
      </PagedListView>
    </div>
  );
}

/**
 * Leaves the upload to onUpload, because the refresh that must follow it belongs to the page that
 * owns the list.
 */
function ReportLink({ order: { isUploadReport, reportId = 0 }, onUpload }: { order: OrderItemEntity; onUpload: () => void }) {
  const isUploaded = isUploadReport === 1;
  const open = isUploadReport ? () => void nav.push('/pageExamineServiceDetail', reportId) : onUpload;
  return (
    <button type="button" className="report-link" data-uploaded={isUploaded} onClick={open}>
      {isUploaded ? '已上传检测报告' : '上传检测报告'}
    </button>
  );
}
