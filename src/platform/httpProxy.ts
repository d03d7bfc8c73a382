import { MethodChannel } from './MethodChannel';

/**
 * Sends the phone's traffic through a developer's proxy (host:port). A browser takes its proxy from its own settings,
 * so there this does nothing.
 */
export function sendThroughProxy(proxy: string): void {
  void new MethodChannel('network').invoke('setProxy', proxy).catch(() => undefined);
}
