/*
 * Feeds one typed address to three image helpers, so every change redraws them all from the same
 * source. The helpers are called as functions and take size and address in different orders. Of
 * the three, only getImage is given an errorPic.
 */
import { useState } from 'react';
import { WidgetImage } from '../..';
import { Exhibit, GallerySection } from '../GallerySection';

export default function Pictures() {
  const [address, setAddress] = useState('/icon.svg');
  return (
    <GallerySection title="Pictures">
      {() => (
        <>
          <Exhibit name="address">
            <input aria-label="address" value={address} onChange={(event) => setAddress(event.target.value)} />
          </Exhibit>
          <Exhibit name="getImage">{WidgetImage.getImage(50, address, 100, { errorPic: 'images/common_close_black_icon.png' })}</Exhibit>
          <Exhibit name="getImageRect">{WidgetImage.getImageRect(8, 80, address, 80)}</Exhibit>
          <Exhibit name="getImageCircle">{WidgetImage.getImageCircle(address, 48)}</Exhibit>
        </>
      )}
    </GallerySection>
  );
}
