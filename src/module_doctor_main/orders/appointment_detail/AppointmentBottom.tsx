/*
 * Offers the doctor the next step for an appointment. While it awaits a decision, the footer has
 * buttons to refuse or pass it, both handled by DoctorReviewController. Once it is passed and due,
 * a single button begins the service and leads into the chat. In other cases there is no footer.
 */
import { acceptOrder } from '@/base_business/care/orders/acceptOrder';
import type { LiveOrder } from '@/base_business/care/orders/LiveOrder';
import { nav, useRoute } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { CommonButton } from '@/ui_kit/buttons/CommonButton';
import { AppointmentStatus } from './AppointmentStatus';
import { DoctorReviewController } from './DoctorReviewController';

interface Props {
  status: AppointmentStatus;
  order: LiveOrder;
}

/** What the doctor can do about the appointment now, if anything. */
export function AppointmentBottom({ status, order }: Props) {
  const page = useRoute();
  if (status === AppointmentStatus.todo) {
    const review = new DoctorReviewController(order, page);
    return (
      <footer className="bottom-bar">
        {CommonButton.borderButton(() => review.askToReject(), '预约不通过', { color: 'var(--red)' })}
        {CommonButton.singleConfirmButton(() => review.askToPass(), { text: '预约通过' })}
      </footer>
    );
  }

  const { record } = order;
  // A missing start time counts as 0, so such an appointment is due at once.
  const isDue = TimeUtil.currentTimeMillis() >= (record.reserveStartTime ?? 0);
  if (status !== AppointmentStatus.success || !isDue) return null;
  const begin = async () => {
    // A false answer also covers a doctor who has left the page meanwhile, so no chat opens on top
    // of another page.
    if (!(await acceptOrder(record.id, page))) return;
    await nav.push('/page_chat', { orderItemEntity: record });
    // What it shows is out of date; whoever opened it loads the orders anew.
    page.close();
  };
  return <footer className="bottom-bar">{CommonButton.singleConfirmButton(() => void begin(), { text: '开始接诊' })}</footer>;
}
