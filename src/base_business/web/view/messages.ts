/** Both sides know the view by this name; each view's channel adds "_" and the view's id. */
export const viewType = 'nvr_doctor/web_view';

export enum JavascriptMode {
  disabled,
  unrestricted,
}

export enum AutoMediaPlaybackPolicy {
  require_user_action_for_all_media_types,
}

export type NavigationDecision = 'prevent' | 'navigate';

export interface NavigationRequest {
  url: string;
  isForMainFrame: boolean;
}

export interface JavascriptMessage {
  message: string;
}

/** The page's scripts post texts to it by its name. */
export interface JavascriptChannel {
  name: string;
  onMessageReceived: (message: JavascriptMessage) => void;
}

/** What went wrong with a page, as the phone names it. */
export const webResourceErrorTypes = [
  'authentication',
  'badUrl',
  'connect',
  'failedSslHandshake',
  'file',
  'fileNotFound',
  'hostLookup',
  'io',
  'proxyAuthentication',
  'redirectLoop',
  'timeout',
  'tooManyRequests',
  'unknown',
  'unsafeResource',
  'unsupportedAuthScheme',
  'unsupportedScheme',
  'webContentProcessTerminated',
  'webViewInvalidated',
  'javaScriptExceptionOccurred',
  'javaScriptResultTypeIsUnsupported',
];

export interface WebViewElement {
  initialUrl?: string;
  /** The whole user-agent text of the page's requests. A browser keeps its own. */
  userAgent?: string;
  javascriptMode?: JavascriptMode;
  javascriptChannels?: JavascriptChannel[];
  /** Asked before each address that the page goes to; without it every one is loaded. */
  navigationDelegate?: (request: NavigationRequest) => NavigationDecision | Promise<NavigationDecision>;
  allowsInlineMediaPlayback?: boolean;
  debuggingEnabled?: boolean;
  gestureNavigationEnabled?: boolean;
  onPageStarted?: (url: string) => void;
  onPageFinished?: (url: string) => void;
}

/** In the order in which they travel. */
export function settingsOf(element: WebViewElement) {
  return {
    jsMode: element.javascriptMode ?? JavascriptMode.unrestricted,
    hasNavigationDelegate: !!element.navigationDelegate,
    hasProgressTracking: false,
    debuggingEnabled: element.debuggingEnabled ?? false,
    gestureNavigationEnabled: element.gestureNavigationEnabled ?? false,
    allowsInlineMediaPlayback: element.allowsInlineMediaPlayback ?? false,
    userAgent: element.userAgent ?? null,
  };
}

export type WebSettings = ReturnType<typeof settingsOf>;

/** The phone takes these only when it creates a view. */
const fixedSettings = ['gestureNavigationEnabled', 'allowsInlineMediaPlayback'];

export function changedSettings(former: WebSettings, next: WebSettings): Partial<WebSettings> {
  const changed = Object.entries(next).filter(
    ([key, value]) => !fixedSettings.includes(key) && value !== former[key as keyof WebSettings],
  );
  return Object.fromEntries(changed);
}

export const channelNames = (element: WebViewElement): string[] => [
  ...new Set(element.javascriptChannels?.map((channel) => channel.name)),
];

export function creationParamsOf(element: WebViewElement) {
  return {
    initialUrl: element.initialUrl ?? null,
    settings: settingsOf(element),
    javascriptChannelNames: channelNames(element),
    userAgent: element.userAgent ?? null,
    autoMediaPlaybackPolicy: AutoMediaPlaybackPolicy.require_user_action_for_all_media_types,
  };
}

export type CreationParams = ReturnType<typeof creationParamsOf>;
