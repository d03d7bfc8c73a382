/*
 * Feeds a MessageFilter live messages, history pages and missed batches, then checks its list,
 * return values and calls of onOrderChange. Each test opens its own room, so only the id counter
 * is shared. Batches run from newest to oldest but the list from oldest to newest, so expected
 * arrays look reversed.
 */
import { createElement } from 'react';
import { expect, test, vi } from 'vitest';
import { MessageFilter } from './MessageFilter';

let lastId = 0;
/**
 * The defaults pass the addressee check; `more` comes last so that a test can override or break
 * them.
 */
const message = (messageType: number, more: object = {}) => ({ messageType, from: 100, to: [0], messageId: `m${++lastId}`, ...more });

function openRoom(showType = 0) {
  const onOrderChange = vi.fn();
  const filter = new MessageFilter({ showType, onOrderChange, cardFor: () => () => createElement('p') });
  const types = () => filter.messageList.map(({ messageType }) => messageType);
  return { filter, types, onOrderChange };
}

test('only what is addressed to the doctor or the whole room is placed', () => {
  const { filter } = openRoom();
  for (const to of [[300], [202, 300], [0]]) filter.addLive(message(20, { to }));
  expect(filter.messageList.map(({ msg }) => msg.to)).toEqual([[202, 300], [0]]);
});

test('the newest card of the medical record and of each prescription takes the place of the older ones', () => {
  const { filter, types } = openRoom();
  const live = [message(210), message(75, { rpId: 8 }), message(75, { rpId: 9 }), message(20), message(40), message(90, { rpId: 8 })];
  // 40 displaces 210, and the 90 of prescription 8 displaces its 75; the 75 of prescription 9
  // stays.
  for (const one of live) filter.addLive(one);
  expect(types()).toEqual([75, 20, 40, 90]);
});

test('the history goes above what is there, without what the list knows already', () => {
  const { filter, types } = openRoom();
  const live = message(90, { rpId: 8 });
  filter.addLive(live);
  // The repeated id is dropped, 70 yields to the live 90 of prescription 8, and 35 yields to 210
  // before its signUrl is noted.
  filter.addHistory([live, message(70, { rpId: 8 }), message(75, { rpId: 9 }), message(20), message(210), message(35, { signUrl: 'old' })]);
  filter.addHistory([message(70, { rpId: 9 }), message(40), message(999)]);
  expect(types()).toEqual([999, 210, 20, 75, 90]);
  expect(filter.caseSignUrl).toBe('');
});

test('what was missed while the line was cut goes between what was there and what has arrived since', () => {
  const { filter, onOrderChange } = openRoom();
  const text = (messageId: string) => message(1, { messageId });
  const since = [text('e'), message(90, { rpId: 8, messageId: 'f' })];
  filter.addHistory([text('a')]);
  for (const one of [message(75, { rpId: 9, messageId: 'b' }), text('c')]) filter.addLive(one);
  const after = filter.newestKey;
  for (const one of since) filter.addLive(one);
  // Faked only now, so that the timers already set by b and f stay real and can't fire within this
  // synchronous test: only the missed batch is counted.
  vi.useFakeTimers();
  const missed = [message(70, { rpId: 8 }), message(90, { rpId: 9, messageId: 'd2' }), text('d1')];
  // a, b and c have the keys -1, 1 and 2, e and f 3 and 4. 70 yields to f, and d2 removes b. The
  // step is (3 - 2) / 3, so d2 gets about 2.67 and d1 about 2.33.
  expect(filter.addMissed([...since.toReversed(), ...missed], after)).toEqual(missed.slice(1).toReversed());
  expect(filter.addMissed([...since.toReversed(), ...missed], after)).toEqual([]);
  filter.addLive(text('g'));
  expect(filter.messageList.map(({ messageId }) => messageId)).toEqual(['a', 'c', 'd1', 'd2', 'e', 'f', 'g']);
  const keys = filter.messageList.map(({ key }) => key);
  expect(keys).toEqual([...new Set(keys)].sort((one, other) => one - other));
  vi.runAllTimers();
  expect(onOrderChange).toHaveBeenCalledTimes(1);
  vi.useRealTimers();
});

test('what was missed twice in a row stands in its order', () => {
  const { filter } = openRoom();
  const [first, second, third] = [message(1), message(1), message(1)];
  filter.addHistory([first]);
  // Nothing follows the gap, so a fresh key bounds it: second gets 0.5 and newestKey becomes 1,
  // then third gets 1.5.
  filter.addMissed([second], filter.newestKey);
  filter.addMissed([third], filter.newestKey);
  expect(filter.messageList.map(({ msg }) => msg)).toEqual([first, second, third]);
});

test('what the history had first is not shown again when the socket brings it', () => {
  const { filter, types } = openRoom();
  const sent = [message(75, { rpId: 8 }), message(90, { rpId: 8 }), message(1)];
  filter.addHistory(sent.toReversed());
  // The 75 was never listed, yet its id is remembered; otherwise it would count as new and push
  // out the 90.
  for (const one of sent) expect(filter.addLive(one)).toBe(false);
  expect(types()).toEqual([90, 1]);
});

test('an unreadable entry of the history costs only itself', () => {
  const { filter, types } = openRoom();
  // The 90 fails for want of an rpId.
  const broken = [message(90), message(20, { messageId: 7 }), message(20, { sendTime: 'now' }), message(20, { to: undefined })];
  filter.addHistory([message(20), ...broken, message(999)]);
  expect(types()).toEqual([999, 20]);
});

test.each([
  [0, [true, true, true]],
  [2, [false, false, true]],
])('in mode %i, prescriptions to sign are shown: %j', (showType, shown) => {
  const { filter } = openRoom(showType);
  // Distinct rpIds keep the three from replacing one another; a hidden one keeps its place with a
  // null card.
  for (const type of [70, 230, 90]) filter.addLive(message(type, { rpId: type }));
  expect(filter.messageList.map(({ card }) => card !== null)).toEqual(shown);
});

test('what changes the order has its status checked, once it arrives', () => {
  vi.useFakeTimers();
  const { filter, onOrderChange } = openRoom();
  filter.addHistory([message(999)]);
  vi.runAllTimers();
  expect(onOrderChange).not.toHaveBeenCalled();
  // 20 doesn't change the order, hence three calls for four messages.
  for (const type of [999, 20, 60, 220]) filter.addLive(message(type));
  vi.runAllTimers();
  expect(onOrderChange).toHaveBeenCalledTimes(3);
  vi.useRealTimers();
});

test('a form that the patient has filled in closes the follow-up visit, also from the history', () => {
  const { filter } = openRoom();
  filter.addHistory([message(1003)]);
  expect(filter.visitStatus).toBe(3);
});
