/*
 * Reduces Capacitor's network status to one word, asked for once or heard on each change; without
 * a connection it is 'none', whatever the type says.
 */
import { Network } from '@capacitor/network';

export type Connectivity = 'none' | 'wifi' | 'cellular' | 'unknown';

export async function currentConnectivity(): Promise<Connectivity> {
  const { connected, connectionType } = await Network.getStatus();
  return connected ? connectionType : 'none';
}

export function onConnectivityChange(listener: (connectivity: Connectivity) => void): () => void {
  const handle = Network.addListener('networkStatusChange', ({ connected, connectionType }) =>
    listener(connected ? connectionType : 'none'),
  );
  // The handle comes as a promise, so stopping early still removes the listener once it is
  // registered.
  return () => void handle.then((listening) => listening.remove());
}
