/*
 * Marks a request with its sign-in, platform and app version before `HttpClient` transfers it.
 */
import { isIos } from '@/platform/platform';
import { ConfigGlobal } from '../config/ConfigGlobal';
import { session } from '../config/session';
import type { HttpRequest, Interceptor } from './HttpClient';

export class HeaderInterceptors implements Interceptor {
  onRequest(request: HttpRequest): void {
    request.session = session.current;
    request.headers.token = request.session.token ?? '';
    request.headers.phone = isIos ? 'ios' : 'android';
    request.headers.version = ConfigGlobal.appVersionName;
    // `HttpClient` starts from 0, no limit; a phone gets 60 s until the answer begins.
    request.connectTimeoutMs = 30_000;
    request.receiveTimeoutMs = 30_000;
  }
}
