import { networkText } from '@/core/ask';
import { ConfigGlobal, session } from '@/core/config';
import { logger } from '@/core/log/logger';
import { parseJson, stringifyJson, type Json, type JsonObject } from '@/core/records';
import { isObject } from '@/core/records/fields';
import { settings, socketAddress } from '@/core/settings';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { androidBridge, meetingChannel } from '@/platform/MethodChannel';
import { isAndroid } from '@/platform/platform';
import { newRequestId, requestText, type Call, type CallCallback, type CallVideoRequestModel, type HangUp } from './requests';

/** `calling`: asked for, or under way; `videoing`: the patient has answered. */
export type VideoCallingStatus = 'init' | 'calling' | 'videoing' | 'hungUp';

/** How a call stands, and what that means for the next one. */
const statusOf = {
  /** The service can't hear yet. */
  waiting: 'init',
  ringing: 'calling',
  answered: 'videoing',
  /** The phone's video layer counts its time. */
  running: 'calling',
  ended: 'hungUp',
  /** It came to nothing, or the line was lost. */
  failed: 'init',
} as const satisfies Record<string, VideoCallingStatus>;

class OutgoingCall {
  state: keyof typeof statusOf = 'waiting';
  /** The service's id of the call; empty until it has given one. */
  sessionId = '';
  /** The doctor hung up before the call had an id: written as soon as it has. */
  owedHangUp: HangUp | undefined;
  /** How its page hears of it; it no longer does once the doctor has hung up. */
  callback: CallCallback | undefined;

