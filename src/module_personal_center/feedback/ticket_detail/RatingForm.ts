import { action, makeObservable, observable } from 'mobx';
import { personalApi } from '@/api_repository';
import { moveOn } from '@/base_business/forms/sent_once/moveOn';
import type { JsonObject } from '@/core/records';
import { TextEditingController } from '@/ui_kit';
import { FeedbackStatus, FeedbackTool } from '../FeedbackTool';
import { bestScore } from './Stars';

/** How well the doctor was helped. */
export class RatingForm {
  score = bestScore;
  readonly comment = new TextEditingController();

  constructor(private readonly ticketId: number) {
    makeObservable(this, { score: observable, setScore: action });
  }

  get content() {
    return { score: this.score, comment: this.comment.text };
  }

  fill({ score, comment }: JsonObject): void {
    this.setScore(score as number);
    this.comment.setText(comment as string);
  }

  setScore = (score: number): void => {
    this.score = score;
  };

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
