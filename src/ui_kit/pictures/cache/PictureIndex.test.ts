/*
 * Runs the index against an in-memory database with a limit of 100.
 */
import openSqlite from '@sqlite.org/sqlite-wasm';
import { expect, test } from 'vitest';
import { PictureIndex } from './PictureIndex';

test('drops the pictures that were not shown for longest, and only as many as the limit asks for', async () => {
  const sqlite = await openSqlite();
  const index = new PictureIndex(new sqlite.oo1.DB(':memory:'), 100);
  index.note('a', 40, 1);
  index.note('b', 40, 2);
  index.note('c', 20, 3);
  // 20 + 40 + 40 is exactly 100, and only a total above the limit drops anything.
  expect(index.dropOldest()).toEqual([]);

  index.note('a', 40, 4);
  index.note('d', 10, 5);
  // Summed from the newest: d 10, a 50, c 70, b 110.
  expect(index.dropOldest()).toEqual(['b']);

  expect(index.reconcile(['a', 'd', 'e'])).toEqual({ unknown: ['e'] });
  index.note('e', 60, 6);
  expect(index.dropOldest()).toEqual(['a']);
});
