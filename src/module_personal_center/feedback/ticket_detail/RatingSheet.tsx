import { useState } from 'react';
import { personalApi } from '@/api_repository';
import { ask } from '@/core/ask';
import { useRoute } from '@/core/navigation';
import { BottomSheet, CommonButton, TextArea, type TextEditingController } from '@/ui_kit';
import { FeedbackStatus, FeedbackTool } from '../FeedbackTool';
import { bestScore, Stars } from './Stars';

interface Props {
  id: number;
  /** Kept by the page, so that it is still there when the sheet is opened again. */
  comment: TextEditingController;
}

/** Closes with true when the rating has been sent. */
export function RatingSheet({ id, comment }: Props) {
  const route = useRoute<boolean>();
  const [score, setScore] = useState(bestScore);
  const [hasTried, setHasTried] = useState(false);
  const evaluate = async () => {
    // The staff may have it, and only their answer got lost.
    if (hasTried && (await isRated(id))) return { code: 0 };
    setHasTried(true);
    return personalApi.workOrderEvaluate(comment.text, score, id);
  };
  const submit = async () => {
    if (await ask(evaluate, { loading: true })) route.close(true);
  };
  return (
    <BottomSheet title="请评价">
      <div className="rating-sheet">
        <div className="ticket-score">
          综合评分
          <Stars score={score} onRated={setScore} />
          {score}分
        </div>
        <TextArea controller={comment} hint="您的反馈能让我们改进不足，做的更好。" lines={5} maxLength={50} />
        {CommonButton.singleConfirmButton(() => void submit(), { text: '提交' })}
      </div>
    </BottomSheet>
  );
}

async function isRated(id: number): Promise<boolean> {
  const { data } = await personalApi.workOrderDetail(id);
  return FeedbackTool.stringToStatus(data?.status ?? '') === FeedbackStatus.commentDone;
}
