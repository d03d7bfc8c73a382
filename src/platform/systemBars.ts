import { MethodChannel } from './MethodChannel';
import { isAndroid, isPhone } from './platform';

/** Lets the app draw under the status bar; a browser has none. */
export function styleSystemBars(): void {
  if (!isPhone) return;
  const style = isAndroid ? { statusBarColor: 'transparent' } : { style: 'light' };
  void new MethodChannel('system').invoke('setBars', style).catch(() => undefined);
}
