import { openStore, type ShownPicture } from './store';

const dayMs = 24 * 60 * 60 * 1000;
const storedAt = 'x-stored-at';

/** Opening the index costs as much as starting the app, so it waits until nothing new has been shown for this long. */
const quietMs = 20_000;

let index: Worker | undefined;
let shown: ShownPicture[] = [];
let untilQuiet: ReturnType<typeof setTimeout> | undefined;

function noteShown(picture: ShownPicture): void {
  shown.push(picture);
  clearTimeout(untilQuiet);
  untilQuiet = setTimeout(tellIndex, quietMs);
}

function tellIndex(): void {
  index ??= new Worker(new URL('./pictureIndex.worker.ts', import.meta.url), { type: 'module', name: 'pictures' });
  index.postMessage(shown);
  shown = [];
}

/**
 * The bytes of a picture, from this phone if it was seen before, else from the network. Nothing when neither has them or
 * the picture's server lets only an `img` load it.
 */
export async function loadPicture(link: string): Promise<Blob | undefined> {
  try {
    const address = new URL(link, location.href).href;
    const store = await openStore();
    const held = await store.match(address);
    const picture = held ? await held.blob() : await download(address, store);
    if (picture) noteShown({ address, size: picture.size, time: Date.now() });
    // A picture may change under its address; the next time shows the new one.
    if (held && Date.now() - Number(held.headers.get(storedAt)) > dayMs) void download(address, store).catch(() => undefined);
    return picture;
  } catch {
    return undefined;
  }
}

async function download(address: string, store: Cache): Promise<Blob | undefined> {
  const answer = await fetch(address);
  const type = answer.headers.get('Content-Type') ?? '';
  if (!answer.ok || type.startsWith('text/')) return undefined;
  const picture = await answer.blob();
  const headers = { 'Content-Type': type, [storedAt]: String(Date.now()) };
  // A full disk must not keep the picture from the screen.
  await store.put(address, new Response(picture, { headers })).catch(() => undefined);
  return picture;
}
