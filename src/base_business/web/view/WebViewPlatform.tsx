import type { ComponentType } from 'react';
import { isAndroid, isIos } from '@/platform/platform';
import { BrowserWebView } from './BrowserWebView';
import type { CreationParams } from './messages';
import { NativeWebView } from './NativeWebView';
import type { PageLoading } from './PageLoading';

export interface PlatformViewProps {
  creationParams: CreationParams;
  onCreated: (viewId: number) => void;
  /** See `WebView`. */
  mayRecord?: boolean;
  /** The indicator shows meanwhile, which the phone's own view would cover. */
  loading: PageLoading;
}

/** What draws the web page. */
export type WebViewPlatform = ComponentType<PlatformViewProps>;

export const AndroidWebView: WebViewPlatform = (props) => <NativeWebView {...props} layoutDirection="ltr" />;

/** Lets the phone's keyboard reach the fields of forms on every Android. */
export const SurfaceAndroidWebView: WebViewPlatform = (props) => (
  <NativeWebView {...props} layoutDirection="rtl" usesHybridComposition />
);

export const CupertinoWebView: WebViewPlatform = NativeWebView;

export function defaultPlatform(): WebViewPlatform {
  if (isAndroid) return AndroidWebView;
  return isIos ? CupertinoWebView : BrowserWebView;
}
