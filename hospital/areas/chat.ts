/*
 * Runs the messaging service of the consultation rooms. A client joins with the room's password
 * and gets a token, which then admits both its messages over HTTP and its socket. Messages are
 * posted to the shared rooms store, and a listener on that store packs them and sends them to the
 * sockets present in the room. A message from the doctor may also schedule a patient's answer,
 * which takes the same way through the store.
 */
import express from 'express';
import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';
import { underWay } from '../data/followUps';
import { doctor, patient, type RoomMessage } from '../data/rooms';
import { cutPage } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { messagePacket, operations, packet } from '../im/frames';
import { answerTo } from '../im/patientAnswers';
import { findOrder } from './orders';

/** The app's `VITE_IM_ROOM_PASSWORD_PREFIX`. */
const passwordPrefix = 'room-';
const timeNotice = 10;
const message = 1;
const quietMs = 5 * 60_000;

/** The instant-messaging service with the consultation rooms, and what the doctor API knows of them. */
export function chat(hospital: Hospital): void {
  const { api, app, data } = hospital;
  const { orders, rooms } = data;
  const tokens = new Map<string, number>();
  const present = new Map<number, Set<WebSocket>>();
  const answers = new Map<number, ReturnType<typeof setTimeout>>();

  api.get('server/checkOrder', { keys: ['serviceOrderId'] }, ({ values }) => {
    const { id, state, orderType, roomId, caseHistoryId, caseHistoryState, acceptTime, endTime, expectServiceEndTime } = findOrder(hospital, values.serviceOrderId);
    // State 3 gives 1 unless the order is of type 7; prescribing and detection share this one
    // condition.
    const isTreated = state === 3 && orderType !== 7 ? 1 : 0;
    return {
      ...{ id, state, orderType, roomId, caseHistoryId, caseHistoryState, acceptTime, endTime, expectServiceEndTime },
      canPrescribe: isTreated,
      canDetection: isTreated,
    };
  });

  /** Phones know nothing of the server's own paths. */
  const withAddresses = (message: RoomMessage) =>
    JSON.parse(JSON.stringify(message).replace(/"\/(?=\w+\/)/g, `"${hospital.url}/`)) as RoomMessage;

  api.get('chat/history', { keys: ['pageNo', 'pageSize', 'roomId'] }, ({ values }) => {
    const newestFirst = rooms.messagesOf(Number(values.roomId)).toReversed();
    const { total, data } = cutPage(newestFirst, values);
    // Addresses are completed after the cut, so only this page is rewritten. A JSON string that
    // starts with /photos/ gets the hospital's address in front, while one with a single slash,
    // such as "/a", stays as it is.
    return { total, data: data.map(withAddresses) };
  });

  app.post('/middle-im/live/join', ({ query }, response) => {
    const roomId = Number(query.room_id);
    if (query.otp !== '1' || query.password !== `${passwordPrefix}${roomId}`) {
      response.status(403).json({ code: 403, msg: 'wrong password' });
      return;
    }
    const token = randomUUID();
    tokens.set(token, roomId);
    response.json({ code: 0, data: { token } });
  });

  app.post('/middle-im/live//message', express.json(), (request, response) => {
    // An unknown or missing token leaves the room undefined and is answered with 401; a known
    // token with an unsuitable body gets 400.
    const roomId = tokens.get(request.get('x-channel-token') ?? '');
    const { type, payload } = request.body as { type?: unknown; payload?: unknown };
    if (roomId === undefined || type !== message || typeof payload !== 'string') {
      response.status(roomId === undefined ? 401 : 400).json({ code: 1, msg: 'refused' });
      return;
    }
    const said = JSON.parse(payload) as RoomMessage;
    // The sendTime that the client claims is dropped before the message is posted.
    rooms.post(roomId, { ...said, sendTime: undefined });
    response.json({ code: 0 });
    letPatientAnswer(roomId, said);
  });

  /** He waits until the doctor has finished. */
  function letPatientAnswer(roomId: number, { from, text }: RoomMessage): void {
    const isTreated = orders.some((one) => one.roomId === roomId && one.state === 3);
    const isFollowedUp = data.followUps.tasks.some((task) => task.roomId === roomId && task.status === underWay);
    // Infinity turns the answers off. It has to be caught here, because setTimeout would replace
    // so large a delay with 1 ms and answer at once.
    if (from !== doctor || !(isTreated || isFollowedUp) || rooms.answerAfterMs === Infinity) return;
    // Each further message from the doctor restarts the wait, so three in quick succession get one
    // answer, based on the last text.
    clearTimeout(answers.get(roomId));
    const answer = () => {
      // Counted when the timer fires, so messages that arrived during the wait are included.
      const turn = rooms.messagesOf(roomId).length;
      rooms.post(roomId, { messageType: 1, from: patient, text: answerTo(text ?? '', turn) });
    };
    answers.set(roomId, setTimeout(answer, rooms.answerAfterMs).unref());
  }

  hospital.onSocket('/chat', (socket, address) => {
    const roomId = Number(address.searchParams.get('room'));
    // The token must belong to this very room. An unknown token gives undefined, which equals no
    // room number.
    if (tokens.get(address.searchParams.get('token') ?? '') !== roomId) {
      socket.close(4001, 'no such token for this room');
      return;
    }
    const sockets = present.get(roomId) ?? new Set();
    // Set.add returns the set itself, so this stores the room's set and adds the socket in one
    // step.
    present.set(roomId, sockets.add(socket));
    socket.on('close', () => sockets.delete(socket));
    socket.on('message', (bytes: Buffer, isBinary) => {
      // A ping is exactly 16 bytes, states that length in its first four and carries the operation
      // at offset 8. The length is tested first because reading beyond a shorter buffer would
      // throw.
      const isPing = isBinary && bytes.length === 16 && bytes.readInt32BE(0) === 16 && bytes.readInt32BE(8) === operations.ping;
      if (isPing) socket.send(packet(operations.pong));
      else socket.close(4002, 'only pings are heard here');
    });
  });

  const lastTimes = new Map<number, number>();
  rooms.onPost((roomId, posted) => {
    const { messageId: id, sendTime: timestamp, from } = posted;
    const envelope = { id, timestamp, from, roomId };
    const frame = [messagePacket({ ...envelope, type: message, payload: JSON.stringify(withAddresses(posted)) })];
    // The room's first message since the start, or one after more than 300000 ms of quiet, is
    // preceded by a notice with the time as HH:MM. A gap of exactly 300000 ms gets none.
    if (timestamp - (lastTimes.get(roomId) ?? 0) > quietMs) {
      const time = new Date(timestamp).toTimeString().slice(0, 5);
      frame.unshift(messagePacket({ ...envelope, id: `${id}-time`, type: timeNotice, payload: time }));
    }
    // Updated on each post, so the quiet is measured from the last message and not from the last
    // notice.
    lastTimes.set(roomId, timestamp);
    // The notice and the message travel as one binary frame, which keeps them together and in
    // order.
    for (const socket of present.get(roomId) ?? []) socket.send(Buffer.concat(frame));
  });
}
