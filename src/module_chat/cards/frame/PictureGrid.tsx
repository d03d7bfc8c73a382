/*
 * Lays out pictures as a grid of buttons; each tap hands the viewer the whole list with the index
 * of the tapped picture.
 */
import { NvrImageViewer } from '@/ui_kit';
import { NetworkPicture } from '@/ui_kit/pictures/NetworkPicture';
import './frame.css';

/** The patient's pictures; a tap shows them over the whole screen. */
export function PictureGrid({ addresses }: { addresses: string[] }) {
  // Without pictures there is no grid element at all.
  if (!addresses.length) return null;
  return (
    <div className="picture-grid">
      {addresses.map((address, index) => (
        <button key={index} type="button" aria-label={`图片${index + 1}`} onClick={() => NvrImageViewer.showImages(addresses, index)}>
          <NetworkPicture address={address} style={{ width: '100%', height: '100%', objectFit: 'cover' }} />
        </button>
      ))}
    </div>
  );
}
