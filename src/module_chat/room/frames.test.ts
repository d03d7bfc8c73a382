/*
 * Checks `readFrame` and `pingPacket` against packets built by the hospital's own frame helpers.
 * Several packets are joined into one frame, and broken ones are mostly set beside good ones, to
 * show what a fault costs: itself alone, or the rest of the frame.
 */
import { expect, test } from 'vitest';
import { messagePacket, operations, packet } from '../../../hospital/im/frames';
import { pingPacket, readFrame } from './frames';

const sentAt = 1_766_620_800_123;
/**
 * A string goes in as it stands, which is how a time notice or broken JSON gets into a packet; an
 * object is turned into JSON first.
 */
const message = (payload: object | string, { type = 1, id = 'm1' } = {}) =>
  messagePacket({ type, payload: typeof payload === 'string' ? payload : JSON.stringify(payload), id, timestamp: sentAt, from: 100, roomId: 8001 });
/**
 * Copying into a new `Uint8Array` gives a buffer of exactly the frame's size; a Node `Buffer` may
 * be a view into a larger one.
 */
const read = (...packets: Buffer[]) => readFrame(new Uint8Array(Buffer.concat(packets)).buffer);
const text = (words: string) => ({ messageType: 1, from: 100, to: [0], text: words });

test('a frame gives each of its messages in order, without the heartbeat replies', () => {
  const messages = read(packet(operations.pong), message(text('一'), { id: 'a' }), message(text('二'), { id: 'b' }));
  expect(messages).toEqual([
    { ...text('一'), messageId: 'a', sendTime: sentAt },
    { ...text('二'), messageId: 'b', sendTime: sentAt },
  ]);
});

// Type 3 isn't dated by the room, so its `sendTime` of 5 stays, while the packet's id replaces
// `old` in both cases.
test('the room dates texts, pictures and time notices; a voice keeps its own time', () => {
  const voice = { messageType: 3, from: 100, to: [0], sendTime: 5, messageId: 'old' };
  expect(read(message(voice), message('10:30', { type: 10 }))).toEqual([
    { ...voice, messageId: 'm1' },
    { messageType: 0, time: '10:30', from: 999, to: [0], messageId: 'm1', sendTime: sentAt },
  ]);
});

test('the body begins where the header says', () => {
  const [header, body] = [message(text('x')).subarray(0, 16), message(text('x')).subarray(16)];
  // Four bytes more make a header of 20, so both the packet's length and the header's length are
  // written anew. A reader that took 16 for granted would begin the body with zeros.
  const longer = Buffer.concat([header, Buffer.alloc(4), body]);
  longer.writeInt32BE(longer.length, 0);
  longer.writeInt16BE(20, 4);
  expect(read(longer)).toMatchObject([{ text: 'x' }]);
});

const invalidUtf8 = message(text('ab'));
// One byte is swapped for another, so all lengths still hold and only the strict decoding fails.
invalidUtf8[invalidUtf8.indexOf('ab')] = 0xff;

test.each([
  ['no JSON', message('{')],
  ['no object', message('[]')],
  ['no number as its type', message({ messageType: '1', to: [0] })],
  ['broken UTF-8', invalidUtf8],
  ['no protocol buffer', packet(operations.message, Buffer.from([0x12, 0x7f, 0x01]))],
])('a packet with %s costs only itself', (_, broken) => {
  expect(read(message(text('一')), broken, message(text('三')))).toMatchObject([{ text: '一' }, { text: '三' }]);
});

// Lengths below 16 can't lead to a next packet: 0 would read the same place for ever, and -1 would
// step back.
test.each([0, -1, 15])('a packet that claims %i bytes ends its frame instead of holding it up', (length) => {
  const broken = message(text('二'));
  broken.writeInt32BE(length, 0);
  expect(read(message(text('一')), broken)).toMatchObject([{ text: '一' }]);
});

// The header is whole but claims more than the 40 bytes that are left.
test('a packet that is cut off is dropped', () => {
  expect(read(message(text('一')), message(text('二')).subarray(0, 40))).toMatchObject([{ text: '一' }]);
});

test('the ping', () => {
  expect(Buffer.from(pingPacket()).toString('hex')).toBe('00000010001000010000000300000001');
});
