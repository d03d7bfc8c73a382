import { NetworkPicture } from './NetworkPicture';
import { NvrImageViewer } from './NvrImageViewer';
import './PictureGrid.css';

/** Downloaded pictures, three in a row; a tap shows them over the whole screen. */
export function PictureGrid({ addresses, label = '图片' }: { addresses: string[]; label?: string }) {
  if (!addresses.length) return null;
  return (
    <div className="picture-grid">
      {addresses.map((address, index) => (
        <button key={index} type="button" aria-label={`${label}${index + 1}`} onClick={() => NvrImageViewer.showImages(addresses, index)}>
          <NetworkPicture address={address} style={{ width: '100%', height: '100%', objectFit: 'cover' }} />
        </button>
      ))}
    </div>
  );
}
