import { appendToFile } from '@/platform/files';

let written: Promise<void> = Promise.resolve();

export class FileUtil {
  /** Adds to the crash file, one text after the other: appending reads the file and writes it anew in a browser. */
  static saveValue(text: string): Promise<void> {
    return (written = written.then(() => appendToFile('crash.txt', text)).catch(() => undefined));
  }
}
