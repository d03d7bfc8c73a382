import type { ReactNode } from 'react';
import { choosePicture } from '../pictures/choosePicture';
import { ToastUtil } from '../toast/ToastUtil';
import type { QuillController } from './QuillController';

const mostPictures = 5;

interface QuillTextButtonProps {
  children: ReactNode;
  controller: QuillController;
  /** Stores the picked picture and gives its address; nothing when that failed. */
  onImagePickCallback: (picture: File) => Promise<string | undefined>;
}

/** Puts a picture from the phone into the editor's document, where the doctor was when he tapped. */
export function QuillTextButton({ children, controller, onImagePickCallback }: QuillTextButtonProps) {
  const insertPicture = async () => {
    if (controller.embedCount >= mostPictures) {
      ToastUtil.show('最多选择5张图片');
      return;
    }
    const { selection } = controller;
    const picture = await choosePicture('gallery', { quality: 0.8, maxWidth: 1080, maxHeight: 1920 });
    const address = picture && (await onImagePickCallback(picture));
    if (address) controller.replaceWithImage(selection, address);
  };
  return (
    <button type="button" onClick={insertPicture}>
      {children}
    </button>
  );
}
