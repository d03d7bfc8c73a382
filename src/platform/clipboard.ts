import { Clipboard } from '@capacitor/clipboard';

/** Fails where the browser keeps its clipboard shut, such as on an address without https. */
export const copyText = (text: string): Promise<void> => Clipboard.write({ string: text });
