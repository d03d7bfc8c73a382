import { Camera, CameraResultType, CameraSource } from '@capacitor/camera';
import { pickFiles } from './filePicker';
import { isPhone } from './platform';

export type PictureSource = 'gallery' | 'camera';

interface Fit {
  width: number;
  height: number;
}

/** From 0 to 1, as the canvas counts. */
interface JpegOptions {
  quality: number;
  /** The picture's new size for its present one; never enlarge here. */
  resize: (size: Fit) => Fit;
  name: string;
}

/** One photo or picture, scaled down into the given bounds; nothing when the doctor cancels. Fails when nothing can be opened. */
export async function pickPicture(
  source: PictureSource,
  { quality, maxWidth, maxHeight }: { quality: number; maxWidth: number; maxHeight: number },
): Promise<File | undefined> {
  const picked = await (isPhone ? pickOnPhone(source) : pickInBrowser(source));
  if (!picked) return undefined;
  const resize = (size: Fit) => scaled(size, Math.min(1, maxWidth / size.width, maxHeight / size.height));
  return (await toJpeg(picked, { quality, resize, name: picked.name })) ?? picked;
}

async function pickInBrowser(source: PictureSource): Promise<File | undefined> {
  return (await pickFiles({ accept: 'image/*', ...(source === 'camera' && { capture: 'environment' }) }))[0];
}

/** A file field opens only shortly after a tap, and the phone's question for a permission may take longer to answer. */
async function pickOnPhone(source: PictureSource): Promise<File | undefined> {
  try {
    const { webPath = '' } = await Camera.getPhoto({
      source: source === 'camera' ? CameraSource.Camera : CameraSource.Photos,
      resultType: CameraResultType.Uri,
    });
    const picture = await (await fetch(webPath)).blob();
    return new File([picture], webPath.slice(webPath.lastIndexOf('/') + 1), { type: picture.type });
  } catch (error) {
    if (error instanceof Error && error.message === 'User cancelled photos app') return undefined;
    throw error;
  }
}

/** Scales down as long as the picture keeps covering the given size. Nothing when the file is no readable picture. */
export async function compressPicture(
  file: File,
  { quality, minWidth, minHeight, name }: { quality: number; minWidth: number; minHeight: number; name: string },
): Promise<File | undefined> {
  const resize = (size: Fit) => scaled(size, Math.min(1, Math.max(minWidth / size.width, minHeight / size.height)));
  return toJpeg(file, { quality, resize, name });
}

const scaled = ({ width, height }: Fit, factor: number): Fit => ({
  width: Math.max(1, Math.round(width * factor)),
  height: Math.max(1, Math.round(height * factor)),
});

/** Drawing turns the picture upright and leaves behind what the camera noted in it, such as the place. */
async function toJpeg(file: File, { quality, resize, name }: JpegOptions): Promise<File | undefined> {
  let bitmap: ImageBitmap;
  try {
    bitmap = await createImageBitmap(file, { imageOrientation: 'from-image' });
  } catch {
    return undefined;
  }
  const canvas = document.createElement('canvas');
  Object.assign(canvas, resize(bitmap));
  const context = canvas.getContext('2d');
  if (!context) return undefined;
  // JPEG knows no transparency: what was clear would turn black.
  context.fillStyle = '#ffffff';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.imageSmoothingQuality = 'high';
  context.drawImage(bitmap, 0, 0, canvas.width, canvas.height);
  bitmap.close();
  const blob = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, 'image/jpeg', quality));
  return blob ? new File([blob], name, { type: 'image/jpeg' }) : undefined;
}
