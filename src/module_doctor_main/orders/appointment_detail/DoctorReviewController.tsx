/*
 * Carries the doctor's decision about an appointment from the dialog to the hospital. Passing and
 * refusing differ only in their dialog and reason and meet in doctorReview, which sends the
 * decision, then closes the dialog and the page in that order.
 */
import { orderApi } from '@/api_repository';
import type { LiveOrder } from '@/base_business/care/orders/LiveOrder';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { nav, type Route } from '@/core/navigation';
import { CommonDialog } from '@/ui_kit/dialogs/CommonDialog';
import { AppointmentStatus, statusOf } from './AppointmentStatus';
import { RejectDialog } from './RejectDialog';

const passes = 1;
const rejects = 2;

/** Asks the doctor to confirm his decision about an appointment, and leaves its page once the hospital has it. */
export class DoctorReviewController {
  constructor(
    private readonly order: LiveOrder,
    private readonly page: Route,
  ) {}

  askToPass(): void {
    // The callback uses dialog before the assignment is complete, which works because it runs on a
    // tap, after openDialog has returned.
    const dialog = nav.openDialog(() => CommonDialog.confirmDialog(() => void this.doctorReview(dialog, null, passes), { title: '预约通过' }));
  }

  askToReject(): void {
    // The promise goes back to the dialog, which drops the drafted reason only when it gives true.
    const dialog = nav.openDialog(() => (
      <RejectDialog orderId={this.order.record.id ?? 0} onReject={(reason) => this.doctorReview(dialog, reason, rejects)} />
    ));
  }

  /** True once the hospital has it. */
  private async doctorReview(dialog: Route, reviewDesc: string | null, reviewType: number): Promise<boolean> {
    const { order } = this;
    const { id = 0 } = order.record;
    const sent = await sendOnce({
      name: `decision about appointment ${id}`,
      content: { reviewDesc, reviewType },
      send: () => orderApi.doctorReview(id, reviewDesc, reviewType),
      find: async (decision) => {
        // Without data the state is 0, which statusOf reads as cancelled, so neither decision
        // counts as done.
        const { state = 0, endReasonDesc } = (await dataOf(orderApi.getOne(id))) ?? {};
        const status = statusOf(state);
        // A pass is recognised by state 2. A refusal needs state 10 and the same reason, so one
        // with other words isn't taken for this one.
        const isDone = decision.reviewType === passes ? status === AppointmentStatus.success : status === AppointmentStatus.reject && endReasonDesc === decision.reviewDesc;
        return isDone ? [id] : [];
      },
      finalText: '预约已按上次提交的内容处理，不能再修改',
    });
    // The order may have been decided or cancelled elsewhere; its state is read again below, after
    // this check.
    if (!sent) await order.onlyCheckOrderStatus();
    // There may be nothing left to decide.
    if (sent || statusOf(order.record.state) !== AppointmentStatus.todo) dialog.close();
    // Without a successful send the page stays open, even where the dialog has closed, and can
    // show the order's present state.
    if (sent) this.page.close();
    return !!sent;
  }
}
