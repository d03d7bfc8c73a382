import { App } from '@capacitor/app';

/** Tells when the app goes to the background and when it is back in front. Returns how to stop. */
export function onAppState(listener: (isActive: boolean) => void): () => void {
  const handle = App.addListener('appStateChange', ({ isActive }) => listener(isActive));
  return () => void handle.then((listening) => listening.remove());
}
