/*
 * Checks that when two loads of the counts overlap, a late answer to the earlier one is dropped.
 */
import { expect, test } from 'vitest';
import { CountsBloc } from './CountsBloc';

test("a slow answer doesn't bring old counts back", async () => {
  const answers: ((newServerCount: number) => void)[] = [];
  class Counts extends CountsBloc {
    constructor() {
      super(() => new Promise((resolve) => answers.push((newServerCount) => resolve({ code: 0, msg: '', data: { newServerCount } }))));
    }
  }
  const counts = new Counts();
  const reload = counts.refresh();
  // Index 0 is the load that the constructor starts, index 1 the refresh above.
  answers[1]!(1);
  await reload;
  answers[0]!(2);
  // A timer fires after the pending promise callbacks, so the late answer has had its chance to
  // change the state.
  await new Promise((settled) => setTimeout(settled));
  expect(counts.state.counts).toEqual({ newServerCount: 1 });
});
