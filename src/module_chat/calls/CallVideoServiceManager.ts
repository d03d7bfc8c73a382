import { networkText } from '@/core/ask';
import { ConfigGlobal, session } from '@/core/config';
import { logger } from '@/core/log/logger';
import { parseJson, stringifyJson, type Json, type JsonObject } from '@/core/records';
import { isObject } from '@/core/records/fields';
import { settings, socketAddress } from '@/core/settings';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { androidBridge, meetingChannel } from '@/platform/MethodChannel';
import { isAndroid } from '@/platform/platform';
import { newRequestId, requestText, type Call, type CallCallback, type CallVideoRequestModel } from './requests';

/** `calling`: asked for, or under way; `videoing`: the patient has answered. */
export type VideoCallingStatus = 'init' | 'calling' | 'videoing' | 'hungUp';

const pingMs = 5000;
const retryMs = 3000;
const longestWaitMs = 30_000;
const mostLogLines = 500;

const textOf = (value: Json | undefined): string => (typeof value === 'string' ? value : stringifyJson(value ?? ''));
const memberOf = (value: Json | undefined, name: string): Json | undefined => (isObject(value) ? value[name] : undefined);

/**
 * The doctor's line to the service that rings patients up. It stays open while he is signed in; the call itself runs in
 * the phone's video layer.
 */
export class CallVideoServiceManager {
  static #instance: CallVideoServiceManager | undefined;
  static videoCallingStatus: VideoCallingStatus = 'init';
  /** The service's id of the current call; empty until it has given one. */
  static sessionId = '';

  readonly logLines: string[] = [];
  #channel: WebSocket | undefined;
  #uid = '';
  /** The service has spoken since the socket was opened; before that it hears nothing. */
  #isConnected = false;
  #isReconnect = false;
  #timer: ReturnType<typeof setInterval> | undefined;
  #retry: ReturnType<typeof setTimeout> | undefined;
  #callbackMessage: CallCallback | undefined;
  #isAnswered = false;
  /** A call that was asked for while the service couldn't hear it. */
  #waitingCall: Call | undefined;
  #patience: ReturnType<typeof setTimeout> | undefined;
  readonly #pending = new Map<number, CallVideoRequestModel>();
  /** The last written call, while the service hasn't told its session. */
  #unnamedCall: number | undefined;
  /** Calls that were hung up before they had a session, with the hang-up that still has to be written. */
  readonly #owedHangUps = new Map<number, CallVideoRequestModel>();
  #lastHungUp = '';

  static _getInstance(): CallVideoServiceManager {
    return (this.#instance ??= new CallVideoServiceManager());
  }

  private constructor() {
    session.onEnd(() => this.cancel());
  }

  /** The doctor's id on this service. */
  get getUid(): string {
    return `nvr-${ConfigGlobal.currentUser?.id ?? 0}`;
  }

  connect(isReconnect = false): void {
    if (!ConfigGlobal.currentUser?.id) {
      logger.error('socket user is is empty');
      return;
    }
    const uid = this.getUid;
    if (this.#channel && this.#uid === uid) return;
    this.disconnect();
    if (ConfigGlobal.connectivityResult === 'none') {
      this.retry();
      return;
    }
    const host = settings.callHosts[ConfigGlobal.onlineType - 1];
    if (host === undefined) {
      logger.error(`environment ${ConfigGlobal.onlineType} has no call service`);
      return;
    }
    this.open(`${socketAddress(host)}/call-server?uid=${uid}`);
    this.#uid = uid;
    this.#isReconnect = isReconnect;
  }

  private open(address: string): void {
    const channel = new WebSocket(address);
    this.#channel = channel;
    this.log(`begin connect. ${address}`);
    this.#timer = setInterval(() => {
      if (channel.readyState === WebSocket.OPEN) channel.send('ping');
    }, pingMs);
    channel.onmessage = ({ data }) => this.hear(String(data));
    channel.onclose = () => {
      const ringing = this.#isAnswered ? undefined : this.#callbackMessage;
      this.disconnect();
      this.retry();
      // Nobody would ever tell whether the patient answers.
      ringing?.(4, networkText);
    };
  }

  private retry(): void {
    this.#retry = setTimeout(() => this.connect(true), retryMs);
  }

  /** Ends the line, and with it whatever was going on over it. */
  cancel(): void {
    this.stopWaiting();
    this.disconnect();
  }

  private disconnect(): void {
    clearTimeout(this.#retry);
    clearInterval(this.#timer);
    this.#pending.clear();
    this.#owedHangUps.clear();
    this.#unnamedCall = undefined;
    this.#callbackMessage = undefined;
    this.#isConnected = false;
    const channel = this.#channel;
    this.#channel = undefined;
    if (!channel) return;
    channel.onmessage = channel.onclose = null;
    channel.close();
    CallVideoServiceManager.videoCallingStatus = 'init';
    this.log(`${TimeUtil.getNowTimeFormat1()} disconnect.`);
  }

  /** Nothing is written before the service has spoken; only a call waits for that. */
  sendMessage(request: CallVideoRequestModel): void {
    if (request.method !== 'register') this.stopWaiting();
    if (request.method === 'call') CallVideoServiceManager.sessionId = '';
    if (!this.#isConnected) {
      if (request.method === 'call') this.wait(request);
      return;
    }
    if (request.method === 'call') {
      CallVideoServiceManager.videoCallingStatus = 'calling';
      this.#isAnswered = false;
      this.#callbackMessage = request.callback;
      this.#unnamedCall = request.id;
    } else if (request.method === 'hangUp' && this.#unnamedCall !== undefined) {
      this.#owedHangUps.set(this.#unnamedCall, request);
      this.#unnamedCall = undefined;
      return;
    }
    this.write(request, CallVideoServiceManager.sessionId);
  }

  private wait(call: Call): void {
    this.#waitingCall = call;
    this.#patience = setTimeout(() => {
      this.#waitingCall = undefined;
      call.callback?.(4, networkText);
    }, longestWaitMs);
  }

