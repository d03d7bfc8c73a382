/*
 * Brings the app up: guards and system bars first, then the configuration, then the route resolver
 * and the first page. Any failure in the later steps puts the failure page into the same root.
 */
import { createRoot } from 'react-dom/client';
import { UserBaseModel } from '@/api_repository/models';
import { ConfigGlobal } from '@/core/config';
import { HeaderInterceptors } from '@/core/http/HeaderInterceptors';
import { LogsInterceptors } from '@/core/http/LogsInterceptors';
import { nav } from '@/core/navigation';
import { followBackKey } from '@/core/navigation/browserBack';
import { afterPaint, followScreenSize } from '@/core/screen';
import { styleSystemBars } from '@/platform/systemBars';
import { ErrorInterceptors } from './ErrorInterceptors';
import { guard, recordError } from './errors';
import { MyApp } from './MyApp';
import { RouteConfig } from './RouteConfig';
import { StartFailed } from './StartFailed';
import { provideVideoLayer } from './video_layer/webVideoLayer';

/** Everything from here on runs under the error guard; the first screen waits for the configuration. */
export async function start(): Promise<void> {
  // Comes first so that errors in the steps below are recorded too.
  guard();
  followScreenSize();
  styleSystemBars();
  provideVideoLayer();
  const root = createRoot(document.getElementById('app')!, { onUncaughtError: recordError });
  try {
    await ConfigGlobal.init({
      interceptors: [
        new LogsInterceptors(),
        new ErrorInterceptors(
          () => nav.reset('/login'),
          () => undefined,
        ),
        new HeaderInterceptors(),
      ],
      readUser: (json) => UserBaseModel.fromJson(json),
    });
    // Set before the first reset, so the resolver is there when the first page is named.
    nav.resolvePage = RouteConfig.generateRoute;
    nav.reset('/');
    root.render(<MyApp />);
    afterPaint(() => followBackKey(nav));
  } catch (error) {
    // A caught error never reaches the window's listeners, so it is recorded by hand.
    recordError(error);
    root.render(<StartFailed />);
  }
}
