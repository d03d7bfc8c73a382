/*
 * Runs the app on a played Android phone or iPhone and checks what passes between page, phone and
 * server: requests, photos, signing, dialogs, calls and the ways back. playPhone comes before the
 * page opens, and single answers are then replaced through phone.answer. What the app asked for is
 * read from phone.calls or hospital.api, what it shows from the page. Several tests wait a fixed
 * time, because something that must not happen cannot be awaited.
 */
import busboy from 'busboy';
import { storePreferences, swipe, tapTwice } from './fixture';
import { playPhone } from './phone';
import { expect, openAs, start, test } from './sources';

/**
 * Each part breaks if the text is parsed and written anew in plain JavaScript: the id is above
 * 2^53 and would end in 992, the key "1" would move before "9", and the note holds an escaped line
 * break and quotes.
 */
const text = '{"id":9007199254740993,"days":{"9":"先","1":"后"},"note":"5 > 3\\n\\"好\\""}';

for (const platform of ['android', 'ios'] as const) {
  test(`${platform}: the text of an answer reaches the app unchanged, and what it sends the server and the storage`, async ({ page, hospital }) => {
    const phone = await playPhone(page, platform);
    const received: string[] = [];
    hospital.app.all('/plain', (request, response) => {
      // Only the POST carries a form; for GET and DELETE this is false. busboy needs the headers
      // to learn the boundary between the parts.
      const form = request.method === 'POST' && busboy({ headers: request.headers });
      if (form) {
        form.on('file', (_, file, { filename }) => file.on('data', (bytes: Buffer) => received.push(`${filename}: ${bytes.toString()}`)));
        request.pipe(form);
      }
      response.type('json').send(text);
    });
    await start(page, hospital);
    const answers = await page.evaluate(async (address) => {
      const { phoneFetch } = await window.source('/src/core/http/phoneFetch.ts');
      const form = new FormData();
      form.append('file', new File(['血压 120'], 'a.txt'));
      const all: string[] = [];
      // The three methods must all yield the same text; only the last one has a body.
      for (const options of [{ method: 'GET' }, { method: 'DELETE' }, { method: 'POST', body: form }]) {
        all.push(await (await phoneFetch(address, options)).text());
      }
      return all;
    }, `${hospital.url}/plain`);
    expect(answers).toEqual([text, text, text]);
    expect(received).toEqual(['a.txt: 血压 120']);
    const stored = await page.evaluate(async () => {
      const { uploadToStorage } = await window.source('/src/base_business/files/cloud_storage/uploadToStorage.ts');
      return uploadToStorage(new File(['血压 120'], 'a.pdf', { type: 'application/pdf' }));
    });
    // This fetch runs in the test's own process, past the played phone, so it shows what the
    // storage really holds.
    expect(await (await fetch(stored!)).text()).toBe('血压 120');
    expect(phone.calls.some(({ name }) => name === 'Device.getId')).toBe(true);
  });
}

test('a photo is taken although the question for the permission was open for long', async ({ page, hospital }) => {
  const phone = await playPhone(page, 'ios');
  phone.answer('Camera.checkPermissions', () => ({ camera: 'prompt', photos: 'prompt' }));
  phone.answer('Camera.requestPermissions', async () => {
    // Holds the answer back for six seconds, as a doctor would who thinks about it. A time limit
    // in the app that also covered the question would fail here.
    await new Promise((resolve) => setTimeout(resolve, 6000));
    return { camera: 'granted', photos: 'granted' };
  });
  await start(page, hospital);
  const takePhoto = () =>
    page.evaluate(async () => {
      const { obtainPermission } = await window.source('/src/base_business/phone/permissions/obtainPermission.tsx');
      const { ImageUploader } = await window.source('/src/base_business/files/image_upload/ImageUploader.ts');
      await obtainPermission('camera', { title: '', content: '', deniedContent: '' });
      // The photo's address becomes the title, which is how the test learns that it was taken.
      await ImageUploader.selectImage((address) => (document.title = address), { source: 'camera' });
    });
  await takePhoto();
  await expect(page).toHaveTitle(/^http/);

  // From now on taking the photo fails although the permission is granted, and the app has to say
  // so instead of staying silent.
  phone.answer('Camera.getPhoto', () => Promise.reject(new Error('User denied access to camera')));
  await takePhoto();
  await expect(page.getByText('无法打开相机，请检查相机权限')).toBeVisible();
});

