import { Directory, Filesystem } from '@capacitor/filesystem';
import { toBase64 } from './toBase64';

interface Options {
  signal: AbortSignal;
  /** Called with the share that has arrived, 0 to 1, when the server tells the size. */
  onProgress: (share: number) => void;
}

/** Written in blocks: a package needn't fit into memory, and each write costs a call to the phone. */
const blockBytes = 4 * 1024 * 1024;
const directory = Directory.External;

/** Stores a file in the app's external folder and gives its absolute path. What a broken transfer left is removed. */
export async function download(address: string, path: string, { signal, onProgress }: Options): Promise<string> {
  const answer = await fetch(new URL(address), { signal, credentials: 'omit' });
  if (!answer.ok || !answer.body) throw new Error(`no download: the server answered ${answer.status}`);
  const total = Number(answer.headers.get('content-length'));
  let received = 0;
  let block: Uint8Array<ArrayBuffer>[] = [];
  let blockSize = 0;
  const write = async () => {
    await Filesystem.appendFile({ path, directory, data: await toBase64(new Blob(block)) });
    block = [];
    blockSize = 0;
  };

  try {
    const reader = answer.body.getReader();
    for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
      block.push(piece.value);
      blockSize += piece.value.length;
      received += piece.value.length;
      if (total > 0) onProgress(Math.min(received / total, 1));
      if (blockSize >= blockBytes) await write();
    }
    await write();
    const { uri } = await Filesystem.getUri({ path, directory });
    signal.throwIfAborted();
    return decodeURI(uri.replace(/^file:\/\//, ''));
  } catch (error) {
    await Filesystem.deleteFile({ path, directory }).catch(() => undefined);
    throw error;
  }
}
