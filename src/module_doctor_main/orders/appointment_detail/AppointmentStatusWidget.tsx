/*
 * Shows how an appointment stands, as a card with an icon, a title, an explanation and the time of
 * the last update. The status picks a look from one table, and the look then words its explanation
 * from the order itself.
 */
import type { OrderItemEntity } from '@/api_repository/models';
import { StatusCard, type StatusLook } from '@/base_business/page_parts/detail_pages/StatusCard';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { AppointmentStatus } from './AppointmentStatus';

interface Props {
  status: AppointmentStatus;
  order: OrderItemEntity;
}

interface Look extends StatusLook {
  /**
   * A function, because the texts for cancelled and refused appointments depend on the order's end
   * reason.
   */
  explain: (order: OrderItemEntity) => string;
}

const passed = 'images/page_medicine_suggest_result_pass_icon.png';
/**
 * An empty description gets the fallback too, which ?? would let through.
 */
const reasonOf = ({ endReasonDesc }: OrderItemEntity) => endReasonDesc || '预约已驳回';
const cancellations: Record<number, string> = { 1: '用户主动取消', 3: '预约超时未处理', 5: '医生接诊后退款', 10: '订单超时未接诊' };

/**
 * The Record type demands a look for each status, so a new enum member without one fails to
 * compile.
 */
const looks: Record<AppointmentStatus, Look> = {
  [AppointmentStatus.todo]: {
    icon: 'images/page_medicine_suggest_result_passing_icon.png',
    title: '待确认',
    color: 'var(--orange)',
    explain: () => '请您尽快完成预约确认',
  },
  [AppointmentStatus.success]: { icon: passed, title: '预约成功', color: 'var(--green)', explain: () => '预约成功' },
  [AppointmentStatus.doing]: {
    icon: 'images/common_status_doing.png',
    title: '服务中...',
    color: 'var(--orange)',
    explain: () => '医生已接诊，服务正在进行中...',
  },
  [AppointmentStatus.done]: { icon: passed, title: '已完成', color: 'var(--green)', explain: () => '医生已完成预约问诊服务' },
  [AppointmentStatus.cancel]: {
    icon: 'images/common_status_cancel.png',
    title: '预约取消',
    color: 'var(--text-faint)',
    // End reason type 3 gives '预约超时未处理'. Type 2 is not in the table, so the order's own
    // description is shown, or the fallback if that is empty.
    explain: (order) => cancellations[order.endReasonType ?? 0] ?? reasonOf(order),
  },
  [AppointmentStatus.reject]: {
    icon: 'images/page_medicine_suggest_result_no_pass_icon.png',
    title: '预约驳回',
    color: 'var(--red)',
    explain: (order) => `驳回原因:${reasonOf(order)}`,
  },
};

export function AppointmentStatusWidget({ status, order }: Props) {
  const look = looks[status];
  return <StatusCard look={look} hint={look.explain(order)} time={TimeUtil.getNowTimeFormat1({ milliseconds: order.updateTime })} />;
}
