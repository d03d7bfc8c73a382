/*
 * Checks that `Payment` takes the money once, whatever happens to the answer. Each test opens its
 * own purse, and the line passed to `pay` decides whether the money leaves and whether the purse
 * can still be read afterwards.
 */
import { expect, test } from 'vitest';
import { overlay } from '@/core/overlay';
import { Payment } from './Payment';

/** A purse of 100 whose owner pays 30, over a line that does what the test says. */
function openPurse() {
  const purse = { left: 100, isOffline: false };
  const payment = new Payment(() => Promise.resolve(purse.isOffline ? undefined : purse.left));
  const pay = (line: 'good' | 'loses the answer' | 'loses the request' | 'breaks after the request') =>
    payment.pay({
      amount: 30,
      balance: purse.left,
      send: () => {
        // The money goes before the answer fails, which separates a lost answer from a lost
        // request.
        if (line !== 'loses the request') purse.left -= 30;
        if (line === 'breaks after the request') purse.isOffline = true;
        return line === 'good' ? Promise.resolve({ code: 0, msg: '' }) : Promise.reject(new Error('no network'));
      },
    });
  return { purse, pay };
}

test('a payment whose answer is lost counts once', async () => {
  const { purse, pay } = openPurse();
  expect([await pay('loses the answer'), purse.left]).toEqual([true, 70]);
});

test('a payment that got nowhere can be made again', async () => {
  const { purse, pay } = openPurse();
  expect([await pay('loses the request'), overlay.toast?.text]).toEqual([false, '网络连接不可用，请稍后重试']);
  expect([await pay('good'), purse.left]).toEqual([true, 70]);
});

test('nothing more is sent until it is known what became of the first try', async () => {
  const { purse, pay } = openPurse();
  expect(await pay('breaks after the request')).toBe(false);
  // The 70 comes from the first try; a second one sent now would leave 40.
  expect([await pay('good'), purse.left]).toEqual([false, 70]);
  purse.isOffline = false;
  // Readable again, the purse shows that the first try went through, so this counts as paid
  // without another 30.
  expect([await pay('good'), purse.left]).toEqual([true, 70]);
});
