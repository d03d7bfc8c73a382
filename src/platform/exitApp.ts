import { App } from '@capacitor/app';
import { isAndroid, isPhone } from './platform';

/** Ends the app where the phone allows that: on iOS only the doctor can. */
export function exitApp(): void {
  if (isAndroid) void App.exitApp();
  if (isPhone) return;
  window.close();
  // A tab that the doctor opened stays open; the app leaves it.
  location.replace('about:blank');
}
