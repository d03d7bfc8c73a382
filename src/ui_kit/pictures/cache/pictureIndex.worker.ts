/*
 * Keeps the stored pictures within a size limit: each message of shown pictures is noted in an
 * SQLite index, and whatever the index then drops is deleted from the store. The index is first
 * matched with the store's contents, and messages that come earlier wait for that.
 */
import openSqlite, { type Database } from '@sqlite.org/sqlite-wasm';
import { PictureIndex } from './PictureIndex';
import { openStore, type ShownPicture } from './store';

const sizeLimit = 100 * 1024 * 1024;

async function openDatabase(): Promise<Database> {
  const sqlite = await openSqlite();
  try {
    const files = await sqlite.installOpfsSAHPoolVfs({ name: 'pictures', directory: '/pictures' });
    return new files.OpfsSAHPoolDb('/index.sqlite');
  } catch {
    // An old browser, or another window that holds the file: an index in memory is filled from the store as well.
    return new sqlite.oo1.DB(':memory:');
  }
}

async function openIndex(store: Cache): Promise<PictureIndex> {
  const index = new PictureIndex(await openDatabase(), sizeLimit);
  const held = (await store.keys()).map((request) => request.url);
  for (const address of index.reconcile(held).unknown) {
    const picture = await store.match(address);
    // Time 0 ranks it as older than any picture noted as shown, so it is dropped first.
    if (picture) index.note(address, (await picture.blob()).size, 0);
  }
  return index;
}

const store = openStore();
const index = store.then(openIndex);

self.onmessage = async ({ data: shown }: MessageEvent<ShownPicture[]>) => {
  const pictures = await index;
  for (const { address, size, time } of shown) pictures.note(address, size, time);
  const bytes = await store;
  // The index has already forgotten these; bytes left behind come back as unknown at the next
  // start.
  await Promise.all(pictures.dropOldest().map((dropped) => bytes.delete(dropped)));
};
