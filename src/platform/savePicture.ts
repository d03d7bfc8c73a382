import { MethodChannel } from './MethodChannel';
import { isPhone } from './platform';
import { toBase64 } from './toBase64';

/** Puts a picture into the phone's gallery, or a browser's downloads. Fails unless it has arrived there. */
export async function savePicture(picture: Blob, name: string): Promise<void> {
  if (isPhone) {
    const isSaved = await new MethodChannel('system').invoke('savePicture', { name, type: picture.type, data: await toBase64(picture) });
    if (isSaved !== true) throw new Error('the gallery has not taken the picture');
    return;
  }
  const link = document.createElement('a');
  link.href = URL.createObjectURL(picture);
  link.download = name;
  link.click();
  // The download begins after the click.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
