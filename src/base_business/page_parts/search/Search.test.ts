/*
 * Drives `Search` with a finder whose answers wait in a map until `arrive` releases them, so the
 * test decides in which order they land.
 */
import { expect, it } from 'vitest';
import { overlay } from '@/core/overlay';
import { Search } from './Search';

it('shows what the newest text finds, and nothing once the field is empty', async () => {
  const answers = new Map<string, () => void>();
  const search = new Search<string>(
    (text) => new Promise((resolve) => answers.set(text, () => resolve({ code: 0, msg: '', data: [text] }))),
  );
  const arrive = async (text: string) => {
    answers.get(text)!();
    await new Promise((settled) => setTimeout(settled));
  };
  search.search('缬');
  search.search('缬沙');
  await arrive('缬沙');
  // The older answer lands last and must not replace what the newer one found.
  await arrive('缬');
  expect([search.found, overlay.loadings]).toEqual([['缬沙'], []]);

  search.search('缬沙坦');
  search.search('');
  expect([search.found, overlay.loadings]).toEqual([[], []]);
  await arrive('缬沙坦');
  expect(search.found).toEqual([]);
});
