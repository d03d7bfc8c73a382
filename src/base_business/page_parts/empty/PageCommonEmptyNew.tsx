import { pictureOf } from '@/ui_kit/images/pictureOf';
import './empty.css';

interface Props {
  /** Such as `images/common_empty_icon.png`. */
  picture: string;
  text: string;
}

/** Stands in the place of a list without entries. */
export function PageCommonEmptyNew({ picture, text }: Props) {
  return (
    <div className="page-empty">
      <img src={pictureOf(picture)} alt="" draggable={false} />
      <p className="page-empty-text">{text}</p>
    </div>
  );
}
