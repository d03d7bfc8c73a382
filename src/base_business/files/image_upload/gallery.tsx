/*
 * Puts the two picture widgets on show with working state in the place of a form. Neither widget
 * keeps addresses itself: a pick runs through addPicture, the uploaded address comes back into the
 * state here, and the widgets draw it from their props.
 */
import { useState } from 'react';
import { Exhibit, GallerySection } from '@/ui_kit/gallery/GallerySection';
import { addPicture } from './addPicture';
import { PictureSlot } from './PictureSlot';
import { UploadedPictures } from './UploadedPictures';

export default function Pictures() {
  // One picture from the start makes the button that views it and its delete mark visible without
  // an upload.
  const [pictures, setPictures] = useState(['/icon.svg']);
  // While this is empty PictureSlot offers its add tile.
  const [portrait, setPortrait] = useState('');
  return (
    <GallerySection title="Uploaded pictures">
      {() => (
        <>
          <Exhibit name="UploadedPictures">
            <UploadedPictures
              pictures={pictures}
              most={9}
              onAdd={(address) => setPictures((present) => [...present, address])}
              onDelete={(address) => setPictures((present) => present.filter((other) => other !== address))}
            />
          </Exhibit>
          <Exhibit name="PictureSlot">
            <div style={{ width: 100, height: 100 }}>
              <PictureSlot
                address={portrait}
                label="上传头像"
                placeholder="images/page_certify_camera.png"
                editable
                onPick={() => addPicture(setPortrait, { use: 'avatar' })}
                onDelete={() => setPortrait('')}
              />
            </div>
          </Exhibit>
        </>
      )}
    </GallerySection>
  );
}
