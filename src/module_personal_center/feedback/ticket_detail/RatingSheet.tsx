/*
 * Asks for a rating in a sheet from the bottom of the screen. The stars and the comment field work
 * on a RatingForm from useDraft, and the button sends it.
 */
import { observer } from 'mobx-react-lite';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { BottomSheet, CommonButton, TextArea } from '@/ui_kit';
import { RatingForm } from './RatingForm';
import { Stars } from './Stars';

/** Closes with true when the rating has been sent. */
export const RatingSheet = observer(function RatingSheet({ id }: { id: number }) {
  // Named by ticket, so a half-written rating belongs to its own ticket.
  const { form, finish } = useDraft({ of: `rating of ticket ${id}`, create: () => new RatingForm(id), isKeptSilently: true });
  const submit = async () => {
    // When the rating isn't sent the sheet stays open; FeedbackBottom closes the ticket page only
    // on this true.
    if (await form.send()) finish(true);
  };
  return (
    <BottomSheet title="请评价">
      <div className="rating-sheet">
        <div className="ticket-score">
          综合评分
          <Stars score={form.score} onRated={(score) => form.set({ score })} />
          {form.score}分
        </div>
        <TextArea controller={form.comment} hint="您的反馈能让我们改进不足，做的更好。" lines={5} maxLength={50} />
        {CommonButton.singleConfirmButton(() => void submit(), { text: '提交' })}
      </div>
    </BottomSheet>
  );
});
