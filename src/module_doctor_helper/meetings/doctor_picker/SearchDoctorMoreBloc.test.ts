/*
 * Runs `SearchDoctorMoreBloc` against a test hospital that is set up anew for each test and closed
 * after it. Answers are delayed or made to fail there, and the names in the two lists tell what
 * the bloc made of them.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { Hospital } from '../../../../hospital/Hospital';
import { hospitalOfDoctor } from '../../../../test/hospitalOfDoctor';
import { SearchDoctorMoreBloc } from './SearchDoctorMoreBloc';

let hospital: Hospital;
beforeEach(async () => void (hospital = await hospitalOfDoctor()));
afterEach(() => hospital.close());

const names = (doctors: SearchDoctorMoreBloc['dataList']) => doctors?.map(({ doctorName }) => doctorName);

test('a slow answer to an earlier text does not replace the newest one, a failure replaces nothing', async () => {
  const bloc = new SearchDoctorMoreBloc();
  hospital.api.answerNext('selected/list', { delayMs: 200 });
  const slow = bloc.search('');
  // The delay is for the call that arrives first.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await bloc.search('欧阳');
  // Once this has settled the late answer has come in as well, so the check shows that it was
  // dropped and not merely still under way.
  await slow;
  expect(names(bloc.dataList)).toEqual(['欧阳静姝']);
  hospital.api.answerNext('selected/list', { status: 500 });
  await bloc.search('方');
  expect(names(bloc.dataList)).toEqual(['欧阳静姝']);
});

test('ticks outlast searches, and a new tick goes to the end', async () => {
  const bloc = new SearchDoctorMoreBloc();
  for (const name of ['方怀瑾', '韩清漪', '杜衡之']) {
    await bloc.search(name);
    bloc.toggle(bloc.dataList![0]!);
  }
  await bloc.search('方怀瑾');
  // The first toggle takes the doctor out, the second appends him, which moves him from first
  // place to last.
  bloc.toggle(bloc.dataList![0]!);
  bloc.toggle(bloc.dataList![0]!);
  expect(names(bloc.selectedDataList)).toEqual(['韩清漪', '杜衡之', '方怀瑾']);
});
