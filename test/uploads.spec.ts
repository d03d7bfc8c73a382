/*
 * Calls the app's own upload modules inside the page, loaded through `window.source`, and compares
 * what they return and show with what the `hospital` fixture has stored. A call that opens a file
 * picker can't finish until the test supplies the file, so each helper starts the call and the
 * wait for the chooser together and only then sets the file. Faults are brought in by holding or
 * aborting requests and by preparing the next answer. Large files go in parts, pictures are scaled
 * down first, and attachments are checked for number, type and size.
 */
import { randomBytes } from 'node:crypto';
import { truncate, writeFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import type { Hospital } from '../hospital/Hospital';
import { expect, openAs, test } from './sources';

declare global {
  interface Window {
    cancelling: AbortController;
  }
}

/**
 * Random bytes make a lost or misplaced part show up in the comparison. The size makes six parts,
 * so a fourth one that goes missing lies in the middle.
 */
const film = { name: '查房 1.mp4', mimeType: 'video/mp4', buffer: randomBytes(5_300_000) };

/** Uploads the picked file and tells how it went. */
async function upload(page: Page, file = film): Promise<{ address?: string; progress: number[] }> {
  // The chooser opens as a result of the call, so the wait for it has to be running already.
  const [chooser, result] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.evaluateHandle(() => {
      const run = async () => {
        const { pickFiles } = await window.source('/src/platform/filePicker.ts');
        const { uploadToStorage } = await window.source('/src/base_business/files/cloud_storage/uploadToStorage.ts');
        const [picked] = await pickFiles();
        const progress: number[] = [];
        // Kept on the window so that a later call into the page can cancel the transfer while it
        // runs.
        const { signal } = (window.cancelling = new AbortController());
        const address = await uploadToStorage(picked!, { onProgress: (sent) => progress.push(sent), signal });
        return { address, progress };
      };
      // Wrapped in an object, because a bare promise would be awaited here. It can't settle before
      // the file is set below, so both sides would wait for each other.
      return { done: run() };
    }),
  ]);
  await chooser.setFiles(file);
  return result.evaluate(({ done }) => done);
}

test('a large file arrives whole and is read back under its address', async ({ page, hospital, request }) => {
  await openAs(page, hospital);
  const { address, progress } = await upload(page);
  // The blank in the name turns into an underscore, and the name stays at the end of the address.
  expect(address).toMatch(/\/doctor\/\d+\/\d{13}\/查房_1\.mp4$/);
  expect(progress.at(-1)).toBe(film.buffer.length);
  const answer = await request.get(address!);
  expect(answer.headers()['content-type']).toBe('video/mp4');
  expect((await answer.body()).equals(film.buffer)).toBe(true);
});

test('a phone, whose own client takes only files with a type, sends every part', async ({ page, hospital }) => {
  // Init scripts run before the page's own code, so this has to come before the app is opened.
  await page.addInitScript(() => {
    // eslint-disable-next-line @typescript-eslint/unbound-method -- called with its request below
    const { send } = XMLHttpRequest.prototype;
    XMLHttpRequest.prototype.send = function (body) {
      // A slice of a file is a plain `Blob`, not a `File`, and would go out as "{}". Only a part
      // wrapped as a `File` with a type gets through.
      const isLost = body instanceof Blob && !(body instanceof File && body.type);
      send.call(this, isLost ? '{}' : body);
    };
  });
  await openAs(page, hospital);
  await upload(page);
  // One comparison in the list means one object was stored, and `true` means that it is whole.
  expect([...hospital.data.storage.objects.values()].map(({ bytes }) => bytes.equals(film.buffer))).toEqual([true]);
});

test('a transfer that breaks half-way is reported and leaves no address', async ({ page, hospital }) => {
  await openAs(page, hospital);
  await page.route(/partNumber=4/, (route) => route.abort());
  const { address } = await upload(page);
  expect(address).toBeUndefined();
  await expect(page.getByText('上传失败，请重试')).toBeVisible();
  expect(hospital.data.storage.objects.size).toBe(0);
});

/** Starts an upload whose fourth part never arrives, and comes back when all the others have. */
async function uploadIntoHalt(page: Page, hospital: Hospital) {
  // A handler that neither answers nor continues leaves the request hanging, which is a halt and
  // not a failure.
  await page.route(/partNumber=4/, () => undefined);
  const result = upload(page);
  const { uploads } = hospital.data.storage;
  await expect.poll(() => [...uploads.values()][0]?.parts.size, { timeout: 30_000 }).toBe(5);
  // Returned inside an object, since an async function would otherwise wait for the upload that is
  // being held up.
  return { result };
}

test('a cancelled transfer ends quietly and leaves nothing behind', async ({ page, hospital }) => {
  await openAs(page, hospital);
  const { result } = await uploadIntoHalt(page, hospital);
  await page.evaluate(() => window.cancelling.abort());
  expect((await result).address).toBeUndefined();
  // The parts already received have to be given up on the server as well, not just in the page.
  await expect.poll(() => hospital.data.storage.uploads.size).toBe(0);
  await expect(page.getByText('上传失败，请重试')).toBeHidden();
});

