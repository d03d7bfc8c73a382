import { Image } from 'lucide-static';
import { logger } from '@/core/log/logger';
import { type Drawings, icon, palette } from './draw';
import { firstPictures } from './firstPictures';

const drawings: Drawings = { ...firstPictures };
/** Finished pictures: files, and drawings that have been shown before. */
const addresses = new Map<string, string>();

export function addPictures(more: Drawings, files: Record<string, string>): void {
  Object.assign(drawings, more);
  for (const [name, address] of Object.entries(files)) addresses.set(name, address);
}

const neutral = icon(Image, palette.silver);

/** Brackets and quotes too, so that the address also stands in an unquoted CSS `url()`. */
const dataAddress = (svgText: string) =>
  `data:image/svg+xml,${encodeURIComponent(svgText).replace(/[()']/g, (sign) => `%${sign.charCodeAt(0).toString(16)}`)}`;

export const hasPicture = (name: string): boolean => addresses.has(name) || name in drawings;

/** The address of an app picture, such as `images/common_to_right.png`, for an `img` or a CSS `url()`. */
export function pictureOf(name: string): string {
  const address = addresses.get(name);
  if (address !== undefined) return address;
  if (!hasPicture(name)) logger.warning(`No picture is drawn for ${name}`);
  const fresh = dataAddress((drawings[name] ?? neutral)());
  addresses.set(name, fresh);
  return fresh;
}
