import { HttpClient } from '@/core/http/HttpClient';
import { logger } from '@/core/log/logger';
import { stringifyJson, type JsonObject } from '@/core/records';
import { IMConst } from './IMConst';
import { pingPacket, readFrame } from './frames';

interface Options {
  roomId: string;
  token: string;
  onOpen: () => void;
  onMessage: (message: JsonObject) => void;
}

const pingMs = 30_000;

/**
 * One chat page's connection to its room. The socket only listens; what the doctor sends goes over HTTP and comes back
 * through the socket like everybody else's messages.
 */
export class WebSocketManager {
  #socket: WebSocket | undefined;
  #timer: ReturnType<typeof setInterval> | undefined;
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

  /** False once the room has ended the connection. */
  get isOpen(): boolean {
    return !!this.#socket;
  }

  /** Opens the room anew; an earlier socket ends with its ping. */
  connect(): void {
    this.leaveRoom();
    const { roomId, token } = this.options;
    logger.info(`${IMConst.socketApi} room=${roomId}`);
    const socket = new WebSocket(`${IMConst.socketApi}?token=${encodeURIComponent(token)}&room=${encodeURIComponent(roomId)}`);
    socket.binaryType = 'arraybuffer';
    socket.onopen = () => {
      this.beginPing();
      this.options.onOpen();
    };
    socket.onmessage = ({ data }) => {
      logger.info(`webSocket房间号：${roomId}`);
      if (data instanceof ArrayBuffer) readFrame(data).forEach(this.options.onMessage);
      else logger.error('the room sent a text frame');
    };
    socket.onclose = () => this.leaveRoom();
    this.#socket = socket;
  }

  private beginPing(): void {
    this.sendPing();
    this.#timer = setInterval(() => this.sendPing(), pingMs);
  }

  private sendPing(): void {
    this.#socket?.send(pingPacket());
  }

  /** Ends the socket and its ping. Nothing that it still has to say is heard. */
  leaveRoom(): void {
    clearInterval(this.#timer);
    const socket = this.#socket;
    this.#socket = undefined;
    if (!socket) return;
    socket.onopen = socket.onmessage = socket.onclose = null;
    socket.close();
  }

  /** Fails when the service didn't take the message. */
  async sendMessage(payload: { toJson(): JsonObject }): Promise<void> {
    const body = { type: 'json', value: { type: 1, payload: stringifyJson(payload) } } as const;
    const { data } = await this.#client.send({ method: 'POST', baseUrl: '', path: IMConst.sendMessageUrl, body });
    logger.info('发送消息返回：', data);
  }
}
