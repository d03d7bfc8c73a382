import { Media } from '@capacitor-community/media';
import { isAndroid, isPhone } from './platform';
import { toBase64 } from './toBase64';

const album = 'Nuvarel';

/** Puts a picture among the phone's photos; a browser downloads it. Fails when it couldn't be saved. */
export async function saveToGallery(picture: Blob, fileName: string): Promise<void> {
  if (!isPhone) {
    const link = Object.assign(document.createElement('a'), { href: URL.createObjectURL(picture), download: fileName });
    link.click();
    // The download begins after the click.
    setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
    return;
  }
  const path = `data:${picture.type};base64,${await toBase64(picture)}`;
  await Media.savePhoto({ path, fileName, albumIdentifier: isAndroid ? await openAlbum() : undefined });
}

/** Android takes a photo only into an album that is there. */
async function openAlbum(): Promise<string> {
  // Refused from the second time on; when it is really missing, saving fails.
  await Media.createAlbum({ name: album }).catch(() => undefined);
  return `${(await Media.getAlbumsPath()).path}/${album}`;
}
