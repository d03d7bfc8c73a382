import { CommonFileModel } from '@/api_repository/models';
import { nav } from '@/core/navigation';

/** The last part of a file's name or address, with its dot. */
export const extensionOf = (name: string): string => /\.[^./]+$/.exec(name)?.[0].toLowerCase() ?? '';

const isPicture = (name: string) => ['.jpg', '.jpeg', '.png'].includes(extensionOf(name));

/** The files of a text that lists their addresses, as the server keeps them: "a.pdf,b.docx" or "a.pdf,b.docx,". */
export function readAttachments(addresses: string | undefined): CommonFileModel[] {
  return (addresses ?? '')
    .split(',')
    .filter(Boolean)
    .map((url) => new CommonFileModel({ name: nameOf(url), url }));
}

function nameOf(address: string): string {
  const name = address.slice(address.lastIndexOf('/') + 1);
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

/** Documents open in the server's rendering, pictures as they are. */
export function openAttachment({ name, url }: CommonFileModel): void {
  void nav.push(isPicture(url) ? '/page_pic_view' : '/pageWebViewToReport', { title: name, url });
}
