import { App } from '@capacitor/app';
import { isPhone } from './platform';

let launch: Promise<string | undefined> | undefined;
let isLaunchRepeated = false;

/** The link that started the app. In a browser that is the page's own address, where it has a query. */
export function launchLink(): Promise<string | undefined> {
  return (launch ??= readLaunchLink());
}

async function readLaunchLink(): Promise<string | undefined> {
  if (!isPhone) return location.search ? location.href : undefined;
  return (await App.getLaunchUrl())?.url;
}

/** Links that arrive while the app runs. Returns how to stop. */
export function onLink(listener: (link: string) => void): () => void {
  const handle = App.addListener('appUrlOpen', ({ url }) => {
    void isRepeatedLaunch(url).then((isRepeated) => !isRepeated && listener(url));
  });
  return () => void handle.then((listening) => listening.remove());
}

/** The phone reports the link that started the app a second time, as if it had arrived later. */
async function isRepeatedLaunch(url: string): Promise<boolean> {
  const isRepeated = !isLaunchRepeated && url === (await launchLink().catch(() => undefined));
  isLaunchRepeated ||= isRepeated;
  return isRepeated;
}
