/*
 * Draws a score as stars, each worth two points.
 */
import { S } from '@/core/screen';
import { WidgetImage } from '@/ui_kit';

/**
 * For a score of 7, places 1 to 3 are full, place 4 is half (2 * 4 - 1) and place 5 empty.
 */
const starOf = (score: number, place: number) => {
  if (score >= 2 * place) return 'full';
  return score === 2 * place - 1 ? 'half' : 'empty';
};

/** Five stars for a score of up to 10. */
export function CommentStar({ score }: { score: number }) {
  return (
    <span className="comment-stars">
      {[1, 2, 3, 4, 5].map((place) => (
        <span key={place}>{WidgetImage.asset(`images/comment_star_${starOf(score, place)}.png`, { width: S(12), height: S(12) })}</span>
      ))}
    </span>
  );
}
