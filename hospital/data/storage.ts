interface StoredObject {
  type: string;
  bytes: Buffer;
}

interface PartialUpload {
  key: string;
  type: string;
  parts: Map<number, Buffer>;
}

interface StorageKeys {
  secretKey: string;
  sessionToken: string;
  /** In seconds. */
  expiredTime: number;
}

/** The files that were uploaded, and what it takes to upload one. */
export function createStorage() {
  return {
    /** By bucket and key, as in "bucket/folder/name". */
    objects: new Map<string, StoredObject>(),
    /** Uploads in parts that are neither complete nor given up, by their ids. */
    uploads: new Map<string, PartialUpload>(),
    /** The credentials that were handed out, by their ids. */
    keys: new Map<string, StorageKeys>(),
  };
}
