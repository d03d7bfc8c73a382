import { existsSync, readFileSync, writeFileSync } from 'node:fs';

/**
 * Capacitor runs this whenever it brings the app to a phone's project: a phone opens nothing to an app that doesn't name
 * it. What stands there already, perhaps in other words, stays.
 */
const android = {
  CAMERA: '',
  RECORD_AUDIO: '',
  MODIFY_AUDIO_SETTINGS: '',
  READ_EXTERNAL_STORAGE: 'android:maxSdkVersion="32"',
  WRITE_EXTERNAL_STORAGE: 'android:maxSdkVersion="29"',
  POST_NOTIFICATIONS: '',
  REQUEST_INSTALL_PACKAGES: '',
  // Headsets, in calls.
  BLUETOOTH: 'android:maxSdkVersion="30"',
  BLUETOOTH_CONNECT: '',
  BLUETOOTH_SCAN: 'android:usesPermissionFlags="neverForLocation"',
};
const ios = {
  NSCameraUsageDescription: '用于与患者视频通话、拍摄资料和扫描二维码',
  NSMicrophoneUsageDescription: '用于与患者通话和发送语音消息',
  NSPhotoLibraryUsageDescription: '用于选择要上传或发送的图片',
  NSPhotoLibraryAddUsageDescription: '用于保存二维码名片等图片',
  NSBluetoothAlwaysUsageDescription: '用于通话时使用蓝牙耳机',
};

/** Adds a line for each name that the file doesn't have, before the mark that ends the list. */
function complete(file, entries, end, lineOf) {
  if (!existsSync(file)) return;
  const text = readFileSync(file, 'utf8');
  const lines = Object.entries(entries).flatMap(([name, value]) => (new RegExp(`\\b${name}\\b`).test(text) ? [] : lineOf(name, value)));
  const at = text.lastIndexOf(end);
  if (at < 0) throw new Error(`${file} has no ${end}`);
  if (lines.length > 0) writeFileSync(file, `${text.slice(0, at)}${lines.join('')}${text.slice(at)}`);
}

complete('android/app/src/main/AndroidManifest.xml', android, '</manifest>', (name, limit) => {
  return `    <uses-permission android:name="android.permission.${name}"${limit && ` ${limit}`} />\n`;
});
complete('ios/App/App/Info.plist', ios, '</dict>', (name, reason) => `\t<key>${name}</key>\n\t<string>${reason}</string>\n`);
