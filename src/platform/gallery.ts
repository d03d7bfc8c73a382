import { Media } from '@capacitor-community/media';
import { isAndroid, isPhone } from './platform';

const album = 'Nuvarel';

/** Puts a picture, given as a data address, among the phone's photos; a browser downloads it. Fails when it couldn't be saved. */
export async function saveToGallery(picture: string, fileName: string): Promise<void> {
  if (!isPhone) {
    Object.assign(document.createElement('a'), { href: picture, download: `${fileName}.png` }).click();
    return;
  }
  const albumIdentifier = isAndroid ? `${(await Media.getAlbumsPath()).path}/${album}` : undefined;
  await Media.savePhoto({ path: picture, fileName, albumIdentifier });
}
