import { nav } from '@/core/navigation';
import { isAndroid } from '@/platform/platform';

/** Shows a page of the server's. Without a title the page names itself by the "name" in its address. Resolves when it closes. */
export const openWebPage = (title: string, url: string): Promise<unknown> =>
  nav.push(isAndroid ? '/page_inapp_web_view' : '/page_web_view', { title, url });
