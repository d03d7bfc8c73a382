/*
 * Checks `SureCall` against an account whose paid total serves as the server's figure: it starts
 * at 100, and a payment that gets through adds 30. While `isOffline` is set the figure can't be
 * read, which leaves a failed payment undecided. The tests then look at whether the next `run` or
 * `settle` sends, reports or forgets.
 */
import { expect, test } from 'vitest';
import { UserBaseModel } from '@/api_repository/models';
import { ConfigGlobal } from '@/core/config';
import { overlay } from '@/core/overlay';
import { SureCall } from './SureCall';

/** An account from which its owner pays 30, over a line that does what the test says. */
function openAccount() {
  const account = { paid: 100, isOffline: false };
  const call = new SureCall(() => Promise.resolve(account.isOffline ? undefined : account.paid), '上次支付已成功');
  const pay = (line: 'good' | 'loses the answer' | 'loses the request' | 'breaks after the request', what = 'umbrella') =>
    call.run({
      what,
      send: () => {
        if (line !== 'loses the request') account.paid += 30;
        if (line === 'breaks after the request') account.isOffline = true;
        return line === 'good' ? Promise.resolve({ code: 0, msg: '' }) : Promise.reject(new Error('no network'));
      },
    });
  return { account, call, pay };
}

test('a payment whose answer is lost counts once', async () => {
  const { account, pay } = openAccount();
  expect([await pay('loses the answer'), account.paid]).toEqual([true, 130]);
  // The first payment was confirmed within its own run, as 130 is more than 100, so an equal one
  // is new and is sent.
  expect([await pay('good'), account.paid]).toEqual([true, 160]);
});

test('a payment that got nowhere can be made again', async () => {
  const { account, pay } = openAccount();
  expect([await pay('loses the request'), overlay.toast?.text]).toEqual([false, '网络连接不可用，请稍后重试']);
  expect([await pay('good'), account.paid]).toEqual([true, 130]);
});

test('nothing more is sent until it is known what became of the first try', async () => {
  const { account, pay } = openAccount();
  expect(await pay('breaks after the request')).toBe(false);
  expect([await pay('good'), account.paid]).toEqual([false, 130]);
  account.isOffline = false;
  // The figure of 130 exceeds the 100 counted before and `what` is the same, so the result is true
  // without sending.
  expect([await pay('good'), account.paid]).toEqual([true, 130]);
});

test('another payment waits until the doctor knows that the first one went through', async () => {
  const { account, pay } = openAccount();
  await pay('breaks after the request');
  account.isOffline = false;
  // The lost payment proves done but has another `what`: the late text appears, nothing is sent,
  // and the record is cleared for the next try.
  expect([await pay('good', 'two umbrellas'), account.paid, overlay.toast?.text]).toEqual([false, 130, '上次支付已成功']);
  expect([await pay('good', 'two umbrellas'), account.paid]).toEqual([true, 160]);
});

test('who comes back learns once what became of his payment', async () => {
  const { account, call, pay } = openAccount();
  await pay('breaks after the request');
  await call.settle();
  expect(overlay.toast?.text).not.toBe('上次支付已成功');
  account.isOffline = false;
  await call.settle();
  expect(overlay.toast?.text).toBe('上次支付已成功');
  // `settle` has cleared the record, so the same deed is sent as a new one and 130 becomes 160.
  expect([await pay('good'), account.paid]).toEqual([true, 160]);
});

test('a lost payment of one doctor is none of the next', async () => {
  const { account, call, pay } = openAccount();
  await pay('breaks after the request');
  account.isOffline = false;
  ConfigGlobal.currentUser = new UserBaseModel({ id: 1002 });
  await call.settle();
  expect(overlay.toast?.text).not.toBe('上次支付已成功');
  // The record was made without a user id, so under another id it is passed over and the payment
  // is sent.
  expect([await pay('good'), account.paid]).toEqual([true, 160]);
  // The user is shared global state and would otherwise carry over into later tests.
  ConfigGlobal.currentUser = undefined;
});
