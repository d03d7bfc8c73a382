import { overlay } from '@/core/overlay';
import { WidgetImage } from './WidgetImage';
import './tiles.css';

/** The red mark in the corner of a picture; its parent is positioned. */
export function DeleteMark({ label, onDelete }: { label: string; onDelete: () => void }) {
  const remove = () => {
    // The next picture moves under the finger.
    overlay.settle();
    onDelete();
  };
  return (
    <button type="button" className="delete-mark" aria-label={label} onClick={remove}>
      {WidgetImage.asset('images/common_red_dot_delete.png')}
    </button>
  );
}
