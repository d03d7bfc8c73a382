import { Reader } from 'protobufjs/minimal';
import { isObject } from '@/core/records/fields';
import { int, parseJson, type JsonObject } from '@/core/records';
import { logger } from '@/core/log/logger';

/** Every packet begins with this many bytes: its length, the header's length, version, operation and sequence. */
const headerLength = 16;
const heartbeat = 3;
const heartbeatReply = 4;
/** Its payload is the text of a time, where every other one is a message as JSON. */
const timeNotice = 10;
/** Texts, pictures and time notices take their time from the room. */
const datedByRoom = [0, 1, 2];

const strictUtf8 = new TextDecoder('utf-8', { fatal: true });

export function pingPacket(): ArrayBuffer {
  const packet = new DataView(new ArrayBuffer(headerLength));
  packet.setInt32(0, headerLength);
  packet.setInt16(4, headerLength);
  packet.setInt16(6, 1);
  packet.setInt32(8, heartbeat);
  packet.setInt32(12, 1);
  return packet.buffer;
}

/** The messages of one frame, which may hold several packets. A packet that can't be read costs only itself. */
export function readFrame(frame: ArrayBuffer): JsonObject[] {
  const view = new DataView(frame);
  const messages: JsonObject[] = [];
  let offset = 0;
  while (offset + headerLength <= frame.byteLength) {
    const length = view.getInt32(offset);
    if (length < headerLength) {
      logger.info(`the rest of a frame is dropped: a packet claims ${length} bytes`);
      break;
    }
    if (view.getInt32(offset + 8) !== heartbeatReply) {
      try {
        if (offset + length > frame.byteLength) throw new Error('a packet that runs past its frame');
        const bodyOffset = view.getInt16(offset + 4);
        if (bodyOffset < 0 || bodyOffset > length) throw new Error('a header that runs past its packet');
        messages.push(toMessage(decodeRaw(new Uint8Array(frame, offset + bodyOffset, length - bodyOffset))));
      } catch (error) {
        logger.info('a packet is unreadable', error);
      }
    }
    offset += length;
  }
  return messages;
}

interface Raw {
  type: number;
  payload: Uint8Array;
  id: string;
  timestamp: number;
}

function toMessage({ type, payload, id, timestamp }: Raw): JsonObject {
  const text = strictUtf8.decode(payload);
  const message = type === timeNotice ? { messageType: 0, time: text, from: 999, to: [0] } : parseJson(text);
  if (!isObject(message)) throw new Error('a payload that is no JSON object');
  message.messageId = id;
  if (datedByRoom.includes(int.read(message.messageType ?? null, 'messageType'))) message.sendTime = timestamp;
  return message;
}

/** The body of a packet: `content` (2) holds type and payload, `metaData` (3) id and time. The rest isn't used. */
export function decodeRaw(body: Uint8Array): Raw {
  const raw: Raw = { type: 0, payload: new Uint8Array(), id: '', timestamp: 0 };
  const reader = Reader.create(body);
  while (reader.pos < reader.len) {
    const tag = reader.uint32();
    if (tag === bytesOf(2)) readContent(reader, raw);
    else if (tag === bytesOf(3)) readMetaData(reader, raw);
    else reader.skipType(tag & 7);
  }
  return raw;
}

const numberOf = (field: number) => field << 3;
const bytesOf = (field: number) => (field << 3) | 2;

function readContent(reader: Reader, raw: Raw): void {
  const end = reader.uint32() + reader.pos;
  while (reader.pos < end) {
    const tag = reader.uint32();
    if (tag === numberOf(1)) raw.type = reader.int32();
    else if (tag === bytesOf(2)) raw.payload = reader.bytes();
    else reader.skipType(tag & 7);
  }
}

function readMetaData(reader: Reader, raw: Raw): void {
  const end = reader.uint32() + reader.pos;
  while (reader.pos < end) {
    const tag = reader.uint32();
    if (tag === bytesOf(1)) raw.id = reader.string();
    else if (tag === numberOf(2)) raw.timestamp = toNumber(reader.int64());
    else reader.skipType(tag & 7);
  }
}

const toNumber = (value: number | { low: number; high: number }) =>
  typeof value === 'number' ? value : value.high * 2 ** 32 + (value.low >>> 0);
