/*
 * Shows the signing service's web page and lets the rule in the arguments decide what going back
 * does. Addresses that the view wants to open pass through DoctorHelper together with this page's
 * route, so a result can be acted on while the view keeps loading.
 */
import { useEffect } from 'react';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { PermissionUtil } from '@/base_business/phone/permissions/PermissionUtil';
import { BackRule, type SigningArguments } from '@/base_business/web/signing/signing';
import { useWebPage } from '@/base_business/web/view/useWebPage';
import { WebPageFrame } from '@/base_business/web/view/WebPageFrame';
import { WebView } from '@/base_business/web/view/WebView';
import { logger } from '@/core/log/logger';
import { useRoute } from '@/core/navigation';
import { isAndroid } from '@/platform/platform';

/** Its signing includes a recorded video. */
const employmentAgreement = '互联网医院聘用协议';

/** A page of the signing service. The addresses that it goes to tell how a signature or a face check ended. */
export function WebViewSignPage({ url, title, ...options }: SigningArguments) {
  const route = useRoute();
  const { view, goBack } = useWebPage();

  // Only Android asks here, and only for the agreement whose signing records a video; a failed
  // request is logged and the page stays usable.
  useEffect(() => {
    if (!isAndroid || title !== employmentAgreement) return;
    PermissionUtil.requestPermissionNew(['microphone', 'camera']).catch(logger.error);
  }, [title]);

  // Under "stays" the tap does nothing, under "closes" the page goes at once; otherwise the web
  // history steps back first and the page closes when goBack reports no step.
  const back = async () => {
    if (options.canJustGoBack === BackRule.stays) return;
    if (options.canJustGoBack === BackRule.closes || !(await goBack())) route.close();
  };

  return (
    <WebPageFrame title={title} onBack={() => void back()}>
      <WebView
        {...view}
        initialUrl={url}
        mayRecord
        allowsInlineMediaPlayback
        navigationDelegate={(request) => {
          // The handler's result isn't used: whatever it makes of the address, the view goes on to
          // it.
          DoctorHelper.handlerResultUrl(request.url, options, { page: route, closesPage: true });
          return 'navigate';
        }}
      />
    </WebPageFrame>
  );
}
