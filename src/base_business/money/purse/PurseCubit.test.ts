/*
 * Checks, against a simulated hospital server, that a failed reload leaves the last good balance
 * in the state.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { overlay } from '@/core/overlay';
import type { Hospital } from '../../../../hospital/Hospital';
import { hospitalOfDoctor } from '../../../../test/hospitalOfDoctor';
import { PurseCubit } from './PurseCubit';

let hospital: Hospital;
beforeAll(async () => {
  hospital = await hospitalOfDoctor();
});
afterAll(() => hospital.close());

test('a balance that could not be loaded anew stays', async () => {
  const purse = new PurseCubit();
  await purse.myAmountCheck();
  // Replaces only the next answer, so the first load above succeeds and the second fails.
  hospital.api.answerNext('myAmount', { code: 2010 });
  await purse.myAmountCheck();
  expect(purse.state.balance?.data).toBe(hospital.data.wallet.of(1001).purse.balance);
  // The load asks for a loading overlay by default; it has to be gone after a failure too.
  expect(overlay.loadings).toHaveLength(0);
});
