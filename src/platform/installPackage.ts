import { Filesystem } from '@capacitor/filesystem';
import { androidBridge } from './MethodChannel';
import { isAndroid } from './platform';

/** Has the phone install a downloaded package; a browser passes it on to the doctor as a file. */
export async function installPackage(path: string): Promise<void> {
  if (isAndroid) {
    await androidBridge.invoke('install', path);
    return;
  }
  const { data } = await Filesystem.readFile({ path });
  const link = document.createElement('a');
  link.href = `data:application/vnd.android.package-archive;base64,${data as string}`;
  link.download = path.slice(path.lastIndexOf('/') + 1);
  link.click();
  await Filesystem.deleteFile({ path });
}
