import { expect, test } from 'vitest';
import { provideWebChannel, receiveCall } from '@/platform/MethodChannel';
import { creationParamsOf, viewType, type WebViewElement } from './messages';
import { WebViewController } from './WebViewController';

let lastId = 1000;

/** A web view whose other side notes what it is told. */
function open(element: WebViewElement) {
  const channel = `${viewType}_${++lastId}`;
  const sent: [string, unknown][] = [];
  provideWebChannel(channel, { invoke: (method, argument) => void sent.push([method, argument]) });
  const controller = new WebViewController(lastId, element);
  // Starting inside a promise turns an error thrown at once into a rejection, which the tests can
  // await.
  const tell = (method: string, argument: unknown) =>
    Promise.resolve().then(() => receiveCall({ channel, method, argument }));
  return { controller, sent, tell };
}

const channels = (...names: string[]) => names.map((name) => ({ name, onMessageReceived: () => undefined }));

test('only what has changed is sent, one after the other', async () => {
  const { controller, sent } = open({ javascriptChannels: channels('B', 'C') });
  // The same names with new handler objects send nothing. The next update drops C, adds A and
  // turns debugging on; inline playback is left out because it is fixed at creation.
  controller.update({ javascriptChannels: channels('B', 'C') });
  controller.update({ javascriptChannels: channels('A', 'B'), debuggingEnabled: true, allowsInlineMediaPlayback: true });
  await expect.poll(() => sent).toEqual([
    ['updateSettings', { debuggingEnabled: true }],
    ['removeJavascriptChannels', ['C']],
    ['addJavascriptChannels', ['A']],
  ]);
});

test('a new view is described in full', () => {
  // Compared as text, so the order of the keys counts too. Absent values are null, since JSON
  // would drop undefined ones.
  expect(JSON.stringify(creationParamsOf({ navigationDelegate: () => 'navigate' }))).toBe(
    '{"initialUrl":null,"settings":{"jsMode":1,"hasNavigationDelegate":true,"hasProgressTracking":false,"debuggingEnabled":false,' +
      '"gestureNavigationEnabled":false,"allowsInlineMediaPlayback":false,"userAgent":null},"javascriptChannelNames":[],' +
      '"userAgent":null,"autoMediaPlaybackPolicy":0}',
  );
});

test('an address without a scheme is not sent', async () => {
  const { controller, sent } = open({});
  await expect(controller.loadUrl('index')).rejects.toThrow('Missing scheme in URL string: "index"');
  await expect(controller.loadUrl('https://[')).rejects.toThrow(TypeError);
  // The noting side answers undefined, which is no boolean. The call itself still goes out, unlike
  // the two addresses above.
  await expect(controller.canGoBack()).rejects.toThrow();
  expect(sent).toEqual([['canGoBack', null]]);
});

test('the page asks before it navigates, and speaks on known channels only', async () => {
  const heard: string[] = [];
  const { tell } = open({
    javascriptChannels: [{ name: 'title', onMessageReceived: ({ message }) => heard.push(message) }],
    navigationDelegate: ({ url }) => (url.includes('stop') ? 'prevent' : 'navigate'),
  });
  expect(await tell('navigationRequest', { url: 'https://a/stop', isForMainFrame: true })).toBe(false);
  expect(await tell('navigationRequest', { url: 'https://a/go', isForMainFrame: true })).toBe(true);
  expect(await tell('javascriptChannelMessage', { channel: 'title', message: '你好' })).toBe(true);
  await expect(tell('javascriptChannelMessage', { channel: 'other', message: '' })).rejects.toThrow('other');
  // The code is an integer and an empty description is still a string, so only the unknown type
  // makes this fail.
  await expect(tell('onWebResourceError', { errorCode: 1, description: '', errorType: 'odd' })).rejects.toThrow('odd');
  await expect(tell('shrink', {})).rejects.toThrow('shrink was invoked but has no handler');
  expect(heard).toEqual(['你好']);
});
