import { useWebPage } from '@/base_business/web/view/useWebPage';
import { WebPageFrame } from '@/base_business/web/view/WebPageFrame';
import { WebView } from '@/base_business/web/view/WebView';
import { useRoute } from '@/core/navigation';
import { decideNavigation } from './questionnaire';
import { titleIn } from './titleIn';
import type { WebPageArguments } from './WebViewPage';

/** A web page that knows the phone's browser and the app by the user agent, and is named by its address. */
export function InAppWebViewPage({ url, title, closeForce }: WebPageArguments) {
  const route = useRoute();
  const { view, goBack } = useWebPage();
  const back = async () => {
    if (closeForce === '1' || !(await goBack())) route.close();
  };
  return (
    <WebPageFrame title={titleIn(url) ?? title} onBack={() => void back()}>
      <WebView
        {...view}
        initialUrl={url}
        userAgent={`${navigator.userAgent} nvr_app`}
        allowsInlineMediaPlayback
        navigationDelegate={(request) => decideNavigation(request.url, route)}
      />
    </WebPageFrame>
  );
}
