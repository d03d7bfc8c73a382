import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';

const source = 'src/';
/** Pages adapt what these share. */
const shared = /^(core|ui_kit|base_business)\//;

test('no subject styles the classes of another: a page would look different once that one had been open', () => {
  const owners = new Map<string, Set<string>>();
  for (const file of readdirSync(source, { recursive: true, encoding: 'utf8' })) {
    if (!file.endsWith('.css')) continue;
    const owner = shared.test(file) ? 'shared' : file.split('/').slice(0, 2).join('/');
    for (const [, name = ''] of readFileSync(source + file, 'utf8').matchAll(/^\.([\w-]+)/gm)) {
      owners.set(name, (owners.get(name) ?? new Set()).add(owner));
    }
  }
  expect(owners.size).toBeGreaterThan(0);
  expect([...owners].filter(([, subjects]) => subjects.size > 1 && !subjects.has('shared'))).toEqual([]);
});
