import { orderApi } from '@/api_repository';
import { ask } from '@/core/ask';
import { nav, type Route } from '@/core/navigation';
import { CommonDialog } from '@/ui_kit/dialogs/CommonDialog';
import { RejectDialog } from './RejectDialog';

const passes = 1;
const rejects = 2;

/** Asks the doctor to confirm his decision about an appointment, and leaves its page once the hospital has it. */
export class DoctorReviewController {
  constructor(
    private readonly orderId: number,
    private readonly page: Route,
  ) {}

  askToPass(): void {
    const dialog = nav.openDialog(() => CommonDialog.confirmDialog(() => void this.doctorReview(dialog, null, passes), { title: '预约通过' }));
  }

  askToReject(): void {
    const dialog = nav.openDialog(() => <RejectDialog orderId={this.orderId} onReject={(reason) => void this.doctorReview(dialog, reason, rejects)} />);
  }

  private async doctorReview(dialog: Route, reviewDesc: string | null, reviewType: number): Promise<void> {
    const answer = await ask(() => orderApi.doctorReview(this.orderId, reviewDesc, reviewType), { loading: true });
    if (!answer) return;
    dialog.close();
    this.page.close();
  }
}
