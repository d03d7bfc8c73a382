import express from 'express';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { WebSocketServer, type WebSocket } from 'ws';
import { areas } from './areas';
import { createData, type HospitalData } from './data';
import { DoctorApi } from './DoctorApi';

interface Options {
  /** 0 takes a free one. */
  port?: number;
  /** Serves the app's own files; the built app unless given. */
  frontend?: express.Handler;
  /** Prints what a doctor would get by phone, such as SMS codes. */
  log?: (line: string) => void;
}

const builtApp = process.env.APP_DIST ?? fileURLToPath(new URL('../dist', import.meta.url));

/** A built app. The names of its assets change with what they hold, so that a browser need not ask for them twice. */
export function filesOf(folder: string): express.Handler {
  const assets = express.static(join(folder, 'assets'), { immutable: true, maxAge: '1y' });
  return express.Router().use('/assets', assets).use(express.static(folder));
}

/**
 * A small hospital on one port: the built app, the doctor API, the services beside it and the web pages. It keeps
 * everything in memory, and what a doctor does changes it.
 */
export class Hospital {
  readonly data: HospitalData = createData();
  readonly app = express();
  readonly api = new DoctorApi(this);
  /** Where it is reached; known from the start on, and still when it has closed while something was under way. */
  url = '';
  readonly #server: Server = createServer(this.app);
  readonly #webSockets = new WebSocketServer({ noServer: true });
  readonly #sockets = new Map<string, (socket: WebSocket, address: URL) => void>();
  #isSilent = false;

  private constructor(readonly log: (line: string) => void) {}

  static async start({ port = 0, frontend, log = () => undefined }: Options = {}): Promise<Hospital> {
    const hospital = new Hospital(log);
    hospital.app.disable('x-powered-by');
    // An unreachable hospital: connections end without an answer.
    hospital.app.use((request, _response, next) => (hospital.#isSilent ? request.socket.destroy() : next()));
    for (const open of areas) open(hospital);
    hospital.api.mount();
    hospital.app.use(frontend ?? filesOf(builtApp));
    hospital.acceptSockets();
    await new Promise<void>((resolve, reject) => {
      hospital.#server.once('error', reject);
      hospital.#server.listen(port, '127.0.0.1', resolve);
    });
    hospital.url = `http://127.0.0.1:${(hospital.#server.address() as AddressInfo).port}`;
    // The app takes only a whole address for a picture of the net.
    for (const doctor of hospital.data.doctors) if (doctor.avatar.startsWith('/')) doctor.avatar = hospital.url + doctor.avatar;
    return hospital;
  }

  /** A list of addresses with its own ones made whole: phones know nothing of the server's paths. */
  whole(addresses: string): string {
    return addresses.replace(/(^|,)(?=\/)/g, `$1${this.url}`);
  }

  /** Takes the WebSocket connections of one path. */
  onSocket(path: string, connect: (socket: WebSocket, address: URL) => void): void {
    this.#sockets.set(path, connect);
  }

  /** While true, nothing answers, as behind a broken line. Open sockets are cut. */
  setUnreachable(isUnreachable: boolean): void {
    this.#isSilent = isUnreachable;
    if (isUnreachable) this.cutLines();
  }

  async close(): Promise<void> {
    this.cutLines();
    await new Promise((resolve) => this.#server.close(resolve));
  }

  private cutLines(): void {
    this.#webSockets.clients.forEach((socket) => socket.terminate());
    this.#server.closeAllConnections();
  }

  private acceptSockets(): void {
    this.#server.on('upgrade', (request, stream, head) => {
      const address = new URL(request.url ?? '/', this.url);
      const connect = this.#sockets.get(address.pathname);
      if (!connect || this.#isSilent) {
        stream.destroy();
        return;
      }
      this.#webSockets.handleUpgrade(request, stream, head, (socket) => connect(socket, address));
    });
  }
}
