import { ConfigGlobal } from '@/core/config';
import { HttpClient, type HttpResponse } from '@/core/http/HttpClient';

/** The IM service knows nothing of the doctor API's sign-in, so its requests go without the shared interceptors. */
const client = new HttpClient([
  {
    onRequest(request) {
      request.headers['content-type'] = 'application/x-www-form-urlencoded';
      request.connectTimeoutMs = 30_000;
      request.receiveTimeoutMs = 30_000;
    },
  },
]);

export class ChatTool {
  static #roomTokenUrl: string | undefined;

  /** Stays the same for the whole run, whatever environment a developer picks later. */
  static get getRoomTokenUrl(): string {
    return (this.#roomTokenUrl ??= `${ConfigGlobal.imBaseUrl}/live/join`);
  }

  /** Asks for the token that admits the app to a consultation room; it stands in the answer's `data.token`. */
  static getToken(roomId: string, password: string): Promise<HttpResponse> {
    const query = { room_id: roomId, password, otp: '1' };
    return client.send({ method: 'POST', baseUrl: '', path: this.getRoomTokenUrl, query });
  }
}
