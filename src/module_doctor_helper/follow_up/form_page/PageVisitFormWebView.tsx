import { useWebPage } from '@/base_business/web/view/useWebPage';
import { WebPageFrame } from '@/base_business/web/view/WebPageFrame';
import { WebView } from '@/base_business/web/view/WebView';
import { SurfaceAndroidWebView } from '@/base_business/web/view/WebViewPlatform';
import { logger } from '@/core/log/logger';
import { useRoute } from '@/core/navigation';
import { isAndroid } from '@/platform/platform';

export interface VisitFormArguments {
  title: string;
  url: string;
}

if (isAndroid) WebView.platform = SurfaceAndroidWebView;

/** Links into the app have no place in a form. */
const ownScheme = 'nvrdoctorapp://';
/** Where a form goes when it has been handed in. */
const goalOfForms = 'visitGoBack';

/** A follow-up's form, a web page of the server's; closes with "formBack" when it has been handed in. */
export function PageVisitFormWebView({ title, url }: VisitFormArguments) {
  const page = useRoute<string>();
  const { view, goBack } = useWebPage();
  const back = async () => {
    if (!(await goBack())) page.close();
  };
  return (
    <WebPageFrame title={title} onBack={() => void back()}>
      <WebView
        {...view}
        initialUrl={url}
        userAgent="nvr_visit_form"
        debuggingEnabled={import.meta.env.DEV}
        navigationDelegate={({ url }) => {
          // What follows the path may hold the patient's answers.
          logger.info(`url:::  ${url.split('?', 1)[0]}`);
          if (url.startsWith(ownScheme)) {
            logger.info(`即将打开 ${ownScheme}`);
            return 'prevent';
          }
          if (url.includes(goalOfForms)) page.close('formBack');
          return 'navigate';
        }}
      />
    </WebPageFrame>
  );
}
