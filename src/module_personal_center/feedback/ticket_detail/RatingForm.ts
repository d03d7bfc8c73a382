/*
 * Holds the doctor's rating of a ticket, a score and a comment, and sends it through sendOnce. To
 * find out whether a rating has already arrived, the ticket is read again and compared with it.
 */
import { personalApi } from '@/api_repository';
import { Form } from '@/base_business/forms/drafts/Form';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { TextEditingController } from '@/ui_kit';
import { FeedbackStatus, FeedbackTool } from '../FeedbackTool';
import { bestScore } from './Stars';

/** How well the doctor was helped. */
export class RatingForm extends Form<RatingForm> {
  /**
   * Begins at the full score, so sending without touching the stars gives 10.
   */
  score = bestScore;
  readonly comment = new TextEditingController();

  constructor(private readonly ticketId: number) {
    super();
    this.hold(['score', 'comment']);
  }

  /** True once the staff have it. */
  async send(): Promise<boolean> {
    const { score, comment, ticketId } = this;
    const sent = await sendOnce({
      name: `rating of ticket ${ticketId}`,
      content: { score, text: comment.text },
      send: () => personalApi.workOrderEvaluate(comment.text, score, ticketId),
      find: async (rating) => {
        // An absent ticket becomes an empty object and so matches nothing. The comment defaults to
        // an empty text, so a rating without words equals a ticket that has none; the score has no
        // default, so a missing one never matches.
        const { status = '', evaluateScore, evaluateContent = '' } = (await dataOf(personalApi.workOrderDetail(ticketId))) ?? {};
        const isThisRating = evaluateScore === rating.score && evaluateContent === rating.text;
        // Score and text must both agree and the ticket must count as rated. A rating has no id of
        // its own here, so the ticket's id is returned for it.
        return FeedbackTool.stringToStatus(status) === FeedbackStatus.commentDone && isThisRating ? [ticketId] : [];
      },
      finalText: '上次提交的评价已经送达，不能再修改',
    });
    return !!sent;
  }
}
