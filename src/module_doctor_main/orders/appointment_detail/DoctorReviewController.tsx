import { orderApi } from '@/api_repository';
import type { LiveOrder } from '@/base_business/care/orders/LiveOrder';
import { moveOn } from '@/base_business/forms/sent_once/moveOn';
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
    const dialog = nav.openDialog(() => CommonDialog.confirmDialog(() => void this.doctorReview(dialog, null, passes), { title: '预约通过' }));
  }

  askToReject(): void {
    const dialog = nav.openDialog(() => (
      <RejectDialog orderId={this.order.record.id ?? 0} onReject={(reason) => this.doctorReview(dialog, reason, rejects)} />
    ));
  }

  /** True once the hospital has it. */
  private async doctorReview(dialog: Route, reviewDesc: string | null, reviewType: number): Promise<boolean> {
    const { order } = this;
    const status = () => statusOf(order.record.state);
    const isDone = await moveOn(
      () => orderApi.doctorReview(order.record.id ?? 0, reviewDesc, reviewType),
      async () => (await order.onlyCheckOrderStatus()) && status() === (reviewType === passes ? AppointmentStatus.success : AppointmentStatus.reject),
    );
    // There may be nothing left to decide.
    if (isDone || status() !== AppointmentStatus.todo) dialog.close();
    if (isDone) this.page.close();
    return isDone;
  }
}
