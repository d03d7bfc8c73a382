import { randomBytes } from 'node:crypto';
import type { Page } from '@playwright/test';
import { expect, openAs, test } from './sources';

const film = { name: '查房 1.mp4', mimeType: 'video/mp4', buffer: randomBytes(5_300_000) };

/** Uploads the picked file and tells how it went. */
async function upload(page: Page, file = film): Promise<{ address?: string; progress: number[] }> {
  const [chooser, result] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.evaluateHandle(() => {
      const run = async () => {
        const { pickFiles } = await window.source('/src/platform/filePicker.ts');
        const { uploadToStorage } = await window.source('/src/base_business/cloud_storage/uploadToStorage.ts');
        const [picked] = await pickFiles();
        const progress: number[] = [];
        const address = await uploadToStorage(picked!, { onProgress: (sent) => progress.push(sent) });
        return { address, progress };
      };
      return { done: run() };
    }),
  ]);
  await chooser.setFiles(file);
  return result.evaluate(({ done }) => done);
}

test('a large file arrives whole and is read back under its address', async ({ page, hospital, request }) => {
  await openAs(page, hospital);
  const { address, progress } = await upload(page);
  expect(address).toMatch(/\/doctor\/\d+\/\d{13}\/查房_1\.mp4$/);
  expect(progress.at(-1)).toBe(film.buffer.length);
  const answer = await request.get(address!);
  expect(answer.headers()['content-type']).toBe('video/mp4');
  expect((await answer.body()).equals(film.buffer)).toBe(true);
});

test('a transfer that breaks half-way is reported and leaves no address', async ({ page, hospital }) => {
  await openAs(page, hospital);
  await page.route(/partNumber=4/, (route) => route.abort());
  const { address } = await upload(page);
  expect(address).toBeUndefined();
  await expect(page.getByText('上传失败，请重试')).toBeVisible();
  expect(hospital.data.storage.objects.size).toBe(0);
});
