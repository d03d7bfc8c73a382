import { chat } from './chat';
import { controls } from './controls';
import { addPictures } from './pictureOf';
import { services } from './services';
import { signs } from './signs';

/** Illustrations are files of their own, each loaded when a page first shows it. */
const scenes = Object.fromEntries(
  Object.entries(import.meta.glob<string>('./scenes/**/*.svg', { query: '?url&no-inline', import: 'default', eager: true })).map(
    ([path, address]) => [`images/${path.slice(path.lastIndexOf('/') + 1, -'.svg'.length)}.png`, address],
  ),
);

addPictures({ ...controls, ...signs, ...services, ...chat }, scenes);
