/*
 * Plays the native side of a Capacitor phone for an app that runs in an ordinary browser page.
 * openNativeSide puts the objects the bridge expects into the page; its messages pass through
 * askPhone to the handlers in the test's process, and answers return through hearPhone.
 * Preferences are answered in the page itself. Requests reach the server by two ways: as
 * CapacitorHttp.request through sendNatively, or through the route on serverUrl. Handlers, calls
 * and listeners belong to one playPhone call, so tests do not affect each other.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { parseJson, stringifyJson, type Json } from '../src/core/records/json';

/**
 * With never as parameter, handlers of any options type fit; the price is the cast where one is
 * called.
 */
type Handler = (options: never) => unknown;

interface Call {
  pluginId: string;
  methodName: string;
  callbackId: string;
  options: Record<string, unknown>;
}

/** The native side of a phone on which the app runs. */
export interface Phone {
  /** What the app has asked of it, as "Camera.getPhoto". */
  readonly calls: { name: string; options: Record<string, unknown> }[];
  /** Answers a method of a plugin in another way from now on; what is thrown refuses the call. */
  answer(name: string, handler: Handler): void;
  /** Reports an event to whoever listens, such as ("App.appStateChange", { isActive: true }). */
  report(event: string, data: unknown): Promise<void>;
}

const serverUrl = 'https://localhost';
/**
 * Read when the module loads, with a path relative to the working directory, so the tests have to
 * start from the project's root. Both platforms use this script.
 */
const bridgeScript = readFileSync('node_modules/@capacitor/android/capacitor/src/main/assets/native-bridge.js', 'utf8');
const photo = readFileSync('test/pictures/qr-code.png');

/** A phone whose doctor agrees to everything. Preferences stay in the page, where the tests put and read them. */
const usualAnswers: Record<string, Handler> = {
  'App.getInfo': () => ({ name: 'Nuvarel', id: 'com.nuvarel.doctor', build: '1', version: '1.0.0' }),
  'App.getLaunchUrl': () => null,
  'App.exitApp': () => undefined,
  'Camera.checkPermissions': () => ({ camera: 'granted', photos: 'granted' }),
  'Camera.requestPermissions': () => ({ camera: 'granted', photos: 'granted' }),
  'Camera.getPhoto': () => ({ webPath: `${serverUrl}/_capacitor_file_/photo.png`, format: 'png', saved: false }),
  'Device.getId': () => ({ identifier: 'phone-1' }),
  'Device.getInfo': () => ({ model: 'P1', manufacturer: 'Maker', operatingSystem: '', osVersion: '17' }),
  'Filesystem.appendFile': () => undefined,
  'Filesystem.checkPermissions': () => ({ publicStorage: 'granted' }),
  'Filesystem.requestPermissions': () => ({ publicStorage: 'granted' }),
  'Filesystem.readdir': () => ({ files: [] }),
  'Media.createAlbum': () => undefined,
  'Media.getAlbumsPath': () => ({ path: '/media' }),
  'Media.savePhoto': () => ({}),
  'NativeChannels.invoke': () => ({ result: null }),
  'NativeChannels.reply': () => undefined,
  'NativeViews.create': () => ({ id: 1 }),
  'NativeViews.place': () => undefined,
  'NativeViews.remove': () => undefined,
  'Network.getStatus': () => ({ connected: true, connectionType: 'wifi' }),
};

/**
 * Lets the page's app run as on a phone: with the real script of the Capacitor bridge, whose native side is played here.
 * To be called before the page opens.
 */
