import { createElement } from 'react';
import { expect, test, vi } from 'vitest';
import { OrderItemEntity } from '@/api_repository/models';
import { MessageFilter } from './MessageFilter';

let lastId = 0;
const message = (messageType: number, more: object = {}) => ({ messageType, from: 100, to: [0], messageId: `m${++lastId}`, ...more });

function openRoom(showType = 0) {
  const checkStatus = vi.fn();
  const order = new OrderItemEntity({ patientId: 1, patientName: '王建国', state: 3, createTime: 0 });
  const filter = new MessageFilter({ order, showType, checkStatus, cardFor: () => () => createElement('p') });
  const types = () => filter.messageList.map(({ messageType }) => messageType);
  return { filter, types, checkStatus };
}

test('only what is addressed to the doctor or the whole room is placed', async () => {
  const { filter } = openRoom();
  for (const to of [[300], [202, 300], [0]]) await filter.addLive(message(20, { to }));
  expect(filter.messageList.map(({ msg }) => msg.to)).toEqual([[202, 300], [0]]);
});

test('the newest card of the medical record and of each prescription takes the place of the older ones', async () => {
  const { filter, types } = openRoom();
  const live = [message(210), message(75, { rpId: 8 }), message(75, { rpId: 9 }), message(20), message(40), message(90, { rpId: 8 })];
  for (const one of live) await filter.addLive(one);
  expect(types()).toEqual([75, 20, 40, 90]);
});

test('the history goes above what is there, without what the list knows already', async () => {
  const { filter, types } = openRoom();
  const live = message(90, { rpId: 8 });
  await filter.addLive(live);
  await filter.addHistory([live, message(70, { rpId: 8 }), message(75, { rpId: 9 }), message(20), message(210), message(35, { signUrl: 'old' })]);
  await filter.addHistory([message(70, { rpId: 9 }), message(40), message(999)]);
  expect(types()).toEqual([999, 210, 20, 75, 90]);
  expect(filter.caseSignUrl).toBe('');
});

test('what was missed while the line was cut goes between what was there and what has arrived since', async () => {
  const { filter, checkStatus } = openRoom();
  const text = (messageId: string) => message(1, { messageId });
  const since = [text('e'), message(90, { rpId: 8, messageId: 'f' })];
  await filter.addHistory([text('a')]);
  for (const one of [message(75, { rpId: 9, messageId: 'b' }), text('c')]) await filter.addLive(one);
  const after = filter.newestKey;
  for (const one of since) await filter.addLive(one);
  vi.useFakeTimers();
  const missed = [message(70, { rpId: 8 }), message(90, { rpId: 9, messageId: 'd2' }), text('d1')];
  expect(await filter.addMissed([...since.toReversed(), ...missed], after)).toBe(true);
  expect(await filter.addMissed([...since.toReversed(), ...missed], after)).toBe(false);
  await filter.addLive(text('g'));
  expect(filter.messageList.map(({ messageId }) => messageId)).toEqual(['a', 'c', 'd1', 'd2', 'e', 'f', 'g']);
  const keys = filter.messageList.map(({ key }) => key);
  expect(keys).toEqual([...new Set(keys)].sort((one, other) => one - other));
  vi.runAllTimers();
  expect(checkStatus).toHaveBeenCalledTimes(1);
  vi.useRealTimers();
});

test('what was missed twice in a row stands in its order', async () => {
  const { filter } = openRoom();
  const [first, second, third] = [message(1), message(1), message(1)];
  await filter.addHistory([first]);
  await filter.addMissed([second], filter.newestKey);
  await filter.addMissed([third], filter.newestKey);
  expect(filter.messageList.map(({ msg }) => msg)).toEqual([first, second, third]);
});

test('an unreadable entry of the history costs only itself', async () => {
  const { filter, types } = openRoom();
  const broken = [message(90), message(20, { messageId: 7 }), message(20, { sendTime: 'now' }), message(20, { to: undefined })];
  await filter.addHistory([message(20), ...broken, message(999)]);
  expect(types()).toEqual([999, 20]);
});

test.each([
  [0, [true, true, true]],
  [2, [false, false, true]],
])('in mode %i, prescriptions to sign are shown: %j', async (showType, shown) => {
  const { filter } = openRoom(showType);
  for (const type of [70, 230, 90]) await filter.addLive(message(type, { rpId: type }));
  expect(filter.messageList.map(({ card }) => card !== null)).toEqual(shown);
});

test('what changes the order has its status checked, once it arrives', async () => {
  vi.useFakeTimers();
  const { filter, checkStatus } = openRoom();
  await filter.addHistory([message(999)]);
  vi.runAllTimers();
  expect(checkStatus).not.toHaveBeenCalled();
  for (const type of [999, 20, 60, 220]) await filter.addLive(message(type));
  vi.runAllTimers();
  expect(checkStatus).toHaveBeenCalledTimes(3);
  vi.useRealTimers();
});

test('a form that the patient has filled in closes the follow-up visit, also from the history', async () => {
  const { filter } = openRoom();
  await filter.addHistory([message(1003)]);
  expect(filter.visitStatus).toBe(3);
});
