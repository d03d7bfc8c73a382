/*
 * Times three ways of reading 5000 messages: the app's whole frame reader, its decoder alone and
 * the decoder of protobufjs. The last two get the same bytes, so their ratio shows what the app's
 * own decoder costs or saves; the first adds headers and JSON.
 */
import protobuf from 'protobufjs';
import { messagePacket } from '../hospital/im/frames';
import { decodeRaw, readFrame } from '../src/module_chat/room/frames';
import { median } from './browser';

const rounds = 15;
const packets = 5000;

const { root } = protobuf.parse(`syntax = "proto3";
  message Raw { Content content = 2; MetaData metaData = 3; }
  message Content { int32 type = 1; bytes payload = 2; }
  message MetaData { string id = 1; int64 timestamp = 2; From from = 3; To to = 4; }
  message From { string uid = 1; string nickname = 2; string avatar = 3; bool admin = 4; int32 seq = 5; int64 timestamp = 6; }
  message To { int32 type = 1; string id = 2; string specified = 3; }`);
const raw = root.lookupType('Raw');

function repeat(decode: () => unknown): void {
  for (let index = 0; index < packets; index++) decode();
}

/** The app's reading of protocol buffers beside the bare decoder, and what frames cost in all, with their JSON. */
export function readFrames(): string {
  const payload = JSON.stringify({ messageType: 1, from: 100, to: [0], text: '早上 150/95 左右，晚上好一些。' });
  const packet = messagePacket({ type: 1, payload, id: 'm1', timestamp: Date.now(), from: 100, roomId: 8001 });
  // The outer Uint8Array copies the bytes, so that its buffer holds the packets and nothing else;
  // a Buffer's own may be a larger shared pool.
  const frame = new Uint8Array(Buffer.concat(Array.from({ length: packets }, () => packet))).buffer;
  // The message starts after a header of 16 bytes, which neither decoder may see.
  const body = new Uint8Array(packet.subarray(16));
  const steps = {
    whole: () => readFrame(frame),
    app: () => repeat(() => decodeRaw(body)),
    bare: () => repeat(() => raw.decode(body)),
  };
  const times: Record<keyof typeof steps, number[]> = { whole: [], app: [], bare: [] };
  // The three steps take turns within a round, so a slow spell of the machine doesn't fall on one
  // of them alone.
  for (let round = 0; round < rounds; round++) {
    for (const step of ['whole', 'app', 'bare'] as const) {
      const start = performance.now();
      steps[step]();
      times[step].push(performance.now() - start);
    }
  }
  const [whole, app, bare] = [median(times.whole), median(times.app), median(times.bare)];
  const decoding = `decoding ${packets} messages ${app.toFixed(1)} ms, bare decoder ${bare.toFixed(1)} ms: ${(app / bare).toFixed(2)} times`;
  return `${decoding} (${whole.toFixed(1)} ms with headers and JSON)`;
}
