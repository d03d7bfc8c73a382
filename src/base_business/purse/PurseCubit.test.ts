/*
 * Runs PurseCubit against a test hospital that both tests share, where answerNext alters a coming
 * answer of the named call. Failed loads must leave the income list and the balance as they were.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { overlay } from '@/core/overlay';
import type { Hospital } from '../../../hospital/Hospital';
import { hospitalOfDoctor } from '../../../test/hospitalOfDoctor';
import { PurseCubit } from './PurseCubit';

let hospital: Hospital;
beforeAll(async () => {
  hospital = await hospitalOfDoctor();
});
afterAll(() => hospital.close());

test('pages of income are added, page 0 starts anew, and a failed page can be asked for again', async () => {
  const purse = new PurseCubit();
  const load = async (page: number) => [await purse.queryDoctorServerPayList(page), purse.state.incomeList.length];
  expect(await load(0)).toEqual([true, 20]);
  // The failed page 1 adds nothing to the 20 records; asked for again it makes 40, and page 2
  // brings the last 3.
  hospital.api.answerNext('queryDoctorServerPayList', { status: 500 });
  expect(await load(1)).toEqual([false, 20]);
  expect(overlay.toast?.text).toBe('网络连接不可用，请稍后重试');
  expect(await load(1)).toEqual([true, 40]);
  expect(await load(2)).toEqual([true, 43]);
  expect(await load(0)).toEqual([true, 20]);

  // More of the old list must not land behind the refreshed one.
  hospital.api.answerNext('queryDoctorServerPayList', { delayMs: 100 });
  // Page 1 is asked for first but held back 100 ms, so page 0 overtakes it and the older load
  // resolves false.
  expect(await Promise.all([purse.queryDoctorServerPayList(1), purse.queryDoctorServerPayList(0)])).toEqual([false, true]);
  expect(purse.state.incomeList).toHaveLength(20);
});

test('a balance that could not be loaded anew stays', async () => {
  const purse = new PurseCubit();
  await purse.myAmountCheck();
  hospital.api.answerNext('myAmount', { code: 2010 });
  await purse.myAmountCheck();
  expect(purse.state.balance?.data).toBe(hospital.data.wallet.purse.balance);
  // The loading indicator has to go after a refused answer too.
  expect(overlay.loadings).toHaveLength(0);
});
