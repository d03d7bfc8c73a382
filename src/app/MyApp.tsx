/*
 * Puts the app together: Chinese texts for antd-mobile, the navigator with an error boundary
 * around each page, and the overlays beside it, outside those boundaries, so a failed page doesn't
 * take them down.
 */
import { ConfigProvider } from 'antd-mobile';
import zhCN from 'antd-mobile/es/locales/zh-CN';
import { nav } from '@/core/navigation';
import { NavigatorView } from '@/core/navigation/NavigatorView';
import { OverlayView } from '@/core/overlay';
import { PageErrorBoundary } from './PageErrorBoundary';
import './app.css';

export function MyApp() {
  return (
    <ConfigProvider locale={zhCN}>
      <NavigatorView
        navigator={nav}
        frame={(page) => <PageErrorBoundary>{page}</PageErrorBoundary>}
      />
      <OverlayView />
    </ConfigProvider>
  );
}
