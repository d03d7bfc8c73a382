import { CommonFileModel } from '@/api_repository/models';
import { nav } from '@/core/navigation';

/** The last part of a file's name or address, with its dot. */
export const extensionOf = (name: string): string => /\.[^./]+$/.exec(name)?.[0].toLowerCase() ?? '';

const isPicture = (name: string) => ['.jpg', '.jpeg', '.png'].includes(extensionOf(name));

/** The addresses of a text that lists them, as the server keeps them: "a.pdf,b.docx" or "a.pdf,b.docx,". */
export function readAddresses(text = ''): string[] {
  const addresses = text.split(',');
  return addresses.at(-1) ? addresses : addresses.slice(0, -1);
}

/** `inLowerCase` is how reports name their files. */
export const readAttachments = (addresses: string | undefined, { inLowerCase = false } = {}): CommonFileModel[] =>
  readAddresses(addresses).map((url) => {
    const name = nameOf(url);
    return new CommonFileModel({ name: inLowerCase ? name.toLowerCase() : name, url });
  });

export const joinAddresses = (addresses: readonly string[]): string => addresses.map((one) => one.replaceAll(',', '%2C')).join();

/** The form that ends every address with a ",". */
export const writeAttachments = (files: readonly CommonFileModel[]): string => files.map(({ url }) => `${joinAddresses([url])},`).join('');

function nameOf(address: string): string {
  const name = address.slice(address.lastIndexOf('/') + 1) || '无效附件';
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}

/** Documents open in the server's rendering, pictures as they are. A file without an address doesn't open. */
export function openAttachment({ name, url }: CommonFileModel): void {
  if (!url) return;
  void nav.push(isPicture(url) ? '/page_pic_view' : '/pageWebViewToReport', { title: name, url });
}
