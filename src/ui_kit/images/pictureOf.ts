import { Image } from 'lucide-static';
import { logger } from '@/core/log/logger';
import { chat } from './chat';
import { controls } from './controls';
import { type Drawings, icon, palette } from './draw';
import { services } from './services';
import { signs } from './signs';

const drawings: Drawings = { ...controls, ...signs, ...services, ...chat };

/** Illustrations are files of their own, each loaded when a page first shows it. */
const scenes = Object.fromEntries(
  Object.entries(import.meta.glob<string>('./scenes/**/*.svg', { query: '?url&no-inline', import: 'default', eager: true })).map(
    ([path, address]) => [`images/${path.slice(path.lastIndexOf('/') + 1, -'.svg'.length)}.png`, address],
  ),
);

const neutral = icon(Image, palette.silver);
const drawn = new Map<string, string>();

/** Brackets and quotes too, so that the address also stands in an unquoted CSS `url()`. */
const dataAddress = (svgText: string) =>
  `data:image/svg+xml,${encodeURIComponent(svgText).replace(/[()']/g, (sign) => `%${sign.charCodeAt(0).toString(16)}`)}`;

export const hasPicture = (name: string): boolean => name in scenes || name in drawings;

/** The address of an app picture, such as `images/common_to_right.png`, for an `img` or a CSS `url()`. */
export function pictureOf(name: string): string {
  const address = scenes[name] ?? drawn.get(name);
  if (address !== undefined) return address;
  if (!hasPicture(name)) logger.warning(`No picture is drawn for ${name}`);
  const fresh = dataAddress((drawings[name] ?? neutral)());
  drawn.set(name, fresh);
  return fresh;
}
