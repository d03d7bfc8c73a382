import { homeApi } from '@/api_repository';
import { ask } from '@/core/ask';
import { phonePictures } from '@/ui_kit/editor/phonePictures';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';

/** One step of an editor's document. A picture is inserted as `{ image: address }`. */
export interface DeltaOperation {
  insert?: string | Record<string, unknown>;
  retain?: number;
  delete?: number;
  attributes?: Record<string, unknown>;
}

/** A run of text, or a picture that everybody can read. */
export type PublishedPart = { text: string } | { image: string };

export interface PublishedDocument {
  parts: PublishedPart[];
  /** The first picture that came from the phone; empty when none did. */
  firstPicture: string;
}

/**
 * The document with every picture on the net, for the feature to write in its own format: `escapeHtml` and `imageTag`
 * help. Nothing when a picture was refused, which the doctor has been told: half a document must not be sent. Throws
 * without a network.
 */
export async function publishPictures(document: readonly DeltaOperation[]): Promise<PublishedDocument | undefined> {
  const parts: PublishedPart[] = [];
  let firstPicture = '';
  for (const { insert } of document) {
    if (typeof insert === 'string') {
      if (insert) parts.push({ text: insert });
    } else if (insert) {
      const { image } = insert;
      if (typeof image !== 'string') throw new Error('an embed without a picture');
      const isOnNet = image.startsWith('http');
      const address = isOnNet ? image : await publish(image);
      if (!address) {
        ToastUtil.show('图片上传失败');
        return undefined;
      }
      if (!isOnNet) firstPicture ||= address;
      parts.push({ image: address });
    }
  }
  return { parts, firstPicture };
}

/** For a page that is about to send the document: whatever keeps it from that has been said. */
export async function publishOrTell(document: readonly DeltaOperation[]): Promise<PublishedDocument | undefined> {
  const answer = await ask(async () => ({ code: 0, published: await publishPictures(document) }), { loading: true });
  return answer?.published;
}

async function publish(picture: string): Promise<string | undefined> {
  const known = phonePictures.get(picture);
  if (known) return known;
  const { code, msg } = await homeApi.uploadImage(await readPicture(picture));
  if (code !== 0) return undefined;
  phonePictures.set(picture, msg);
  return msg;
}

/** Pictures from the phone stand in the document under an address that only this app can read. */
async function readPicture(address: string): Promise<File> {
  const blob = await (await fetch(address)).blob();
  return new File([blob], `${crypto.randomUUID()}.${blob.type.split('/')[1] ?? 'jpg'}`, { type: blob.type });
}
