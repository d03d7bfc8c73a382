/**
 * The room's wire format: packets of a 16-byte big-endian header and a protocol-buffer body. Written by hand from the
 * protocol's field numbers, so that the app's reader is checked against something else than itself.
 */
export const operations = { ping: 3, pong: 4, message: 5 };
const headerLength = 16;

export function packet(operation: number, body = Buffer.alloc(0)): Buffer {
  const header = Buffer.alloc(headerLength);
  header.writeInt32BE(headerLength + body.length, 0);
  header.writeInt16BE(headerLength, 4);
  header.writeInt16BE(1, 6);
  header.writeInt32BE(operation, 8);
  header.writeInt32BE(1, 12);
  return Buffer.concat([header, body]);
}

export interface Envelope {
  /** 10: `payload` is the text of a time; 1: it is a message. */
  type: number;
  payload: string;
  id: string;
  timestamp: number;
  from: number;
  roomId: number;
}

export function messagePacket({ type, payload, id, timestamp, from, roomId }: Envelope): Buffer {
  const sender = Buffer.concat([text(1, String(from)), text(2, ''), number(4, 0), number(6, timestamp)]);
  const receiver = Buffer.concat([number(1, 1), text(2, String(roomId))]);
  const content = Buffer.concat([number(1, type), text(2, payload)]);
  const metaData = Buffer.concat([text(1, id), number(2, timestamp), bytes(3, sender), bytes(4, receiver)]);
  return packet(operations.message, Buffer.concat([bytes(2, content), bytes(3, metaData)]));
}

function varint(value: number): Buffer {
  const result: number[] = [];
  let rest = BigInt(value);
  while (rest > 127n) {
    result.push(Number(rest & 127n) | 128);
    rest >>= 7n;
  }
  return Buffer.from([...result, Number(rest)]);
}

const number = (field: number, value: number) => Buffer.concat([varint(field << 3), varint(value)]);
const bytes = (field: number, value: Buffer) => Buffer.concat([varint((field << 3) | 2), varint(value.length), value]);
const text = (field: number, value: string) => bytes(field, Buffer.from(value));
