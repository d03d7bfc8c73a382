/*
 * Checks that the score ledger keeps records with equal fields apart, and that a record added
 * between two page loads ends up in the list once. The hospital opens before the test and closes
 * after it.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { Hospital } from '../../../../hospital/Hospital';
import { hospitalOfDoctor } from '../../../../test/hospitalOfDoctor';
import { TaskScoreDetailBloc } from './TaskScoreDetailBloc';

let hospital: Hospital;
beforeAll(async () => {
  hospital = await hospitalOfDoctor();
});
afterAll(() => hospital.close());

test('records that are alike all count, also when a new one comes in between', async () => {
  const { scores } = hospital.data.tasks.memberOf(1001);
  const reward = (remark: string) => ({ remark, createTime: 1_700_000_000_000, score: 5, scoretype: 1 });
  // Replaces the contents in place, so that the hospital goes on reading the same array. Indexes 0
  // to 21 give 22 equal records, 22 to 24 give three that differ.
  scores.splice(0, Infinity, ...Array.from({ length: 25 }, (_, index) => reward(index < 22 ? '患者好评' : `任务${index}`)));
  const ledger = new TaskScoreDetailBloc();
  await ledger.refresh();
  await ledger.loadMore();
  expect(ledger.items).toHaveLength(20);

  // Pushes the 25 older records one place down after 20 have been loaded.
  scores.unshift(reward('每日签到'));
  while (ledger.hasMore) await ledger.loadMore();
  expect(ledger.items.map(({ remark }) => remark)).toEqual(scores.map(({ remark }) => remark));
  // 26 records of 5 each make 130.
  expect(ledger.totalBodyModel?.score).toBe(130);
});
