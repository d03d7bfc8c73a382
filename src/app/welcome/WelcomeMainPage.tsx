import { TabFrame, tabHeads } from '../main/TabBar';
import { openSignIn } from './openSignIn';
import { WelcomeMainDemoPage } from './WelcomeMainDemoPage';

const tabs = [
  { ...tabHeads.home, page: <WelcomeMainDemoPage /> },
  { ...tabHeads.patients, page: null },
  { ...tabHeads.me, page: null },
];

/** The main page as a visitor sees it: every tab leads to the sign-in. */
export function WelcomeMainPage() {
  return <TabFrame tabs={tabs} selected={0} onSelect={openSignIn} />;
}
