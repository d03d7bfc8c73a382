/*
 * Keeps one shared client and two base addresses in static fields, which stay undefined until
 * `init` has run.
 */
import { HttpClient, type Interceptor } from './HttpClient';
import { sendThroughProxy } from '@/platform/httpProxy';

/** The one client that all doctor API traffic shares. */
export class HttpManagerClient {
  static clientDio: HttpClient;
  static clientBaseUrl: string;
  static shortClientBaseUrl: string;

  static init(baseUrl: string, interceptors: Interceptor[], proxy: string | null | undefined, shortBaseUrl: string): void {
    this.clientBaseUrl = baseUrl;
    this.shortClientBaseUrl = shortBaseUrl;
    this.clientDio = new HttpClient(interceptors);
    // Null, undefined and an empty string all leave the proxy unset.
    if (proxy) sendThroughProxy(proxy);
  }
}
