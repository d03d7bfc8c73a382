import { App } from '@capacitor/app';
import { MethodChannel } from './MethodChannel';
import { isAndroid, isPhone } from './platform';

/** Ends the app. Fails where only the doctor can do that. */
export async function exitApp(): Promise<void> {
  if (isAndroid) return App.exitApp();
  // iOS gives its plugins no way to do it; the app's own native side has one.
  if (isPhone) return void (await new MethodChannel('system').invoke('exitApp'));
  window.close();
  // A tab that the doctor opened stays open; the app leaves it.
  location.replace('about:blank');
}
