/*
 * Links the current props of a web view with the view that draws it, in both directions. Outgoing
 * updates are worked out by comparing new props with what was last sent, and then queued. Loading
 * and going back skip that queue and call the channel directly. Incoming calls are sorted by
 * method name and reach the handlers of the newest props; what they return is the answer to the
 * view, and what they throw is its failure.
 */
import { logger } from '@/core/log/logger';
import { MethodChannel } from '@/platform/MethodChannel';
import {
  changedSettings,
  channelNames,
  settingsOf,
  viewType,
  webResourceErrorTypes,
  type NavigationRequest,
  type WebSettings,
  type WebViewElement,
} from './messages';

interface Message {
  channel?: string;
  message?: string;
  url?: string;
  isForMainFrame?: boolean;
  errorCode?: number;
  description?: string;
  errorType?: string;
}

/** Speaks with one web view over its own channel. */
export class WebViewController {
  readonly #channel: MethodChannel;
  readonly #stopListening: () => void;
  #element: WebViewElement;
  #sentSettings: WebSettings;
  #sentChannels: string[];
  /** Updates go out one after the other, each after the answer to the one before. */
  #lastUpdate: Promise<unknown> = Promise.resolve();

  constructor(viewId: number, element: WebViewElement) {
    this.#channel = new MethodChannel(`${viewType}_${viewId}`);
    this.#element = element;
    // Nothing is sent here: these settings and channels count as known to the view, so the first
    // update sends only what differs from them.
    this.#sentSettings = settingsOf(element);
    this.#sentChannels = channelNames(element);
    this.#stopListening = this.#channel.listen('*', (argument, method) => this.receive(method, argument as Message));
  }

  async loadUrl(url: string): Promise<void> {
    if (!/^[a-z][a-z\d+.-]*:/i.test(url)) throw new TypeError(`Missing scheme in URL string: "${url}"`);
    // Throws on an address that can't be read.
    new URL(url);
    await this.#channel.invoke('loadUrl', { url, headers: null });
  }

  async canGoBack(): Promise<boolean> {
    const answer = await this.#channel.invoke('canGoBack');
    if (typeof answer !== 'boolean') throw new TypeError('the web view does not say whether it can go back');
    return answer;
  }

  async goBack(): Promise<void> {
    await this.#channel.invoke('goBack');
  }

  /** Tells the view what has changed since it was last told. */
  update(element: WebViewElement): void {
    // Replaced even when nothing needs sending, because handlers can change while the channel
    // names stay the same.
    this.#element = element;
    const settings = settingsOf(element);
    const channels = channelNames(element);
    const changed = changedSettings(this.#sentSettings, settings);
    // From "title", "pay" to "title", "share", "pay" is removed and "share" added; "title" isn't
    // mentioned to the view.
    const removed = this.#sentChannels.filter((name) => !channels.includes(name));
    const added = channels.filter((name) => !this.#sentChannels.includes(name));
    // Noted before the view has answered, so that another update in the meantime doesn't send the
    // same change again.
    this.#sentSettings = settings;
    this.#sentChannels = channels;
    if (Object.keys(changed).length) this.send('updateSettings', changed);
    if (removed.length) this.send('removeJavascriptChannels', removed);
    if (added.length) this.send('addJavascriptChannels', added);
  }

  dispose(): void {
    this.#stopListening();
  }

  private send(method: string, argument: unknown): void {
    // The catch comes last in the chain: a failed update is logged and the next one still goes
    // out.
    this.#lastUpdate = this.#lastUpdate
      .then(() => this.#channel.invoke(method, argument))
      .catch((error: unknown) => logger.error(error));
  }

  private receive(method: string, message: Message): unknown {
    switch (method) {
      case 'javascriptChannelMessage':
        return this.deliver(message);
      case 'navigationRequest':
        return this.decide(message as NavigationRequest);
      case 'onPageStarted':
        this.#element.onPageStarted?.(message.url ?? '');
        return null;
      case 'onPageFinished':
        this.#element.onPageFinished?.(message.url ?? '');
        return null;
      case 'onProgress':
        return null;
      case 'onWebResourceError':
        checkError(message);
        return null;
      default:
        throw new Error(`${method} was invoked but has no handler`);
    }
  }

  private deliver({ channel: name, message = '' }: Message): true {
    // Where several channels share a name the last one hears the message; the view was told that
    // name only once.
    const channel = this.#element.javascriptChannels?.findLast((one) => one.name === name);
    if (!channel) throw new Error(`the page has no channel "${name}"`);
    channel.onMessageReceived({ message });
    return true;
  }

  private async decide({ url, isForMainFrame }: NavigationRequest): Promise<boolean> {
    if (typeof isForMainFrame !== 'boolean') throw new TypeError('isForMainFrame is missing');
    // Only "prevent" stops the page. Without a delegate the result is undefined, and the page may
    // go on.
    return (await this.#element.navigationDelegate?.({ url, isForMainFrame })) !== 'prevent';
  }
}

function checkError({ errorCode, description, errorType }: Message): void {
  if (!Number.isInteger(errorCode) || typeof description !== 'string') throw new TypeError('the error is incomplete');
  // A missing or empty type passes; any other has to be in the list.
  if (errorType && !webResourceErrorTypes.includes(errorType)) throw new TypeError(`unknown error type "${errorType}"`);
}