test('however many answers demand the employment agreement, the phone opens one page to sign it', async ({ page, hospital }) => {
  const phone = await playPhone(page, 'android');
  await start(page, hospital);
  hospital.data.doctors.find(({ mobile }) => mobile === '13800000001')!.agreementStatus = 1;
  // Makes one answer demand the agreement and returns once the app has asked for its status one
  // more time. Counting from the calls made so far lets it be used repeatedly.
  const demandAgreement = async () => {
    const asked = hospital.api.callsOf('user/isAgreementStatus').length;
    hospital.api.answerNext('patient/patientCount', { code: 2017 });
    await page.getByRole('button', { name: '工作室', exact: true }).click();
    await expect.poll(() => hospital.api.callsOf('user/isAgreementStatus').length).toBe(asked + 1);
  };
  const signings = () => phone.calls.filter(({ options }) => options.method === 'toSign').length;
  await demandAgreement();
  await expect.poll(signings).toBe(1);
  await demandAgreement();
  // A second signing page would come late if at all, and polling for 1 would succeed at once, so
  // the test gives it a second to appear.
  await page.waitForTimeout(1000);
  expect(signings()).toBe(1);
  // The app is reported active again, as after a return from the signing page. Only then may the
  // next demand open a second one.
  await phone.report('App.appStateChange', { isActive: true });
  await demandAgreement();
  await expect.poll(signings).toBe(2);
});

test('on Android the question for notifications and the version dialog come one after the other', async ({ page, hospital }) => {
  await playPhone(page, 'android');
  await storePreferences(page, { has_show_notice_dialog: false });
  hospital.data.newestVersion = { version: '9.0.0', updateLog: '修复已知问题', resourceUrl: '', isForceUpdate: 0 };
  await start(page, hospital);
  // A dialog on its way out is left out, so it does not count beside the one that follows it.
  const dialogs = page.locator('[role=dialog][data-leaving=false]');
  // Either may be the first to know that it has something to say.
  for (const _ of ['one', 'other']) {
    await expect(dialogs).toHaveCount(1);
    // Time for the second dialog to push in wrongly. The text check below needs exactly one match
    // and fails if two stand there.
    await page.waitForTimeout(2500);
    await expect(dialogs).toHaveText(/版本更新|想给你发通知/);
    // Either refusing button will do, as the order of the dialogs is open. The anchors keep the
    // pattern from matching a longer name.
    await dialogs.getByRole('button', { name: /^(取消|不允许)$/ }).click();
  }
  await expect(dialogs).toHaveCount(0);
});

test('a double tap asks for one call, however long the phone takes to allow it', async ({ page, hospital }) => {
  const phone = await playPhone(page, 'android');
  // A permission request is held for 800 ms, far longer than the delay of 60 given to tapTwice.
  phone.answer('Camera.requestPermissions', async () => {
    await new Promise((resolve) => setTimeout(resolve, 800));
    return { camera: 'granted' };
  });
  await start(page, hospital);
  const order = JSON.stringify(hospital.data.orders.find(({ id }) => id === 3003));
  await page.evaluate(async (text) => (await window.source('/test/pages/calls.tsx')).chooseCall(text), order);
  await tapTwice(page.getByRole('button', { name: '视频通话' }), { delay: 60 });
  await expect(page.getByText('正在等待对方接收邀请')).toBeVisible();
  // callsOf is read just once, so a second meeting gets half a second to show up first.
  await page.waitForTimeout(500);
  expect(hospital.api.callsOf('meeting/create')).toHaveLength(1);
});

test('the doctor who refuses the agreements can leave the app on an iPhone', async ({ page }) => {
  const phone = await playPhone(page, 'ios');
  await page.goto('/');
  await page.getByRole('button', { name: '不同意' }).click();
  await page.getByRole('button', { name: '退出应用' }).click();
  await expect.poll(() => phone.calls.map(({ options }) => options.method)).toContain('exitApp');
  // Replaces the answer for all calls through NativeChannels.invoke. The phone no longer closes
  // the app, which must then explain how to do it by hand.
  phone.answer('NativeChannels.invoke', () => Promise.reject(new Error('nobody answers')));
  await page.getByRole('button', { name: '退出应用' }).click();
  await expect(page.getByText('请从屏幕底部向上滑动，关闭应用')).toBeVisible();
});

for (const platform of ['android', 'ios'] as const) {
  test(`${platform}: going back from a certification that stands alone leads to the main page`, async ({ page, hospital }) => {
    const phone = await playPhone(page, platform);
    hospital.data.tenantBusinessTypes[1] = ['ZXZL'];
    await openAs(page, hospital, '13800000002');
    const form = page.getByRole('heading', { name: '医生认证' });
    await page.getByRole('button', { name: '去完善》' }).click();
    await expect(form).toBeVisible();
    // The iPhone goes back by a swipe that begins near the screen's edge, Android by its back
    // button, reported as an event.
    if (platform === 'ios') await swipe(page, 5, 200, 400);
    else await phone.report('App.backButton', { canGoBack: true });
    await expect(page.getByRole('button', { name: '去完善》' })).toBeVisible();
    await expect(form).toHaveCount(0);
    // Going back must stay within the app: leaving it would also make the form disappear.
    expect(phone.calls.map(({ name }) => name)).not.toContain('App.exitApp');
  });
}
