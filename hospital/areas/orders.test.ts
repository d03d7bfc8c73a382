/*
 * Closes two orders through the app's own API and checks the doctor's wallet.
 */
import { expect, it } from 'vitest';
import { orderApi } from '../../src/api_repository';
import { hospitalOfDoctor } from '../../test/hospitalOfDoctor';

it('pays the doctor for a service that he ends, unless he gives the money back', async () => {
  const hospital = await hospitalOfDoctor();
  const { incomes, purse } = hospital.data.wallet.of(1001);
  // The balance is copied first, because `purse` and `incomes` are read again after closing and
  // must show the change.
  const [count, { balance }] = [incomes.length, { ...purse }];
  await orderApi.closeOrder('', 8, 0, 3001);
  await orderApi.closeOrder('', 9, 1, 3002);
  expect(incomes).toHaveLength(count + 1);
  expect(incomes[0]).toMatchObject({ payAccountName: '王建国', title: '在线问诊', totalAmount: 50 });
  expect(purse.balance).toBeCloseTo(balance + 50);
  await hospital.close();
});
