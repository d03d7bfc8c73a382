/*
 * Shows the doctor's next step for a ticket, chosen by its status: rating it, or first saying
 * whether the problem is solved. A yes is sent and leads to the rating sheet; a no is confirmed in
 * a dialog, sent, and leads to a further submission. When the sheet or the submission closes with
 * true, the ticket page closes too.
 */
import { personalApi } from '@/api_repository';
import type { TraceBean } from '@/api_repository/models';
import { moveOn } from '@/base_business/forms/sent_once/moveOn';
import { nav, useRoute } from '@/core/navigation';
import { CommonButton, CommonDialog } from '@/ui_kit';
import { FeedbackStatus } from '../FeedbackTool';
import { PageFeedbackSubmit } from '../submission/PageFeedbackSubmit';
import { RatingSheet } from './RatingSheet';

interface Props {
  id: number;
  status: FeedbackStatus;
  /** What a further submission follows up. */
  exchange?: TraceBean;
}

/** Asks the doctor whether he was helped, and how well. */
export function FeedbackBottom({ id, status, exchange }: Props) {
  // Taken while rendering, so it is this ticket's page that gets closed later, not the sheet or
  // page opened on top of it.
  const page = useRoute();

  const rate = async () => {
    const sheet = nav.openDialog<boolean>(() => <RatingSheet id={id} />);
    if (await sheet.result) page.close();
  };
  // Sends 1 for solved or 0 for unsolved. The second function reads the ticket again and tells
  // whether it already holds this same answer.
  const confirm = (resolved: number) =>
    moveOn(
      () => personalApi.workOrderConfirmReply(resolved, id),
      async () => (await personalApi.workOrderDetail(id)).data?.resolved === resolved,
    );
  const confirmSolved = async () => {
    if (await confirm(1)) void rate();
  };
  const followUp = async () => {
    // The submission page opens only after the no has gone through; otherwise the doctor stays on
    // the ticket.
    if (!(await confirm(0))) return;
    const submission = nav.openPage<boolean>(() => <PageFeedbackSubmit ticketId={id} exchange={exchange} />);
    if (await submission.result) page.close();
  };
  const askForFollowUp = () => {
    // May refer to the dialog declared below it, because it runs on a tap, when that constant has
    // its value. The dialog is closed first so that it doesn't lie over the submission page.
    const goOn = () => {
      dialog.close();
      void followUp();
    };
    const dialog = nav.openDialog(() => CommonDialog.confirmDialog(goOn, { tip: '您确认问题没有解决吗？' }));
  };

  if (status === FeedbackStatus.toComment) return CommonButton.singleConfirmButton(() => void rate(), { text: '去评价' });
  if (status !== FeedbackStatus.done) return null;
  return (
    <section className="detail-card ticket-confirm">
      <h2>确认问题是否解决</h2>
      <div>
        <button type="button" onClick={askForFollowUp}>
          否
        </button>
        <button type="button" onClick={() => void confirmSolved()}>
          是
        </button>
      </div>
    </section>
  );
}
