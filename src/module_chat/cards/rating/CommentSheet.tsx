/*
 * Shows a rating in a dialog: score as stars and number, the chosen tags, and the patient's words
 * if there are any. It must be opened through nav, as the close button closes its route.
 */
import type { QueryEvaluateDataModel } from '@/api_repository/models';
import { useRoute } from '@/core/navigation';
import { WidgetImage } from '@/ui_kit';
import { CommentStar } from './CommentStar';
import './CommentSheet.css';

/** How the patient rated the service. */
export function CommentSheet({ comment = {} }: { comment?: Partial<QueryEvaluateDataModel> }) {
  const route = useRoute();
  // Without a score the stars get 0 and the number is left out. Tags show when checked is 1.
  const { score, content, tagItems = [] } = comment;
  return (
    <section className="comment-sheet" role="dialog" aria-label="综合评价">
      <header>
        <h2>综合评价</h2>
        <button type="button" aria-label="关闭" onClick={() => route.close()}>
          {WidgetImage.asset('images/page_password_setting_dismiss.png')}
        </button>
      </header>
      <p className="comment-score">
        <span>医生评价</span>
        <CommentStar score={score ?? 0} />
        {score === undefined ? '' : Math.trunc(score)}分
      </p>
      <ul>
        {tagItems.map(({ tag, checked }, index) => checked === 1 && <li key={index}>{tag}</li>)}
      </ul>
      {content && <p className="comment-words">{content}</p>}
    </section>
  );
}
