/** The text of the QR code in a part of a picture; pictures larger than needed are scaled down first. */
export async function decodeQrCode(
  source: CanvasImageSource,
  { x, y, width, height }: { x: number; y: number; width: number; height: number },
  longestSide: number,
): Promise<string | undefined> {
  const { default: jsQR } = await import('jsqr');
  const scale = Math.min(1, longestSide / Math.max(width, height));
  const canvas = document.createElement('canvas');
  canvas.width = Math.max(1, Math.round(width * scale));
  canvas.height = Math.max(1, Math.round(height * scale));
  const context = canvas.getContext('2d', { willReadFrequently: true })!;
  context.drawImage(source, x, y, width, height, 0, 0, canvas.width, canvas.height);
  const { data } = context.getImageData(0, 0, canvas.width, canvas.height);
  return jsQR(data, canvas.width, canvas.height)?.data || undefined;
}

/** Undefined as well for a file that is no readable picture. */
export async function decodeQrCodeIn(file: File): Promise<string | undefined> {
  const picture = await createImageBitmap(file).catch(() => undefined);
  if (!picture) return undefined;
  try {
    return await decodeQrCode(picture, { x: 0, y: 0, width: picture.width, height: picture.height }, 1472);
  } finally {
    picture.close();
  }
}
