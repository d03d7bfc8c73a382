/*
 * Swaps the app's web pages for a bare one with a back button and a web view, once openBarePages
 * has run. What the page sends over its setTitle channel gathers in a shared list, and an address
 * it wants to visit goes to DoctorHelper before the delegate decides whether to load it.
 */
import { DoctorHelper } from '../../src/base_business/DoctorHelper';
import type { SigningArguments } from '../../src/base_business/signing/signing';
import { useWebPage } from '../../src/base_business/web_view/useWebPage';
import { WebView } from '../../src/base_business/web_view/WebView';
import { nav, useRoute } from '../../src/core/navigation';

export const received: string[] = [];

function Page({ args }: { args: SigningArguments }) {
  const route = useRoute();
  const { view, goBack } = useWebPage();
  const back = async () => {
    // The web view gets the first chance; the route closes only when goBack yields false.
    if (!(await goBack())) route.close();
  };
  return (
    <div style={{ display: 'flex', flexDirection: 'column', height: '100%' }}>
      <button onClick={() => void back()}>返回</button>
      <WebView
        {...view}
        initialUrl={args.url}
        javascriptChannels={[{ name: 'setTitle', onMessageReceived: ({ message }) => received.push(message) }]}
        navigationDelegate={({ url }) => {
          DoctorHelper.handlerResultUrl(url, route, args.pId ?? 0, args.comeType ?? 0, args.nvrCallbackInt, true);
          return url.includes('id=1') ? 'prevent' : 'navigate';
        }}
      />
    </div>
  );
}

/** Bare pages around the web view in place of the app's own. */
export function openBarePages(): void {
  // Kept before the assignment, as the new function would otherwise call itself without end.
  const resolve = nav.resolvePage;
  nav.resolvePage = (name, args) =>
    name.startsWith('/page_web_view') ? <Page args={args as SigningArguments} /> : resolve(name, args);
}
