import { isAndroid, isIos } from '@/platform/platform';
import { parseJson, stringifyJson, type Json, type JsonObject } from '../records/json';

/**
 * On phones the Capacitor bridge replaces `fetch`, so that requests know no cross-origin rules. It hands over the answers
 * to GET as they came, but reads all other JSON and writes it anew, which changes large ids and the order of keys. Here
 * every answer keeps its text.
 */
export const phoneFetch = (address: string, options: RequestInit): Promise<Response> =>
  isIos && options.method !== 'GET' ? fetchAsIosGets(address, options) : fetch(address, options);

const interceptor = '/_capacitor_http_interceptor_';

/** The road of the GETs takes other requests as well, as long as their body is plain data. */
async function fetchAsIosGets(address: string, options: RequestInit): Promise<Response> {
  const { getServerUrl } = (window as unknown as { Capacitor: { getServerUrl: () => string } }).Capacitor;
  const request = new Request(address, options);
  return fetch(`${getServerUrl()}${interceptor}?u=${encodeURIComponent(address)}`, {
    ...options,
    headers: request.headers,
    body: options.body && (await request.arrayBuffer()),
  });
}

/** The server's own address of an answer that came through the bridge. */
export function answeredAddress(address: string): string {
  return (address.includes(interceptor) && new URL(address).searchParams.get('u')) || address;
}

interface AndroidBridge {
  onmessage: (message: { data: string }) => void;
}

const androidBridge = (globalThis as { androidBridge?: AndroidBridge }).androidBridge;
if (isAndroid && androidBridge) keepAnswerTexts(androidBridge);

/** Android's native side keeps ids and order; only the bridge's script loses them when it reads the message. */
function keepAnswerTexts(bridge: AndroidBridge): void {
  const receive = bridge.onmessage;
  bridge.onmessage = ({ data }) => receive({ data: data.includes('"pluginId":"CapacitorHttp"') ? withText(data) : data });
}

/** The script leaves an answer alone that is text and has no content type under the names that it knows. */
function withText(message: string): string {
  const result = parseJson(message) as JsonObject;
  const answer = result.data as JsonObject | undefined;
  if (!answer || typeof answer.data === 'string') return message;
  const headers = Object.entries(answer.headers as JsonObject).map(([name, value]) => [name.toUpperCase(), value] as const);
  return stringifyJson({ ...result, data: { ...answer, headers: Object.fromEntries<Json>(headers), data: stringifyJson(answer.data) } });
}