  private stopWaiting(): void {
    clearTimeout(this.#patience);
    this.#waitingCall = undefined;
  }

  private write(request: CallVideoRequestModel, sessionId: string): void {
    if (request.method === 'hangUp') {
      logger.info(`挂断_sessionId ${sessionId}`);
      this.#lastHungUp = sessionId;
    }
    const text = requestText(request, sessionId);
    logger.info(`---== ${text}`);
    this.#pending.set(request.id, request);
    this.#channel?.send(text);
    this.log(`${TimeUtil.getNowTimeFormat1()} ${text}`);
  }

  /** Ends the current call, also one that is still being set up. Its page hears no more of it. */
  hangUp(): void {
    this.sendMessage({ method: 'hangUp', id: newRequestId(), reason: 10001 });
    this.#callbackMessage = undefined;
    CallVideoServiceManager.videoCallingStatus = 'hungUp';
  }

  private hear(text: string): void {
    if (!this.#isConnected) {
      this.#isConnected = true;
      if (this.#isReconnect) this.sendMessage({ method: 'register', id: newRequestId(), uid: this.#uid });
      if (this.#waitingCall) this.sendMessage(this.#waitingCall);
    }
    const now = TimeUtil.getNowTimeFormat1();
    if (text === 'pong') {
      this.log(`${now}【ping】:pong`);
      return;
    }
    logger.info(`----------listen: ${text}`);
    this.log(`${now}【listen】:  ${text}`);
    const message = parseJson(text);
    if (!isObject(message)) throw new Error('the call service sent something other than an object');
    this.handleMessage(message);
  }

  handleMessage(message: JsonObject): void {
    if (!('notification' in message) || !('response' in message)) logger.error('error ====== ', message);
    else if (message.notification === true) this.handleNotification(message);
    else this.handleAnswer(message);
  }

  private handleNotification({ method, data }: JsonObject): void {
    const callback = this.#callbackMessage;
    switch (method) {
      case 'callTimeout':
        CallVideoServiceManager.videoCallingStatus = 'init';
        logger.info('callTimeout handler done...', memberOf(memberOf(data, 'metaData'), 'message'));
        callback?.(0, '未接通');
        break;
      case 'callSuccess':
        this.learnSession(memberOf(data, 'sessionId'));
        break;
      case 'answerSuccess':
        if (!callback) break;
        CallVideoServiceManager.videoCallingStatus = 'videoing';
        this.#isAnswered = true;
        callback(1, '呼叫成功');
        break;
      case 'refuse':
        if (!callback) break;
        callback(2, '对方已拒绝');
        CallVideoServiceManager.videoCallingStatus = 'hungUp';
        break;
      case 'hangUp':
        if (callback) {
          callback(3, '挂断');
          CallVideoServiceManager.videoCallingStatus = 'hungUp';
        }
        (isAndroid ? androidBridge : meetingChannel).invoke('closeVideoCall').catch(logger.error);
        break;
    }
  }

  private handleAnswer({ id, response, data }: JsonObject): void {
    const request = this.#pending.get(id as number);
    if (!request) return;
    if (request.method === 'call') {
      this.handleCallAnswer(request.id, data);
      return;
    }
    logger.info(`${request.method} handler done... `, response);
    this.#pending.delete(request.id);
  }

  private handleCallAnswer(id: number, data: Json | undefined): void {
    const sessionId = memberOf(data, 'sessionId');
    this.#pending.delete(id);
    if (sessionId !== undefined && sessionId !== null) {
      this.learnSession(sessionId, id);
      return;
    }
    if (this.#owedHangUps.delete(id)) return;
    this.#unnamedCall = undefined;
    CallVideoServiceManager.videoCallingStatus = 'init';
    this.#callbackMessage?.(4, textOf(memberOf(data, 'errorReason')));
  }

  /** The service names a session twice: in its answer to the call, and when the patient's phone rings. */
  private learnSession(named: Json | undefined, call = this.#owedHangUps.keys().next().value): void {
    const sessionId = textOf(named);
    if (!sessionId || sessionId === this.#lastHungUp) return;
    const owed = call === undefined ? undefined : this.#owedHangUps.get(call);
    if (owed) {
      this.#owedHangUps.delete(call!);
      this.write(owed, sessionId);
      return;
    }
    this.#unnamedCall = undefined;
    CallVideoServiceManager.sessionId = sessionId;
    logger.info(`呼叫成功后_sessionId ${sessionId}`);
  }

  private log(line: string): void {
    this.logLines.push(line);
    if (this.logLines.length > mostLogLines) this.logLines.shift();
  }
}
