/*
 * Checks the conversion of an editor's document to HTML against a test hospital that takes the
 * uploads. The hospital is started once and shared, so the objects it stores outlast a test. The
 * failure tests set the answer to the next upload just before they convert.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { overlay } from '@/core/overlay';
import type { Hospital } from '../../../../hospital/Hospital';
import { hospitalOfDoctor } from '../../../../test/hospitalOfDoctor';
import { QuillTool } from './QuillTool';

let hospital: Hospital;
beforeAll(async () => {
  hospital = await hospitalOfDoctor();
});
afterAll(() => hospital.close());

/**
 * Each call makes a new object URL, so phonePictures doesn't know it yet and two calls lead to two
 * uploads.
 */
const localPicture = () => ({ insert: { image: URL.createObjectURL(new Blob(['picture'], { type: 'image/png' })) } });

test('texts become paragraphs that show what was typed, pictures get addresses on the net', async () => {
  const result = await QuillTool.convertDeltaToString([
    { insert: '血压 <b> & "脉搏"' },
    { insert: '每日', attributes: { bold: true } },
    { insert: { image: 'http://a.cn/1.png?a="><script>' } },
    localPicture(),
    localPicture(),
    { retain: 3 },
    { insert: '\n' },
  ]);
  // Pictures are uploaded one after the other, so the first key belongs to the first local
  // picture. An upload in an earlier test would shift these places.
  const pictures = [...hospital.data.storage.objects.keys()].map((key) => `${hospital.url}/storage/${key}`);
  // Quotes stay as they are in text but are escaped inside src. The retain step leaves nothing
  // behind, and the first picture is the first uploaded one, not the one from a.cn.
  expect(result).toEqual([
    '<p>血压 &lt;b&gt; &amp; "脉搏"</p><p>每日</p><img src="http://a.cn/1.png?a=&quot;&gt;&lt;script&gt;">' +
      `<img src="${pictures[0]}"><img src="${pictures[1]}"><p>\n</p>`,
    pictures[0],
  ]);
});

test('a refused picture leaves no message to send', async () => {
  // A code other than 0 is an answer, so it ends in a toast and undefined; the status 500 below
  // makes the call throw instead.
  hospital.api.answerNext('common/upload', { code: 1 });
  expect(await QuillTool.convertDeltaToString([{ insert: '您好' }, localPicture(), { insert: '\n' }])).toBeUndefined();
  expect(overlay.toast?.text).toBe('图片上传失败');
});

test('a picture that finds no way to the server fails the conversion', async () => {
  hospital.api.answerNext('common/upload', { status: 500 });
  await expect(QuillTool.convertDeltaToString([localPicture()])).rejects.toThrow();
  // This one fails before any request, because the embed has no image text.
  await expect(QuillTool.convertDeltaToString([{ insert: { video: 'a' } }])).rejects.toThrow();
});
