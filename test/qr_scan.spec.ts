/*
 * Reads a QR code from a faked camera and from a file, and compares the result with the text that
 * the shared picture holds. The camera test replaces getUserMedia before the page's scripts run,
 * then follows the scanner as it stops, goes on, gets covered by another page and comes back.
 */
import { readFileSync } from 'node:fs';
import { expect, openAs, start, test } from './sources';

const picture = `data:image/png;base64,${readFileSync('test/pictures/qr-code.png', 'base64')}`;
const text = 'https://doctor.example/card/1001';

test('a QR code is read from the camera, once for each time that the scanner may go on', async ({ page, hospital }) => {
  await page.addInitScript((source) => {
    navigator.mediaDevices.getUserMedia = async () => {
      const code = new Image();
      code.src = source;
      await code.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
      const context = canvas.getContext('2d')!;
      // A camera never stops sending pictures.
      setInterval(() => {
        // The code lands in the middle: (640 - 200) / 2 = 220 and (480 - 200) / 2 = 140.
        context.fillStyle = '#777';
        context.fillRect(0, 0, 640, 480);
        context.drawImage(code, 220, 140, 200, 200);
      }, 50);
      return canvas.captureStream();
    };
  }, picture);
  await start(page, hospital);
  const scanner = await page.evaluateHandle(async () => (await window.source('/test/pages/scanner.tsx')).openScanner());
  const codes = () => scanner.evaluate((one) => one.codes);
  await expect.poll(codes).toEqual([text]);
  // In 600 ms the picture is drawn about twelve more times, yet the list stays at one entry until
  // resume is called.
  await page.waitForTimeout(600);
  expect(await codes()).toEqual([text]);
  await scanner.evaluate((one) => one.controller.resume());
  await expect.poll(codes).toEqual([text, text]);

  // A stream is active until its last track ends, so false means that the covered page has let go
  // of the camera.
  const isOn = () => page.locator('video').evaluate((video: HTMLVideoElement) => (video.srcObject as MediaStream).active);
  const cover = await page.evaluateHandle(async () => (await window.source('/src/core/navigation/index.ts')).nav.openNamed('/me_qrcode'));
  await expect.poll(isOn).toBe(false);
  await cover.evaluate((route) => route.close());
  await expect.poll(isOn).toBe(true);
});

test('a QR code is read from a picture; other files hold none', async ({ page, hospital }) => {
  await openAs(page, hospital);
  const found = await page.evaluate(async (source) => {
    const { decodeQrCodeIn } = await window.source('/src/module_doctor_main/qr_scan/decodeQrCode.ts');
    const bytes = await (await fetch(source)).blob();
    // Both files have the same name, so their bytes decide. The second must resolve to undefined,
    // since a rejection would fail Promise.all.
    return Promise.all([decodeQrCodeIn(new File([bytes], 'code.png')), decodeQrCodeIn(new File(['text'], 'code.png'))]);
  }, picture);
  expect(found).toEqual([text, undefined]);
});
