/*
 * Uploads a film for a meeting through the dialog of VideoUploader and plays films in the player
 * page. The first test takes one meeting through a refused, a cancelled and a completed upload,
 * then compares the hospital's storage and the meeting's videoUrl with what the dialog showed. Its
 * steps build on each other, because the storage is counted at the end.
 */
import { randomBytes } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { expect, push, start, test } from './sources';

const recording = { name: 'VID 1.webm', mimeType: 'video/webm', buffer: readFileSync('hospital/films/ecg-reading.webm') };
/**
 * The size matters: the upload has to reach a part number 4, which the first test holds back.
 */
const longFilm = { name: 'VID_2.mp4', mimeType: 'video/mp4', buffer: randomBytes(5_300_000) };
const meetingId = 7001;

const sheet = (page: Page) => page.getByRole('dialog');
const button = (page: Page, name: string) => sheet(page).getByRole('button', { name });

const openSheet = (page: Page) =>
  page.evaluate(async (id) => {
    const { VideoUploader } = await window.source('/src/module_doctor_helper/meetings/video/VideoUploader.tsx');
    // The result is not awaited, so evaluate ends once the call is made and the test can go on to
    // use the dialog.
    void VideoUploader.showUploadDialog(id, () => undefined);
  }, meetingId);

async function choose(page: Page, name: string, film = recording): Promise<void> {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button(page, name).click()]);
  await chooser.setFiles(film);
}

test('a film whose upload breaks off is uploaded again, handed in once and watched', async ({ page, hospital }) => {
  const { storage, meetings } = hospital.data;
  await start(page, hospital);
  await openSheet(page);
  hospital.api.answerNext('common/upload/token', { status: 500 });
  await choose(page, '选择视频');
  await expect(page.getByText('上传失败，请重试')).toBeVisible();

  // A handler that does nothing leaves the request hanging, neither answered nor failed. Progress
  // therefore rests at a value between 10.00% and 99.99%, and there is an upload to cancel.
  await page.route(/partNumber=4/, () => undefined);
  await choose(page, '选择视频', longFilm);
  await expect(sheet(page).getByText(/^[1-9]\d\.\d\d%$/)).toBeVisible();
  await button(page, '取消').click();
  await expect(sheet(page)).toHaveCount(0);
  // Cancelling has to clear the begun upload from the storage as well, which may happen shortly
  // after the dialog has closed.
  await expect.poll(() => storage.uploads.size).toBe(0);

  await openSheet(page);
  await choose(page, '选择视频');
  await expect(button(page, '重新上传')).toBeVisible();
  await page.goBack();
  await expect(sheet(page)).toHaveCount(0);
  await openSheet(page);
  // Going back closes the dialog without losing the uploaded film, so it can be handed in without
  // choosing it again.
  await expect(button(page, '重新上传')).toBeVisible();
  hospital.api.answerNext('order/hz/uploadVideo', { status: 500 });
  await button(page, '提交').click();
  await expect(page.getByText('网络连接不可用，请稍后重试')).toBeVisible();
  await button(page, '提交').click();
  await expect(sheet(page)).toHaveCount(0);
  const { videoUrl } = meetings.find(meetingId)!;
  expect(videoUrl).toMatch(/\/VID_1\.webm$/);
  // Three choices and two attempts to hand in leave one object: the second 提交 used the film that
  // was already uploaded.
  expect(storage.objects.size).toBe(1);
  await openSheet(page);
  await expect(page.getByText('视频已上传,请刷新页面')).toBeVisible();

  await push(page, '/videoPlayer', videoUrl);
  const film = page.locator('video');
  const state = () => film.evaluate((video: HTMLVideoElement) => [video.currentTime, video.paused]);
  // The film rests at 0.9 seconds, paused. Played from 8.5, it has to return to that same state by
  // itself.
  await expect.poll(state).toEqual([0.9, true]);
  await film.evaluate((video: HTMLVideoElement) => {
    video.currentTime = 8.5;
    return video.play();
  });
  await expect.poll(state).toEqual([0.9, true]);
});

test('a film that cannot be opened can be tried again', async ({ page, hospital }) => {
  await start(page, hospital);
  // Just the first request is broken off, so the retry gets through. The duration may then differ
  // from 10 by less than half a second.
  await page.route('**/films/**', (route) => route.abort(), { times: 1 });
  await push(page, '/videoPlayer', '');
  await page.getByRole('button', { name: '请重试' }).click();
  await expect.poll(() => page.locator('video').evaluate((video: HTMLVideoElement) => video.duration)).toBeCloseTo(10, 0);
});
