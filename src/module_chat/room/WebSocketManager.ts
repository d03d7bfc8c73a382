import { HttpClient } from '@/core/http/HttpClient';
import { logger } from '@/core/log/logger';
import { stringifyJson, type JsonObject } from '@/core/records';
import { IMConst } from './IMConst';
import { pingPacket, readFrame } from './frames';

/** `closed` by the room itself; a line that has `fallen` stood before, one that is `refused` never did. */
export type LineEnd = 'closed' | 'fallen' | 'refused';

interface Options {
  roomId: string;
  token: string;
  onOpen: () => void;
  onMessage: (message: JsonObject) => void;
  /** Not called for an end that the app asked for. */
  onEnd: (end: LineEnd) => void;
}

const pingMs = 30_000;
/** A phone that changes networks isn't told that its line is gone: the room just says nothing any more. */
const longestSilenceMs = 10_000;
/** The server goes away or starts anew: not a word about the room. */
const restarts = [1001, 1012];

/**
 * The line to a room that one token gives. The socket only listens; what the doctor sends goes over HTTP and comes back
 * through the socket like everybody else's messages.
 */
export class WebSocketManager {
  #socket: WebSocket | undefined;
  #timer: ReturnType<typeof setInterval> | undefined;
  #patience: ReturnType<typeof setTimeout> | undefined;
  readonly #client: HttpClient;

  constructor(private readonly options: Options) {
    this.#client = new HttpClient([
      {
        onRequest(request) {
          request.headers['X-Channel-Token'] = options.token;
          request.connectTimeoutMs = 30_000;
          request.receiveTimeoutMs = 30_000;
        },
      },
    ]);
  }

  /** True from the attempt to open it until its end. */
  get isOpen(): boolean {
    return !!this.#socket;
  }

  /** Opens the line anew; an earlier socket ends with its ping. */
  connect(): void {
    this.leaveRoom();
    const { roomId, token, onOpen, onMessage } = this.options;
    logger.info(`${IMConst.socketApi} room=${roomId}`);
    const socket = new WebSocket(`${IMConst.socketApi}?token=${encodeURIComponent(token)}&room=${encodeURIComponent(roomId)}`);
    let hasStood = false;
    socket.binaryType = 'arraybuffer';
    socket.onopen = () => {
      hasStood = true;
      this.beginPing();
      onOpen();
    };
    socket.onmessage = ({ data }) => {
      this.stopWaiting();
      logger.info(`webSocket房间号：${roomId}`);
      if (data instanceof ArrayBuffer) readFrame(data).forEach(onMessage);
      else logger.error('the room sent a text frame');
    };
    socket.onclose = ({ wasClean, code }) => {
      if (wasClean && !restarts.includes(code)) this.end('closed');
      else this.end(hasStood ? 'fallen' : 'refused');
    };
    this.#socket = socket;
    this.wait(pingMs);
  }

  private beginPing(): void {
    this.sendPing();
    this.#timer = setInterval(() => this.sendPing(), pingMs);
  }

  private sendPing(): void {
    this.#socket?.send(pingPacket());
    this.wait(longestSilenceMs);
  }

  private wait(milliseconds: number): void {
    this.stopWaiting();
    this.#patience = setTimeout(() => this.end('fallen'), milliseconds);
  }

  private stopWaiting(): void {
    clearTimeout(this.#patience);
  }

  private end(end: LineEnd): void {
    this.leaveRoom();
    this.options.onEnd(end);
  }

  /** Ends the socket and its ping. Nothing that it still has to say is heard. */
  leaveRoom(): void {
    clearInterval(this.#timer);
    this.stopWaiting();
    const socket = this.#socket;
    this.#socket = undefined;
    if (!socket) return;
    socket.onopen = socket.onmessage = socket.onclose = null;
    socket.close();
  }

  /** Fails when the service didn't take the message, or didn't say so. */
  async sendMessage(payload: { toJson(): JsonObject }): Promise<void> {
    const body = { type: 'json', value: { type: 1, payload: stringifyJson(payload) } } as const;
    const { data } = await this.#client.send({ method: 'POST', baseUrl: '', path: IMConst.sendMessageUrl, body });
    logger.info('发送消息返回：', data);
  }
}
