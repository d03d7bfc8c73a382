import { Directory, Encoding, Filesystem } from '@capacitor/filesystem';
import { isAndroid } from './platform';

/** Adds to a text file that a developer can fetch from the phone: the external folder, or the documents without one. */
export async function appendToFile(path: string, data: string): Promise<void> {
  const directory = isAndroid ? Directory.External : Directory.Documents;
  await Filesystem.appendFile({ path, data, directory, encoding: Encoding.UTF8 });
}
