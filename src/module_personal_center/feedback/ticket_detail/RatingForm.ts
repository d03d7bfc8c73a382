import { personalApi } from '@/api_repository';
import { Form } from '@/base_business/forms/drafts/Form';
import { moveOn } from '@/base_business/forms/sent_once/moveOn';
import { TextEditingController } from '@/ui_kit';
import { FeedbackStatus, FeedbackTool } from '../FeedbackTool';
import { bestScore } from './Stars';

/** How well the doctor was helped. */
export class RatingForm extends Form<RatingForm> {
  score = bestScore;
  readonly comment = new TextEditingController();

  constructor(private readonly ticketId: number) {
    super();
    this.hold(['score', 'comment']);
  }

  /** True once the staff have it. */
  send(): Promise<boolean> {
    const { score, comment, ticketId } = this;
    return moveOn(
      () => personalApi.workOrderEvaluate(comment.text, score, ticketId),
      async () => {
        const { data } = await personalApi.workOrderDetail(ticketId);
        return FeedbackTool.stringToStatus(data?.status ?? '') === FeedbackStatus.commentDone;
      },
    );
  }
}
