/*
 * Simulates video calls in two parts: endpoints that create a meeting, send the SMS and put the
 * result in the chat, and a socket over which a doctor's client rings patients. Each accepted
 * socket gets a Line, which checks requests, answers them by id and later notifies the client of
 * how the patient reacts. Ongoing calls are kept in the hospital's shared data, while each Line
 * holds the timers of the calls it started, so that closing the socket can end them.
 */
import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';
import { doctor } from '../data/rooms';
import type { Hospital } from '../Hospital';
import { findOrder } from './orders';

/**
 * The shape that a parsed message is cast to. The cast checks nothing at run time, so the receiver
 * tests these fields itself.
 */
interface Request {
  request: true;
  id: number;
  method: string;
  data: Record<string, unknown>;
}

/**
 * This doubles as the list of known methods: one without an entry here closes the socket, like a
 * request that lacks a key.
 */
const requiredKeys: Record<string, string[]> = {
  register: ['uid'],
  call: ['conferenceNo', 'fromUid', 'fromName', 'toUid', 'toName', 'metaData'],
  hangUp: ['sessionId', 'reason'],
};

/** Video calls: their rooms, and the service that rings the patients up. */
export function calls(hospital: Hospital): void {
  const { api, data } = hospital;
  const { calls: phones, rooms } = data;
  let lastMeeting = 7000;

  api.post('meeting/create', { keys: ['serviceOrderId'] }, ({ values }) => {
    findOrder(hospital, values.serviceOrderId);
    // Incremented before use, so the first meeting has id 7001 and number 859407001.
    const meetingId = ++lastMeeting;
    return { meetingId, meetingNo: String(859_400_000 + meetingId) };
  });

  api.post('meeting/sendSms', { keys: ['serviceOrderId'] }, ({ values }) => {
    const { id, patientPhone } = findOrder(hospital, values.serviceOrderId);
    phones.messagedOrders.push(id);
    hospital.log(`SMS to ${patientPhone}: 医生正在呼叫您，请打开小程序接听`);
  });

  /** The conversation begins; only how it ends belongs in the chat. */
  const putThrough = 6;
  const resultKeys = ['durationSeconds', 'meetingId', 'serviceOrderId', 'type', 'callType'];
  api.post('meeting/sendImMes', { keys: resultKeys }, ({ values }) => {
    const { roomId } = findOrder(hospital, values.serviceOrderId);
    if (values.type !== putThrough) rooms.post(roomId, { messageType: 701, from: doctor, ...values });
  });

  hospital.onSocket('/call-server', (socket, address) => {
    const uid = address.searchParams.get('uid') ?? '';
    // Accepts nvr-1 or nvr-42, but not nvr-0 or nvr-042.
    if (!/^nvr-[1-9]\d*$/.test(uid)) {
      socket.close(4001, 'who is calling?');
      return;
    }
    phones.online.push(uid);
    const line = new Line(hospital, socket, uid);
    socket.on('message', (text: Buffer) => line.hear(text.toString()));
    socket.on('close', () => {
      // Each connection added one entry, so exactly one is removed, and a second connection with
      // the same uid stays listed.
      phones.online.splice(phones.online.indexOf(uid), 1);
      line.endAll();
    });
  });
}

/** One doctor's connection. */
class Line {
  readonly #timers = new Map<string, NodeJS.Timeout>();

  constructor(
    private readonly hospital: Hospital,
    private readonly socket: WebSocket,
    private readonly uid: string,
  ) {}

  private get phones() {
    return this.hospital.data.calls;
  }

  hear(text: string): void {
    // A ping isn't JSON, so it must be handled before parsing; it is also left out of the heard
    // messages.
    if (text === 'ping') {
      this.socket.send('pong');
      return;
    }
    this.phones.heard.push(text);
    const { request, id, method, data } = JSON.parse(text) as Request;
    const missing = requiredKeys[method]?.filter((key) => !(key in data));
    if (request !== true || !Number.isInteger(id) || !missing || missing.length > 0) {
      this.socket.close(4002, `not a request: ${method}`);
      return;
    }
    // Only a call waits for the set-up time; other methods are answered at once. For hangUp,
    // choosing the answer also ends the call, and an unknown session gets the error reason.
    if (method === 'call') setTimeout(() => this.ring(id, data), this.phones.setUpMs);
    else this.answer(id, method === 'hangUp' && !this.end(String(data.sessionId)) ? { errorReason: '通话不存在' } : {});
  }

  private answer(id: number, data: object): void {
    this.socket.send(JSON.stringify({ notification: false, response: true, id, data }));
  }

  private notify(method: string, data: object): void {
    this.socket.send(JSON.stringify({ notification: true, response: false, method, data }));
  }

  private ring(id: number, { fromUid, metaData }: Record<string, unknown>): void {
    // Read once as the ringing starts, so changing the patient's behaviour afterwards affects
    // later calls but not this one.
    const { errorReason, ongoing, patient, reactAfterMs, longestRingMs } = this.phones;
    if (errorReason || fromUid !== this.uid) {
      this.answer(id, { errorReason: errorReason || '主叫号码有误' });
      return;
    }
    const sessionId = randomUUID();
    const finish = (method: string) => {
      // Notifies only if the call was still ongoing, so a call that has already ended isn't
      // reported a second time.
      if (this.end(sessionId)) this.notify(method, { sessionId, metaData });
    };
    ongoing.set(sessionId, { hangUp: () => finish('hangUp') });
    // The answer goes first, as it tells the client the session id that the notifications refer
    // to.
    this.answer(id, { sessionId });
    this.notify('callSuccess', { sessionId });

    const react = () => {
      if (patient === 'refuses') finish('refuse');
      else if (patient === 'letsItRing') finish('callTimeout');
      else this.notify('answerSuccess', { sessionId });
    };
    // The entry stays after the timer has fired. An answered call is therefore still found by
    // endAll when the socket closes.
    this.#timers.set(sessionId, setTimeout(react, patient === 'letsItRing' ? longestRingMs : reactAfterMs));
  }

  /** Whether there was such a call. */
  private end(sessionId: string): boolean {
    clearTimeout(this.#timers.get(sessionId));
    this.#timers.delete(sessionId);
    return this.phones.ongoing.delete(sessionId);
  }

  endAll(): void {
    for (const sessionId of [...this.#timers.keys()]) this.end(sessionId);
  }
}
