/*
 * Searches the source tree for quoted picture names and fails with a list of path and name for
 * each one that pictureOf could only answer with its neutral icon.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { expect, test } from 'vitest';
import './allPictures';
import { hasPicture } from './pictureOf';

const source = fileURLToPath(new URL('../..', import.meta.url));

test('every picture that the app names is drawn', () => {
  // Sees only whole quoted names of the form images/word.png; a name put together at run time does
  // not match.
  const holes = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((path) => /\.tsx?$/.test(path) && !/\.test\.tsx?$/.test(path))
    .flatMap((path) =>
      [...readFileSync(join(source, path), 'utf8').matchAll(/['"](images\/\w+\.png)['"]/g)]
        .filter(([, name = '']) => !hasPicture(name))
        .map(([, name]) => `${path}: ${name}`),
    );
  expect(holes).toEqual([]);
});
