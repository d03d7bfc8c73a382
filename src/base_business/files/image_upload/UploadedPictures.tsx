import { AddTile } from '@/ui_kit/pictures/AddTile';
import { DeleteMark } from '@/ui_kit/pictures/DeleteMark';
import { NetworkPicture } from '@/ui_kit/pictures/NetworkPicture';
import { NvrImageViewer } from '@/ui_kit/pictures/NvrImageViewer';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';
import { addPicture } from './addPicture';
import type { PictureUse } from './pictureUses';
import './UploadedPictures.css';

interface Props {
  /** The addresses, which the form holds. */
  pictures: string[];
  /** How many there may be. */
  most: number;
  /** An upload may end after another one: add the address to the pictures of that moment. */
  onAdd: (address: string) => void;
  onDelete: (address: string) => void;
  /** False: the pictures can only be looked at. */
  editable?: boolean;
  columns?: number;
  /** What the pictures show; a screen reader says it. */
  label?: string;
  /** In the add tile. */
  icon?: string;
  caption?: string;
  use?: PictureUse;
}

/** The pictures of a form: a tile that adds one, then those there are. A tap shows them over the whole screen. */
export function UploadedPictures(props: Props) {
  const { pictures, most, onAdd, onDelete, editable = true, columns = 4, label = '图片', icon, caption, use } = props;
  const add = () => {
    if (pictures.length >= most) ToastUtil.nativeShow(`最多上传${most}张图片`);
    else addPicture(onAdd, { use });
  };
  return (
    <div className="uploaded-pictures" style={{ gridTemplateColumns: `repeat(${columns}, 1fr)` }}>
      <AddTile icon={icon} caption={caption} label={`上传${label}`} enabled={editable} onTap={add} />
      {pictures.map((address, index) => (
        <div key={`${address} ${index}`}>
          <button
            type="button"
            className="uploaded-picture"
            aria-label={`查看${label}${index + 1}`}
            onClick={() => NvrImageViewer.showImages(pictures, index)}
          >
            <NetworkPicture address={address} style={{ width: '100%', height: '100%', borderRadius: 'var(--corner-small)', objectFit: 'contain' }} />
          </button>
          {editable && <DeleteMark label={`删除${label}${index + 1}`} onDelete={() => onDelete(address)} />}
        </div>
      ))}
    </div>
  );
}
