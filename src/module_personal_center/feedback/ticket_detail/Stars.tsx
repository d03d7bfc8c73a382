import { WidgetImage } from '@/ui_kit';

const stars = [1, 2, 3, 4, 5];
export const bestScore = 10;

interface Props {
  /** Half a star is worth 1. */
  score: number;
  /** Without it the stars can't be changed. */
  onRated?: (score: number) => void;
}

/** A score out of ten. */
export function Stars({ score, onRated }: Props) {
  return (
    <span className="stars" role={onRated ? 'radiogroup' : 'img'} aria-label={`${score}分`}>
      {stars.map((star) => (
        <span key={star}>
          {WidgetImage.asset(pictureFor(score - 2 * (star - 1)), { width: 24, height: 24 })}
          {onRated &&
            [2 * star - 1, 2 * star].map((worth) => (
              <button key={worth} type="button" role="radio" aria-checked={worth === score} aria-label={`${worth}分`} onClick={() => onRated(worth)} />
            ))}
        </span>
      ))}
    </span>
  );
}

/** By what is left of the score for this star. */
function pictureFor(rest: number): string {
  if (rest >= 2) return 'images/comment_star_full.png';
  return rest >= 1 ? 'images/comment_star_half.png' : 'images/comment_star_empty.png';
}
