/*
 * Checks the percent text of `advance`, including 99.999, which would round to 100.00 without the
 * cap, and a total of zero.
 */
import { expect, test } from 'vitest';
import { VideoUpload } from './VideoUpload';

test.each([
  [500, 1000, '50.00'],
  [99_999, 100_000, '99.99'],
  [1000, 1000, '99.99'],
  [0, 0, '0.00'],
])('%i of %i bytes are shown as %s percent', (sent, total, shown) => {
  const upload = new VideoUpload();
  upload.advance(sent, total);
  expect(upload.progress).toBe(shown);
});
