/*
 * Covers when registered credentials are replaced and how object keys stay distinct. The
 * registration is shared by both uploaders, so the steps of the first test depend on their order.
 */
import { expect, test } from 'vitest';
import { CosFileUpLoader } from './CosFileUpLoader';
import { NewCosUploader } from './NewCosUploader';
import { objectKeyOf } from './objects';
import { registeredCredentials } from './storageClient';

const inSeconds = (seconds: number) => Math.floor(Date.now() / 1000) + seconds;

test('good credentials are kept for large files, and replaced before they expire', () => {
  const file = new File(['a'], 'a.txt');
  // Has to precede the first registration; the error is thrown at once, not handed to `onFailure`.
  expect(() => CosFileUpLoader.uploadFile('bucket', '/a', () => undefined, file, () => undefined)).toThrow('transfer manager');

  const register = (uploader: typeof CosFileUpLoader | typeof NewCosUploader, id: string, seconds: number) => {
    uploader.registerCos(inSeconds(seconds), id, 'key', inSeconds(0), 'token', 'region');
    return registeredCredentials()?.secretId;
  };
  expect(register(NewCosUploader, 'first', 1800)).toBe('first');
  // 1800 seconds outlast the five minutes that a large file needs, so the first credentials stay.
  expect(register(NewCosUploader, 'second', 1800)).toBe('first');
  // This uploader replaces them unconditionally; its 60 seconds are then too short for the next
  // check.
  expect(register(CosFileUpLoader, 'third', 60)).toBe('third');
  expect(register(NewCosUploader, 'fourth', 1800)).toBe('fourth');
});

test('files of one name get keys of their own, which no list of addresses breaks on', () => {
  const keys = [objectKeyOf('/doctor/1', '血常规 1,2#.pdf'), objectKeyOf('/doctor/1', '血常规 1,2#.pdf')];
  expect(keys[0]).toMatch(/^\/doctor\/1\/\d{13}\/血常规_1_2_\.pdf$/);
  // Even within one millisecond the second key gets a higher number.
  expect(new Set(keys).size).toBe(2);
});