export async function playPhone(page: Page, platform: 'android' | 'ios'): Promise<Phone> {
  const answers = { ...usualAnswers, 'CapacitorHttp.request': (request: HttpCall) => sendNatively(platform, request) };
  const handlers = new Map<string, Handler>(Object.entries(answers));
  const calls: Phone['calls'] = [];
  const listeners = new Map<string, Call>();

  await page.exposeFunction('askPhone', async (message: string) => {
    const call = JSON.parse(message) as Call;
    const name = `${call.pluginId}.${call.methodName}`;
    if (call.methodName === 'addListener') {
      // The callback id keeps several listeners of one event apart, as in "App.backButton#7". The
      // whole call is kept because report needs its id to answer.
      listeners.set(`${call.pluginId}.${call.options.eventName as string}#${call.callbackId}`, call);
      return undefined;
    }
    if (call.methodName === 'removeListener') {
      // The id in the options is that of the earlier addListener call; the removal message's own
      // callbackId would find nothing.
      listeners.delete(`${call.pluginId}.${call.options.eventName as string}#${call.options.callbackId as string}`);
      return undefined;
    }
    // Noted before the handler runs, so refused and unfinished calls count too. Listener calls
    // have returned above and do not appear.
    calls.push({ name, options: call.options });
    try {
      // A method without a handler succeeds with no data. Awaiting here lets a handler be plain or
      // async, and brings its failure to the catch below.
      const data = await handlers.get(name)?.(call.options as never);
      return stringifyJson({ ...call, options: undefined, success: true, data });
    } catch (error) {
      return stringifyJson({ ...call, options: undefined, success: false, error: { message: (error as Error).message } });
    }
  });
  await page.route(`${serverUrl}/**`, async (route) => {
    const request = route.request();
    // The address the app really wants stands in the parameter u. Any request without it gets the
    // photo, whatever its path.
    const address = new URL(request.url()).searchParams.get('u');
    const allowed = { 'access-control-allow-origin': '*' };
    if (!address) return route.fulfill({ body: photo, contentType: 'image/png', headers: allowed });
    try {
      // Android's web view gives the native side no bodies.
      const body = platform === 'ios' ? (request.postDataBuffer() ?? undefined) : undefined;
      // The host header names the intercepted address, not the server that is now asked.
      const { host: _, ...headers } = request.headers();
      const answer = await fetch(address, { method: request.method(), headers, body: body && new Uint8Array(body) });
      const contentType = answer.headers.get('content-type') ?? '';
      // Only status, content type and body are passed on, with the header that lets a page of
      // another origin read them.
      await route.fulfill({ status: answer.status, contentType, headers: allowed, body: Buffer.from(await answer.arrayBuffer()) });
    } catch {
      // A server that cannot be reached becomes a failed request in the page. The abort may fail
      // itself when the page is already closed, which is of no interest.
      await route.abort().catch(() => undefined);
    }
  });
  // The page learns the method names now. A name first given to answer later gets a handler, but
  // is not announced to the bridge.
  const setUp = JSON.stringify({ platform, serverUrl, methods: Object.keys(answers) });
  // The function travels as source text, so it can use nothing of this module at run time: what it
  // needs comes in as JSON.
  await page.addInitScript({ content: `(${openNativeSide.toString()})(${setUp});\n${bridgeScript}` });

  return {
    calls,
    answer: (name, handler) => void handlers.set(name, handler),
    async report(event, data) {
      // The # ends the event's name, so an event is not confused with a longer one that begins
      // alike. With no listener, nothing is sent.
      const called = [...listeners].filter(([name]) => name.startsWith(`${event}#`));
      const messages = called.map(([, call]) => ({ ...call, success: true, save: true, data }));
      await page.evaluate((all) => all.forEach((message) => window.hearPhone(JSON.stringify(message))), messages);
    },
  };
}

declare global {
  interface Window {
    askPhone: (message: string) => Promise<string | undefined>;
    hearPhone: (message: string) => void;
  }
}

