import { TabFrame } from '../main/TabBar';
import { openSignIn } from './openSignIn';
import { WelcomeMainDemoPage } from './WelcomeMainDemoPage';

const tabs = [
  {
    key: 'home',
    label: '工作室',
    pictures: { normal: 'images/page_main_tab_normal.png', selected: 'images/page_main_tab_selected.png' },
    page: <WelcomeMainDemoPage />,
  },
  {
    key: 'patients',
    label: '我的患者',
    pictures: { normal: 'images/page_patient_tab_normal.png', selected: 'images/page_patient_tab_selected.png' },
    page: null,
  },
  {
    key: 'me',
    label: '个人中心',
    pictures: { normal: 'images/page_me_tab_normal.png', selected: 'images/page_me_tab_selected.png' },
    page: null,
  },
];

/** The main page as a visitor sees it: every tab leads to the sign-in. */
export function WelcomeMainPage() {
  return <TabFrame tabs={tabs} selected={0} onSelect={openSignIn} />;
}
