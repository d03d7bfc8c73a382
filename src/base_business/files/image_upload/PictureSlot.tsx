import { AddTile } from '@/ui_kit/pictures/AddTile';
import { DeleteMark } from '@/ui_kit/pictures/DeleteMark';
import { NetworkPicture } from '@/ui_kit/pictures/NetworkPicture';
import './PictureSlot.css';

interface Props {
  /** The picture's address; an empty text offers to pick one. */
  address: string;
  label: string;
  /** Shown above the label while there is no picture. */
  placeholder: string;
  editable: boolean;
  /** "contain" shows papers whole. */
  fit?: 'cover' | 'contain';
  onPick: () => void;
  onDelete: () => void;
}

/** The place for one picture of a form. */
export function PictureSlot({ address, label, placeholder, editable, fit = 'cover', onPick, onDelete }: Props) {
  if (!address) return <AddTile icon={placeholder} caption={label} onTap={onPick} />;
  return (
    <div className="picture-slot">
      <div role="img" aria-label={label}>
        <NetworkPicture address={address} style={{ width: '100%', height: '100%', borderRadius: 'var(--corner-small)', objectFit: fit }} />
      </div>
      {editable && <DeleteMark label={`删除${label}`} onDelete={onDelete} />}
    </div>
  );
}
