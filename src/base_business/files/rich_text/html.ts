export const escapeHtml = (text: string): string => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

/** `end` is "/>" where the readers of a format look for it. */
export const imageTag = (address: string, end: '>' | '/>' = '>'): string => `<img src="${escapeHtml(address).replaceAll('"', '&quot;')}"${end}`;
