import { useRef, useState } from 'react';
import { prescriptionApi } from '@/api_repository';
import { unsentPlans } from '@/base_business/care/prescriptions/unsentPlans';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { isServerPage } from '@/base_business/web/addresses/HtmlProtocolHelper';
import { useWebPage } from '@/base_business/web/view/useWebPage';
import { WebPageFrame } from '@/base_business/web/view/WebPageFrame';
import { WebView } from '@/base_business/web/view/WebView';
import { complaintOf, outcomeOf } from '@/core/ask';
import { nav, useRoute } from '@/core/navigation';
import { queryOf } from '@/core/utils/queryOf';
import { ToastUtil } from '@/ui_kit';
import { isInteger, objectIn } from './messages';
import { decideNavigation } from './questionnaire';

export interface WebPageArguments {
  url: string;
  /** When empty, the web page names itself. */
  title: string;
  /** "1": going back closes the page, whatever the web page's history holds. */
  closeForce?: string;
}

/**
 * A web page. The scripts of the server's own may ask the app for a few things in the doctor's name; a link or a notification
 * can open any other, which is only shown.
 */
export function WebViewPage({ url, title: givenTitle, closeForce }: WebPageArguments) {
  const route = useRoute();
  const { view, goBack } = useWebPage();
  const [titles, setTitles] = useState<string[]>([]);
  const address = useRef(url);

  const back = async () => {
    if (closeForce === '1' || !(await goBack())) route.close();
    else if (!givenTitle) setTitles((former) => (former.length > 1 ? former.slice(0, -1) : former));
  };

  const editPrescription = async (message: string) => {
    // The page sends the object between quotes.
    const rpId = objectIn(message.slice(1, -1))?.rpId;
    if (!isInteger(rpId)) return;
    const outcome = await outcomeOf(() => prescriptionApi.getPrescriptionOrder(rpId));
    if (nav.top !== route) return;
    if (outcome.kind === 'ok') void nav.replace('/page_medicine_detail_edit', outcome.answer.data ?? '', route);
    else if (outcome.kind === 'refused') ToastUtil.show(complaintOf(outcome));
  };

  const changeTitle = (message: string) => {
    const title = objectIn(message)?.title;
    if (typeof title === 'string') setTitles((former) => [...former, title]);
  };

  const sendPlan = async (message: string) => {
    const plan = objectIn(message);
    if (!plan) {
      ToastUtil.show('数据错误');
      return;
    }
    const { dpId, patientAccountId, patientId } = plan;
    if (!isInteger(dpId) || !isInteger(patientAccountId) || !isInteger(patientId)) return;
    const sent = await sendOnce({
      name: `plan ${dpId} to patient ${patientId}`,
      content: {},
      send: () => prescriptionApi.sendRpMsg({ dpId, patientAccountId, patientId }),
      outlivesSignOut: true,
    });
    if (!sent) return;
    unsentPlans.remove(queryOf(url).get('prescriptionId'));
    ToastUtil.show('发送成功');
    if (nav.top === route) nav.popUntil('/');
  };

  /** The view may have wandered off to a stranger's page, which must not act for the doctor. */
  const channel = (name: string, act: (message: string) => unknown) => ({
    name,
    onMessageReceived: ({ message }: { message: string }) => {
      if (message && isServerPage(address.current)) void act(message);
    },
  });

  return (
    <WebPageFrame title={titles.at(-1) ?? givenTitle} onBack={() => void back()}>
      <WebView
        {...view}
        initialUrl={url}
        userAgent="nvr_app"
        allowsInlineMediaPlayback
        javascriptChannels={
          isServerPage(url)
            ? [
                channel('prescriptionEditById', editPrescription),
                channel('setTitle', changeTitle),
                channel('illnessPlanSendToPatient', sendPlan),
              ]
            : []
        }
        onPageStarted={(started) => {
          address.current = started;
        }}
        navigationDelegate={(request) => decideNavigation(request.url, route)}
      />
    </WebPageFrame>
  );
}
