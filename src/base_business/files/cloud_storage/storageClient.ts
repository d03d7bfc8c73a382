import type COS from 'cos-js-sdk-v5';
import { logger } from '@/core/log/logger';
import { httpAddress, settings } from '@/core/settings';
import type { FetchCredentials } from './FetchCredentials';

const megabyte = 1024 * 1024;
/** A dead line must end in a failure that the doctor sees. */
const longestHaltMs = 120_000;

interface Registration {
  credentials: FetchCredentials;
  region: string;
  /** The client is a large script that loads with the first registration. */
  client: Promise<COS>;
}

let registration: Registration | undefined;

export const registeredCredentials = (): FetchCredentials | undefined => registration?.credentials;

/** Transfers that start from now on use these credentials; running ones keep theirs. */
export function register(credentials: FetchCredentials, region: string): void {
  const next = { credentials, region, client: openClient(credentials) };
  registration = next;
  next.client.catch((error: unknown) => {
    logger.error(error);
    if (registration === next) registration = undefined;
  });
}

async function openClient(credentials: FetchCredentials): Promise<COS> {
  const { default: Client } = await import('cos-js-sdk-v5');
  const client = new Client({
    Domain: httpAddress(settings.storageHost),
    getAuthorization: (_, give) => give(credentials.fetchSessionCredentials()),
    UploadCheckContentMd5: true,
    SliceSize: 2 * megabyte,
    ChunkSize: megabyte,
    // Every request is already tried several times.
    ChunkRetryTimes: 0,
    ProgressInterval: 200,
  });
  client.on('before-send', sendAsFile);
  return client;
}

const anyContent = 'application/octet-stream';

/** On phones requests go through the phone's own client, which takes a part of a file only as a file with a type. */
function sendAsFile(request: { body?: unknown }): void {
  const { body } = request;
  if (body instanceof Blob && !(body instanceof File)) request.body = new File([body], '', { type: anyContent });
}

export interface TransferOptions {
  onProgress?: (sent: number, total: number) => void;
  signal?: AbortSignal;
}

/** Resolves once the object is stored. Throws at once when nobody has registered credentials. */
export function transfer(bucket: string, key: string, file: File, options: TransferOptions = {}): Promise<void> {
  if (!registration) throw new Error('the storage client has no default transfer manager');
  const { client, region } = registration;
  // The storage itself keeps keys without the slash that they begin with in addresses.
  const target = { Bucket: bucket, Region: region, Key: key.replace(/^\//, '') };
  return client.then((cos) => send(cos, target, file, options));
}

function send(
  cos: COS,
  target: { Bucket: string; Region: string; Key: string },
  file: File,
  { onProgress, signal }: TransferOptions,
): Promise<void> {
  return new Promise((resolve, reject) => {
    signal?.throwIfAborted();
    let task = '';
    let halt: ReturnType<typeof setTimeout>;
    const watch = () => {
      clearTimeout(halt);
      halt = setTimeout(() => giveUp(new Error('the upload came to a halt')), longestHaltMs);
    };
    const finish = () => {
      clearTimeout(halt);
      signal?.removeEventListener('abort', abort);
    };
    const giveUp = (reason: Error) => {
      finish();
      cos.cancelTask(task);
      reject(reason);
      // The parts that have arrived would lie there for ever.
      cos.abortUploadTask({ ...target, Level: 'file' }, (error: unknown) => error && logger.warning(error));
    };
    const abort = () => giveUp(new DOMException('the upload was cancelled', 'AbortError'));
    signal?.addEventListener('abort', abort);
    watch();
    cos.uploadFile(
      {
        ...target,
        Body: file,
        Headers: { 'Content-Type': file.type || anyContent },
        onTaskReady: (id) => (task = id),
        onProgress: ({ loaded, total }) => {
          watch();
          onProgress?.(loaded, total);
        },
      },
      (error: COS.CosError | null) => {
        finish();
        if (error) reject(new Error(`the upload failed: ${error.message}`));
        else resolve();
      },
    );
  });
}