/** Runs in the page, before the bridge's script: what the phone puts there for it. */
function openNativeSide({ platform, serverUrl, methods }: { platform: string; serverUrl: string; methods: string[] }): void {
  const preferences: Record<string, (options: { key: string; value: string }) => unknown> = {
    // "CapacitorStorage.token" yields "token"; a key without the prefix yields an empty list,
    // which flatMap drops.
    keys: () => ({ keys: Object.keys(localStorage).flatMap((key) => key.match(/^CapacitorStorage\.(.*)/)?.[1] ?? []) }),
    get: ({ key }) => ({ value: localStorage.getItem(`CapacitorStorage.${key}`) }),
    set: ({ key, value }) => localStorage.setItem(`CapacitorStorage.${key}`, value),
    remove: ({ key }) => localStorage.removeItem(`CapacitorStorage.${key}`),
  };
  // Sorts a message from the bridge: console output is dropped, a known Preferences method is
  // answered on the spot, all else goes to askPhone. Listener calls come back undefined and are
  // left unanswered.
  const postMessage = async (message: string) => {
    const call = JSON.parse(message) as Call;
    if (call.pluginId === 'Console') return;
    const own = call.pluginId === 'Preferences' && preferences[call.methodName];
    const answer = own ? JSON.stringify({ ...call, success: true, data: own(call.options as never) }) : await window.askPhone(message);
    if (answer) window.hearPhone(answer);
  };
  // onmessage stays empty until the bridge's script sets it, so hearPhone must look it up at each
  // call and not keep it.
  const android = { postMessage, onmessage: undefined as unknown as (message: { data: string }) => void };
  const plugins = new Map<string, { name: string; rtype: string }[]>();
  for (const method of [...methods, ...Object.keys(preferences).map((name) => `Preferences.${name}`)]) {
    const [plugin = '', name = ''] = method.split('.');
    const listening = ['addListener', 'removeListener'].map((one) => ({ name: one, rtype: 'none' }));
    // The two listener methods are put in once, when a plugin first turns up. "App.getInfo" thus
    // gives App the methods addListener, removeListener and getInfo, and later names are added
    // behind them.
    plugins.set(plugin, [...(plugins.get(plugin) ?? listening), { name, rtype: 'promise' }]);
  }
  const capacitor = { PluginHeaders: [...plugins].map(([name, all]) => ({ name, methods: all })), Plugins: {} };
  Object.assign(window, { WEBVIEW_SERVER_URL: serverUrl, Capacitor: capacitor });
  if (platform === 'android') {
    const hearPhone = (data: string) => android.onmessage({ data });
    Object.assign(window, { androidBridge: android, CapacitorHttpAndroidInterface: { isEnabled: () => true }, hearPhone });
    // Without this return an Android page would also get the iPhone's objects.
    return;
  }
  // The iPhone's bridge posts objects, Android's posts text; turning them into text lets both
  // share postMessage.
  const bridge = { postMessage: (message: unknown) => postMessage(JSON.stringify(message)) };
  Object.assign(window, {
    webkit: { messageHandlers: { bridge } },
    // Takes the place of the browser's dialog and returns at once, as text: "true" for a question
    // of type CapacitorHttp, "false" for another.
    prompt: (question: string) => String((JSON.parse(question) as { type: string }).type === 'CapacitorHttp'),
    hearPhone: (data: string) => (capacitor as unknown as { fromNative: (result: unknown) => void }).fromNative(JSON.parse(data)),
  });
}

interface HttpCall {
  url: string;
  method: string;
  headers: Record<string, string>;
  dataType: string;
  data?: string | { key: string; value: string; type: string; contentType: string; fileName: string }[];
}

/** The phone's own client: it reads JSON answers, and an iPhone forgets the order of their keys. */
async function sendNatively(platform: 'android' | 'ios', { url, method, headers, dataType, data }: HttpCall): Promise<unknown> {
  let body: BodyInit | undefined;
  // The bridge may name one header in two ways; the last one counts.
  const sent = new Headers();
  for (const [name, value] of Object.entries(headers)) sent.set(name, value);
  // Data comes in three forms: a list is a form, text of dataType "file" is base64, and other text
  // is sent as it is.
  if (Array.isArray(data)) {
    body = new FormData();
    // fetch has to write this header itself, because the new form gets a new boundary and the old
    // one would not fit.
    sent.delete('content-type');
    for (const { key, value, type, contentType, fileName } of data) {
      if (type === 'base64File') body.append(key, new File([Buffer.from(value, 'base64')], fileName, { type: contentType }));
      else body.append(key, value);
    }
  } else body = dataType === 'file' && data ? Buffer.from(data, 'base64') : data;
  const answer = await fetch(url, { method, headers: sent, body });
  const text = await answer.text();
  const isJson = answer.headers.get('content-type')?.includes('application/json');
  // An empty body is read as an empty JSON string, since an empty text is no valid JSON.
  const read = platform === 'android' ? parseJson(text || '""') : sortKeys(JSON.parse(text || '""') as Json);
  // On Android "content-type" becomes "Content-Type"; for an iPhone the names stay as fetch gives
  // them, in small letters.
  const nameOf = (name: string) => (platform === 'android' ? name.replace(/\b\w/g, (first) => first.toUpperCase()) : name);
  const named = [...answer.headers].map(([name, value]) => [nameOf(name), value]);
  return { status: answer.status, headers: Object.fromEntries(named) as object, url: answer.url, data: isJson ? read : text };
}

/**
 * Puts the keys in order at every depth, so that id, days, note come out as days, id, note. Lists
 * keep their order; null and plain values return as they are.
 */
function sortKeys(value: Json): Json {
  if (Array.isArray(value)) return value.map(sortKeys);
  if (value === null || typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).sort().map(([key, inner]) => [key, sortKeys(inner)]));
}
