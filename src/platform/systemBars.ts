import { MethodChannel } from './MethodChannel';
import { isAndroid, isIos } from './platform';

/** Lets the app draw under the status bar; a browser has none. */
export function styleSystemBars(): void {
  if (!isAndroid && !isIos) return;
  const style = isAndroid ? { statusBarColor: 'transparent' } : { style: 'light' };
  void new MethodChannel('system').invoke('setBars', style).catch(() => undefined);
}