  constructor(readonly request: Call) {
    this.callback = request.callback;
  }
}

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

  readonly logLines: string[] = [];
  #channel: WebSocket | undefined;
  #uid = '';
  /** The service has spoken since the socket was opened; before that it hears nothing. */
  #isConnected = false;
  #isReconnect = false;
  #timer: ReturnType<typeof setInterval> | undefined;
  #retry: ReturnType<typeof setTimeout> | undefined;
  /** The newest call. */
  #call: OutgoingCall | undefined;
  /** What the service has been asked for over this line, in that order. */
  #placed: OutgoingCall[] = [];
  #patience: ReturnType<typeof setTimeout> | undefined;
  readonly #pending = new Map<number, CallVideoRequestModel>();

  static get videoCallingStatus(): VideoCallingStatus {
    return statusOf[this._getInstance().#call?.state ?? 'failed'];
  }

  /** The service's id of the newest call. */
  static get sessionId(): string {
    return this._getInstance().#call?.sessionId ?? '';
  }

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
      const callback = this.#call?.state === 'ringing' ? this.#call.callback : undefined;
      this.disconnect();
      this.retry();
      // Nobody would ever tell whether the patient answers.
      callback?.(4, networkText);
    };
  }

  private retry(): void {
    this.#retry = setTimeout(() => this.connect(true), retryMs);
  }

  /** Ends the line, and with it whatever was going on over it. */
  cancel(): void {
    clearTimeout(this.#patience);
    if (this.#call?.state === 'waiting') this.#call.state = 'failed';
    this.disconnect();
  }

  private disconnect(): void {
    clearTimeout(this.#retry);
    clearInterval(this.#timer);
    this.#pending.clear();
    this.#placed = [];
    this.#isConnected = false;
    const channel = this.#channel;
    this.#channel = undefined;
    if (!channel) return;
    channel.onmessage = channel.onclose = null;
    channel.close();
    if (this.#call && this.#call.state !== 'waiting') {
      this.#call.state = 'failed';
      this.#call.callback = undefined;
    }
    this.log(`${TimeUtil.getNowTimeFormat1()} disconnect.`);
  }

  /** Nothing is written before the service has spoken; only a call waits for that. */
  sendMessage(request: CallVideoRequestModel): void {
    if (request.method === 'call') this.place(request);
    else if (request.method === 'hangUp') this.end(request);
    else this.write(request);
  }

  private place(request: Call): void {
    clearTimeout(this.#patience);
    const call = (this.#call = new OutgoingCall(request));
    if (this.#isConnected) this.ring(call);
    else {
      this.#patience = setTimeout(() => {
        call.state = 'failed';
        call.callback?.(4, networkText);
      }, longestWaitMs);
    }
  }

  private ring(call: OutgoingCall): void {
    clearTimeout(this.#patience);
    call.state = 'ringing';
    this.#placed.push(call);
    this.write(call.request);
  }

  private end(request: HangUp): void {
    clearTimeout(this.#patience);
    const call = this.#call;
    if (call && !call.sessionId && this.#placed.includes(call)) call.owedHangUp = request;
    else if (call?.state !== 'waiting') this.write(request, call?.sessionId);
    if (!call) return;
    call.state = 'ended';
    call.callback = undefined;
  }

  /** Ends the newest call, also one that is still being set up. Its page hears no more of it. */
  hangUp(): void {
    this.sendMessage({ method: 'hangUp', id: newRequestId(), reason: 10001 });
  }

  /** The phone's video layer tells that the call goes on. */
  noteRunning(): void {
    if (this.#call) this.#call.state = 'running';
  }

  private write(request: CallVideoRequestModel, sessionId = ''): void {
    if (!this.#isConnected) return;
    if (request.method === 'hangUp') logger.info(`挂断_sessionId ${sessionId}`);
    const text = requestText(request, sessionId);
    logger.info(`---== ${text}`);
    this.#pending.set(request.id, request);
    this.#channel?.send(text);
    this.log(`${TimeUtil.getNowTimeFormat1()} ${text}`);
  }

  private hear(text: string): void {
    if (!this.#isConnected) {
      this.#isConnected = true;
      if (this.#isReconnect) this.sendMessage({ method: 'register', id: newRequestId(), uid: this.#uid });
      if (this.#call?.state === 'waiting') this.ring(this.#call);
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
    const call = this.#call;
    const callback = call?.callback;
    switch (method) {
      case 'callTimeout':
        logger.info('callTimeout handler done...', memberOf(memberOf(data, 'metaData'), 'message'));
        if (call) call.state = 'failed';
        callback?.(0, '未接通');
        break;
      case 'callSuccess':
        this.learnSession(memberOf(data, 'sessionId'));
        break;
      case 'answerSuccess':
        if (!call || !callback) break;
        call.state = 'answered';
        callback(1, '呼叫成功');
        break;
      case 'refuse':
        if (!call || !callback) break;
        callback(2, '对方已拒绝');
        call.state = 'ended';
        break;
      case 'hangUp':
        if (call && callback) {
          callback(3, '挂断');
          call.state = 'ended';
        }
        (isAndroid ? androidBridge : meetingChannel).invoke('closeVideoCall').catch(logger.error);
        break;
    }
  }

  private handleAnswer({ id, response, data }: JsonObject): void {
    const request = this.#pending.get(id as number);
    if (!request) return;
    this.#pending.delete(request.id);
    if (request.method === 'call') this.handleCallAnswer(request, data);
    else logger.info(`${request.method} handler done... `, response);
  }

  private handleCallAnswer(request: Call, data: Json | undefined): void {
    const call = this.#placed.find((placed) => placed.request === request)!;
    const sessionId = memberOf(data, 'sessionId') ?? undefined;
    if (sessionId !== undefined) {
      this.learnSession(sessionId, call);
      return;
    }
    this.#placed = this.#placed.filter((placed) => placed !== call);
    if (call.owedHangUp) return;
    call.state = 'failed';
    call.callback?.(4, textOf(memberOf(data, 'errorReason')));
  }

  /** The service names a session twice: in its answer to the call, and when the patient's phone rings. */
  private learnSession(named: Json | undefined, call = this.#placed.find(({ sessionId }) => !sessionId) ?? this.#call): void {
    const sessionId = textOf(named);
    if (!call || !sessionId || this.#placed.some((placed) => placed.sessionId === sessionId)) return;
    call.sessionId = sessionId;
    logger.info(`呼叫成功后_sessionId ${sessionId}`);
    if (call.owedHangUp) this.write(call.owedHangUp, sessionId);
  }

  private log(line: string): void {
    this.logLines.push(line);
    if (this.logLines.length > mostLogLines) this.logLines.shift();
  }
}
