/*
 * Shows pictures in a swipeable viewer that lives as long as its route: the route's `isOpen`
 * decides whether it is visible, and closing the viewer closes the route. Each address is drawn by
 * `NetworkPicture`, with an app picture in place of one that fails.
 */
import { ImageViewer } from 'antd-mobile';
import { observer } from 'mobx-react-lite';
import { useRoute } from '@/core/navigation';
import { NetworkPicture } from './NetworkPicture';
import './PictureGallery.css';

/** Lies over the whole window, also where the app itself is only a column of it. */
export const PictureGallery = observer(function PictureGallery({ addresses, index }: { addresses: string[]; index: number }) {
  const route = useRoute();
  return (
    <ImageViewer.Multi
      visible={route.isOpen}
      images={addresses}
      defaultIndex={index}
      onClose={() => route.close()}
      getContainer={document.body}
      classNames={{ mask: 'picture-gallery' }}
      imageRender={(address, { ref }) => (
        <div ref={ref} className="picture-gallery-picture">
          <NetworkPicture address={address} errorPic="images/common_empty_icon.png" />
        </div>
      )}
    />
  );
});
