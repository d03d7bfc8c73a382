import { CommonFileModel } from '@/api_repository/models';
import { overlay } from '@/core/overlay';
import { pickFiles } from '@/platform/filePicker';
import { uploadToStorage } from '../cloud_storage/uploadToStorage';
import { extensionOf } from './attachment';

export const mostAttachments = 5;
export const tooManyAttachments = `最多添加${mostAttachments}个文件`;
const mostMegabytes = 30;
const documents = ['.pdf', '.doc', '.docx'];
const pictures = ['.png', '.jpg', '.jpeg'];

interface Options {
  /** Lets the doctor choose pictures too. */
  withPictures?: boolean;
  /** Said when there are as many as there may be. */
  limitText?: string;
}

/**
 * Lets the doctor choose a file and uploads it. Nothing when he chose none, or when he has been told why it can't be added.
 *
 *     const file = await addAttachment(files.length);
 *     if (file) setFiles((present) => [...present, file]);
 */
export async function addAttachment(
  present: number,
  { withPictures = false, limitText = tooManyAttachments }: Options = {},
): Promise<CommonFileModel | undefined> {
  if (present >= mostAttachments) {
    overlay.showToast(limitText);
    return undefined;
  }
  const kinds = withPictures ? [...documents, ...pictures] : documents;
  overlay.settle();
  const [file] = await pickFiles({ accept: kinds.join() });
  if (!file) return undefined;
  // Some phones let the doctor choose any file.
  if (!kinds.includes(extensionOf(file.name))) overlay.showToast(`仅支持${kinds.map((kind) => kind.slice(1)).join('、')}文件`);
  else if (file.size > mostMegabytes * 1024 * 1024) overlay.showToast(`文件大小不能超过${mostMegabytes}MB`);
  else return upload(file);
  return undefined;
}

async function upload(file: File): Promise<CommonFileModel | undefined> {
  const url = await overlay.during(uploadToStorage(file), '上传中', { untilClosed: true });
  return url ? new CommonFileModel({ name: file.name, url }) : undefined;
}
