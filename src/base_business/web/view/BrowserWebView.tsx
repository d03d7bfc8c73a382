import { useEffect, useRef, useState } from 'react';
import { logger } from '@/core/log/logger';
import { provideWebChannel, receiveCall } from '@/platform/MethodChannel';
import { isServerPage } from '../addresses/HtmlProtocolHelper';
import { FrameHistory } from './FrameHistory';
import { viewType } from './messages';
import type { PlatformViewProps } from './WebViewPlatform';

/** What a server's page tells the app that shows it in a frame. */
type FrameMessage =
  | { method: 'javascriptChannelMessage'; channel: string; message: string }
  /** The page wants to go elsewhere and leaves it to the app. */
  | { method: 'navigationRequest'; url: string; replaces?: boolean }
  /** The page has come to stand at this address. */
  | { method: 'arrived'; url: string };

let lastViewId = 0;

/**
 * Plays the phone's web view in a browser: the same messages on the same channel, with a frame for the page. A frame tells
 * nothing of itself, so the pages report where they go; a page that doesn't is shown, but not followed.
 */
export function BrowserWebView({ creationParams: { initialUrl, javascriptChannelNames }, onCreated, mayRecord }: PlatformViewProps) {
  const [viewId] = useState(() => ++lastViewId);
  const [history] = useState(() => new FrameHistory());
  const [shown, setShown] = useState(history.current);
  const frame = useRef<HTMLIFrameElement>(null);
  const channelNames = useRef(new Set(javascriptChannelNames));

  const call = (method: string, argument: unknown) => receiveCall({ channel: `${viewType}_${viewId}`, method, argument });

  const show = () => {
    const visit = history.current;
    setShown(visit && { ...visit });
    if (visit) call('onPageStarted', { url: visit.url });
  };

  const isAllowed = (url: string) => call('navigationRequest', { url, isForMainFrame: true }) as Promise<boolean>;

  const follow = async (message: FrameMessage) => {
    if (message.method === 'javascriptChannelMessage') {
      const { channel, message: text } = message;
      if (channelNames.current.has(channel)) call(message.method, { channel, message: text });
    } else if (message.method === 'navigationRequest') {
      // Anything but a web page would run inside the app, or leave it.
      if (!(await isAllowed(message.url)) || !/^https?:/.test(message.url)) return;
      history.visit(message.url, message.replaces);
      show();
    } else if (message.url !== history.current?.url) {
      history.moveTo(message.url);
      await isAllowed(message.url);
    }
  };

  const answer = (method: string, argument: unknown) => {
    switch (method) {
      case 'loadUrl':
        history.visit((argument as { url: string }).url);
        return show();
      case 'canGoBack':
        return history.canGoBack;
      case 'goBack':
        history.goBack();
        return show();
      case 'addJavascriptChannels':
        return (argument as string[]).forEach((name) => channelNames.current.add(name));
      case 'removeJavascriptChannels':
        return (argument as string[]).forEach((name) => channelNames.current.delete(name));
    }
  };

  const latest = useRef({ answer, follow });
  useEffect(() => {
    latest.current = { answer, follow };
  });

  useEffect(() => {
    const close = provideWebChannel(`${viewType}_${viewId}`, {
      invoke: (method, argument) => latest.current.answer(method, argument),
    });
    const receive = ({ source, origin, data }: MessageEvent<FrameMessage>) => {
      const address = history.current?.url;
      const isOurs = address && source === frame.current?.contentWindow && origin === new URL(address, location.href).origin;
      if (isOurs) latest.current.follow(data).catch((error: unknown) => logger.error(error));
    };
    window.addEventListener('message', receive);
    onCreated(viewId);
    if (initialUrl) void latest.current.answer('loadUrl', { url: initialUrl });
    return () => {
      window.removeEventListener('message', receive);
      close();
    };
  }, [history, initialUrl, onCreated, viewId]);

  if (!shown) return <div className="web-view-content" />;
  return (
    <iframe
      key={shown.id}
      ref={frame}
      className="web-view-content"
      title="网页"
      src={shown.url}
      allow={mayRecord || isServerPage(shown.url) ? 'camera; microphone; fullscreen' : 'fullscreen'}
      onLoad={() => call('onPageFinished', { url: history.current?.url })}
    />
  );
}
