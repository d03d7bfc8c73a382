import { homeApi } from '@/api_repository';
import { logger } from '@/core/log/logger';
import { stringifyJson } from '@/core/records';
import { ToastUtil } from '@/ui_kit';

/** One step of an editor's document. A picture is inserted as `{ image: address }`. */
export interface DeltaOperation {
  insert?: string | Record<string, unknown>;
  retain?: number;
  delete?: number;
  attributes?: Record<string, unknown>;
}

const escapeText = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');
const imageTag = (address: string) => `<img src="${escapeText(address).replaceAll('"', '&quot;')}">`;

export class QuillTool {
  /**
   * The document as HTML in which every picture has an address on the net, and the address of the first picture that
   * had to be uploaded for it ('' when none had). Nothing when a picture was refused: half a message must not be sent.
   */
  static async convertDeltaToString(document: readonly DeltaOperation[]): Promise<[html: string, firstPicture: string] | undefined> {
    logger.info('json:', stringifyJson(document));
    let html = '';
    let firstPicture = '';
    for (const { insert } of document) {
      if (typeof insert === 'string') {
        if (insert) html += `<p>${escapeText(insert)}</p>`;
      } else if (insert) {
        const { image } = insert;
        if (typeof image !== 'string') throw new Error('an embed without a picture');
        if (image.startsWith('http')) {
          html += imageTag(image);
          continue;
        }
        const { code, msg } = await homeApi.uploadImage(await readPicture(image));
        if (code !== 0) {
          ToastUtil.show('图片上传失败');
          return undefined;
        }
        html += imageTag(msg);
        firstPicture ||= msg;
      }
    }
    return [html, firstPicture];
  }
}

/** Pictures from the phone stand in the document under an address that only this app can read. */
async function readPicture(address: string): Promise<File> {
  const blob = await (await fetch(address)).blob();
  return new File([blob], `${crypto.randomUUID()}.${blob.type.split('/')[1] ?? 'jpg'}`, { type: blob.type });
}
