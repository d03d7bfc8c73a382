/*
 * Reads the source files as text and checks rules of styling that no type can hold: who owns a
 * class, where colours are written, and how small text may be. Paths are relative, so the tests
 * must run from the project's root.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { palette } from '@/ui_kit/images/draw';

const source = 'src/';
/** Pages adapt what these share. */
const shared = /^(core|ui_kit|base_business)\//;

test('no subject styles the classes of another: a page would look different once that one had been open', () => {
  const owners = new Map<string, Set<string>>();
  for (const file of readdirSync(source, { recursive: true, encoding: 'utf8' })) {
    if (!file.endsWith('.css')) continue;
    // The first two folders name the subject: a/b/c.css belongs to a/b.
    const owner = shared.test(file) ? 'shared' : file.split('/').slice(0, 2).join('/');
    // Only classes at the start of a line count, not those nested or later in a selector.
    for (const [, name = ''] of readFileSync(source + file, 'utf8').matchAll(/^\.([\w-]+)/gm)) {
      owners.set(name, (owners.get(name) ?? new Set()).add(owner));
    }
  }
  // Without a single match the next check would pass for nothing.
  expect(owners.size).toBeGreaterThan(0);
  expect([...owners].filter(([, subjects]) => subjects.size > 1 && !subjects.has('shared'))).toEqual([]);
});

test('a colour stands once: no style sheet writes out one that has a name, and the pictures are drawn in the same', () => {
  const vocabulary = 'ui_kit/styles/looks.css';
  const named = [...readFileSync(source + vocabulary, 'utf8').matchAll(/: (#\w+);/g)].map(([, colour]) => colour!);
  expect(named.length).toBeGreaterThan(0);
  // The word boundary keeps a short colour from matching the start of a longer one: #abc isn't
  // found in #abcdef.
  const writtenOut = new RegExp(`(${named.join('|')})\\b`, 'i');
  const sheets = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter((file) => file.endsWith('.css') && file !== vocabulary);
  expect(sheets.filter((file) => writtenOut.test(readFileSync(source + file, 'utf8')))).toEqual([]);
  const { green, orange, amber, red, blue } = palette;
  expect(named).toEqual(expect.arrayContaining([green, orange, amber, red, blue].map((colour) => colour.toLowerCase())));
});

test('no text gets too small to read on the narrowest phone: what is smaller than 12 has one size, which has a limit', () => {
  // Finds 9 and 11.5, but not 12, both in style sheets and in fontSize properties.
  const tooSmall = /font-size: calc\((\d|1[01])(\.\d+)? \* var\(--w\)\)|fontSize: (S\()?(\d|1[01])(\.\d+)?\b(?!\w)/;
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter((file) => /\.(css|tsx)$/.test(file));
  expect(files.filter((file) => tooSmall.test(readFileSync(source + file, 'utf8')))).toEqual([]);
});
