import { nav, type Route } from './AppNavigator';

/** Where somebody types; a keyboard stands over the page while one has the focus. */
export const textFields = 'textarea, [contenteditable=true], input:not([type=radio], [type=checkbox], [type=range], [type=file])';

/** Longer than the tap that ends the typing. */
const nextLookMs = 500;

/** The doctor looks at that page: nothing lies over it or holds it, and he isn't typing there. */
export const isCalm = (page: Route | undefined): boolean =>
  !!page && nav.top === page && !nav.isBlocked() && !document.activeElement?.matches(textFields);

/**
 * The way for whatever opens without a tap: it never covers or closes what the doctor is writing, deciding or calling on.
 * It waits until he is back on the lowest page, or on one that he gives, and is dropped when that page closes. Several that
 * wait open one after the other:
 *
 *     await openWhenCalm(() => nav.openDialog(() => <News />).result);
 */
export async function openWhenCalm<T>(open: () => T | Promise<T>, page = nav.lowest): Promise<T | undefined> {
  let wasCalm = true;
  while (page?.isOpen) {
    const isCalmNow = isCalm(page);
    if (isCalmNow && wasCalm) return open();
    wasCalm = isCalmNow;
    await new Promise((resolve) => setTimeout(resolve, nextLookMs));
  }
  return undefined;
}
