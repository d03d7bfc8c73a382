/*
 * Renders one button through antd-mobile, MobX and React. The cold start bench waits for a button
 * named exactly 登录, so the label must stay.
 */
import { ConfigProvider } from 'antd-mobile';
import zhCN from 'antd-mobile/es/locales/zh-CN';
import { observable } from 'mobx';
import { observer } from 'mobx-react-lite';
import { createRoot } from 'react-dom/client';

const page = observable({ label: '登录' });
const EmptyPage = observer(() => <button type="button">{page.label}</button>);

createRoot(document.getElementById('app')!).render(
  <ConfigProvider locale={zhCN}>
    <EmptyPage />
  </ConfigProvider>,
);
