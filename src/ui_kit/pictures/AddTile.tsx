import { WidgetImage } from './WidgetImage';
import './tiles.css';

interface Props {
  icon?: string;
  /** Under the icon. */
  caption?: string;
  /** What a screen reader calls a tile without a caption. */
  label?: string;
  enabled?: boolean;
  onTap: () => void;
}

/** The empty place of a picture, which fills its box: a tap adds one. */
export function AddTile({ icon = 'images/page_certify_camera.png', caption, label = caption, enabled = true, onTap }: Props) {
  return (
    <button type="button" className="add-tile" aria-label={label} disabled={!enabled} onClick={onTap}>
      {WidgetImage.asset(icon)}
      {caption}
    </button>
  );
}