test('a transfer that comes to a halt is given up', async ({ page, hospital }) => {
  await page.clock.install();
  await openAs(page, hospital);
  const { result } = await uploadIntoHalt(page, hospital);
  // Jumps two minutes and five seconds, past the time that a transfer may stand still.
  await page.clock.fastForward('02:05');
  expect((await result).address).toBeUndefined();
  await expect(page.getByText('上传失败，请重试')).toBeVisible();
});

/** An image of that size whose file is small: one bit for a dot. */
function bitmap(width: number, height: number): Buffer {
  // The header and two colours take 62 bytes. A row has one bit for each dot and is filled up to
  // whole groups of four bytes: 4000 dots are 125 groups or 500 bytes, so 3000 rows need
  // 1,500,000.
  const bytes = Buffer.alloc(62 + Math.ceil(width / 32) * 4 * height, 0x5a);
  // Clears the header first, so each field not written below is zero, such as the compression and
  // the first colour, black.
  bytes.fill(0, 0, 62).write('BM');
  bytes.writeUInt32LE(bytes.length, 2);
  bytes.writeUInt32LE(62, 10);
  bytes.writeUInt32LE(40, 14);
  bytes.writeInt32LE(width, 18);
  bytes.writeInt32LE(height, 22);
  bytes.writeUInt16LE(1, 26);
  bytes.writeUInt16LE(1, 28);
  bytes.writeUInt32LE(0x00ffffff, 58);
  return bytes;
}

async function selectImage(page: Page, buffer = bitmap(4000, 3000)): Promise<void> {
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.evaluate(async () => {
      const { ImageUploader } = await window.source('/src/base_business/files/image_upload/ImageUploader.ts');
      // Not awaited, so the call into the page returns while the picker is still open. The title
      // serves as the place where the address can be read later.
      void ImageUploader.selectImage((address) => (document.title = address));
    }),
  ]);
  await chooser.setFiles({ name: '舌苔.bmp', mimeType: 'image/bmp', buffer });
}

test('a picture is made smaller before it goes, and one that fails says so', async ({ page, hospital }) => {
  await openAs(page, hospital);
  const formerTitle = await page.title();
  for (const fault of [{ code: 1, msg: '不行' }, { status: 500 }]) {
    hospital.api.answerNext('common/upload', fault);
    await selectImage(page);
    await expect(page.getByText('上传失败请重试')).toBeVisible();
    // The message has to be gone before the next round, or that round would find the old one and
    // pass at once.
    await expect(page.getByText('上传失败请重试')).toBeHidden();
  }
  await selectImage(page, Buffer.from('no picture'));
  await expect(page.getByText('上传失败请重试')).toBeVisible();
  // None of the three failures may hand an address to the caller.
  expect(await page.title()).toBe(formerTitle);

  await selectImage(page);
  await expect(page).toHaveTitle(/^http/);
  const size = await page.evaluate(async () => {
    const picture = new Image();
    picture.src = document.title;
    await picture.decode();
    return [picture.naturalWidth, picture.naturalHeight];
  });
  // The width is brought down to 1080 and the height follows in proportion: 3000 × 1080 / 4000 =
  // 810.
  expect(size).toEqual([1080, 810]);
});

test('an attachment is taken up to 30 MB and only as a document, and gets an address that a list can hold', async ({ page, hospital }, testInfo) => {
  await openAs(page, hospital);
  const add = async (name: string, size: number, present = 0) => {
    // With five files present no picker opens, so waiting for one would only run into the time
    // limit.
    const chooser = present < 5 ? page.waitForEvent('filechooser') : undefined;
    const added = page.evaluate(async (count) => {
      const { addAttachment } = await window.source('/src/base_business/files/attachments/addAttachment.ts');
      return addAttachment(count);
    }, present);
    if (chooser) {
      const file = testInfo.outputPath(name);
      await writeFile(file, '');
      // Extends the empty file to the wanted size without having to build 30 MB in memory.
      await truncate(file, size);
      await (await chooser).setFiles(file);
    }
    return added;
  };
  const report = await add('血常规, 1.PDF', 12);
  expect(report?.name).toBe('血常规, 1.PDF');
  // The comma and the blank each become an underscore, so the address can stand in a list
  // separated by commas. The name shown keeps both.
  expect(report?.url).toMatch(/\/血常规__1\.PDF$/);
  expect(await add('CT.dcm', 12)).toBeUndefined();
  await expect(page.getByText('仅支持pdf、doc、docx文件')).toBeVisible();
  // One byte above the limit, the smallest size that must be refused.
  expect(await add('病历.docx', 30 * 1024 * 1024 + 1)).toBeUndefined();
  await expect(page.getByText('文件大小不能超过30MB')).toBeVisible();
  expect(await add('', 0, 5)).toBeUndefined();
  await expect(page.getByText('最多添加5个文件')).toBeVisible();
  // Only the first file was stored; the refused ones never reached the storage.
  expect(hospital.data.storage.objects.size).toBe(1);
});
