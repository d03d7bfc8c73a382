/*
 * Shows a web page inside the app, with a button in the bar that leads to the schedule. The back
 * arrow first goes back within the web page.
 */
import { useState } from 'react';
import { HtmlProtocolHelper } from '@/base_business/web/addresses/HtmlProtocolHelper';
import { useWebPage } from '@/base_business/web/view/useWebPage';
import { WebPageFrame } from '@/base_business/web/view/WebPageFrame';
import { WebView } from '@/base_business/web/view/WebView';
import { nav, useRoute } from '@/core/navigation';

/** The doctor's own page as his patients see it. */
export function MyDetailPage() {
  const route = useRoute();
  const { view, goBack } = useWebPage();
  // Worked out once, so that a later render can't hand the view another address.
  const [address] = useState(() => HtmlProtocolHelper.getDoctorHome());

  const back = async () => {
    // Closes the route only when the web page had nothing to go back to.
    if (!(await goBack())) route.close();
  };

  return (
    <WebPageFrame title="个人主页" onBack={() => void back()} action={{ text: '排班设置', onTap: () => void nav.push('page_Calendar') }}>
      <WebView {...view} initialUrl={address} />
    </WebPageFrame>
  );
}
