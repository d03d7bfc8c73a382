/*
 * Measures and empties two stores: the cache directory, walked recursively from its root '', and
 * the web view's Cache Storage, walked by one helper whose visitor either measures or deletes.
 */
import { Directory, Filesystem, type FileInfo } from '@capacitor/filesystem';

/**
 * What the app keeps only to be quick: its temporary folder, and the pictures that the web view holds. What can't be
 * read counts nothing, what can't be deleted stays.
 */
export async function temporarySize(): Promise<number> {
  // The whole stored body is read to learn its size; an entry that is gone by then counts 0.
  const ofPictures = await mapPictures(async (cache, request) => (await (await cache.match(request))?.blob())?.size ?? 0);
  return sum([await folderSize(''), ...ofPictures]);
}

export async function clearTemporaryFiles(): Promise<void> {
  await clearFolder('');
  await mapPictures((cache, request) => cache.delete(request));
}

async function folderSize(path: string): Promise<number> {
  const entries = await entriesOf(path);
  // A file of 300 bytes beside a folder holding 200 and 500 gives 300 + 700 = 1000.
  return sum(await Promise.all(entries.map(async (entry) => (entry.type === 'file' ? entry.size : folderSize(entry.path)))));
}

async function clearFolder(path: string): Promise<void> {
  for (const entry of await entriesOf(path)) {
    if (entry.type === 'directory') await clearFolder(entry.path);
    else await Filesystem.deleteFile({ path: entry.path, directory: Directory.Cache }).catch(() => undefined);
  }
  // Not recursive, so the folder must be emptied first; one file that stays also keeps the folders
  // above it.
  await Filesystem.rmdir({ path, directory: Directory.Cache }).catch(() => undefined);
}

async function entriesOf(path: string): Promise<(FileInfo & { path: string })[]> {
  try {
    const { files } = await Filesystem.readdir({ path, directory: Directory.Cache });
    // Paths stay relative to the cache directory: "b" inside "a" becomes "a/b", while at the root
    // "a" gets no leading slash.
    return files.map((file) => ({ ...file, path: path ? `${path}/${file.name}` : file.name }));
  } catch {
    return [];
  }
}

async function mapPictures<T>(visit: (cache: Cache, request: Request) => Promise<T>): Promise<T[]> {
  const results: T[] = [];
  for (const name of await caches.keys()) {
    const cache = await caches.open(name);
    for (const request of await cache.keys()) results.push(await visit(cache, request));
  }
  return results;
}

const sum = (sizes: number[]): number => sizes.reduce((total, size) => total + size, 0);
