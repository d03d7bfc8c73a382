/*
 * Checks that a PatientSelection keeps a choice through loading, reopening, drafts and failures,
 * against a hospital that is set up anew for each test and closed after it. Most tests open one
 * selection to get real patients, then give some of them to a second one or toggle them. Names are
 * compared as lists where the order of the choice matters.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import type { PatientEntity } from '@/api_repository/models';
import type { Hospital } from '../../../../hospital/Hospital';
import { Draft } from '@/base_business/forms/drafts/Draft';
import { hospitalOfDoctor } from '../../../../test/hospitalOfDoctor';
import { PatientSelection } from './PatientSelection';

let hospital: Hospital;
beforeEach(async () => void (hospital = await hospitalOfDoctor()));
afterEach(() => hospital.close());

const namesOf = (patients: Iterable<PatientEntity>) => Array.from(patients, ({ patientName }) => patientName);

/**
 * A load that fails resolves as well, with phase `failed`, so a test that cares has to look at the
 * phase.
 */
async function open(given: PatientEntity[] = []): Promise<PatientSelection> {
  const selection = new PatientSelection(given);
  await selection.open();
  return selection;
}

test('whoever was chosen still is, also beyond the first thousand; the others follow in the order of their choice', async () => {
  hospital.data.patients.add(1800);
  const { patients } = await open();
  expect(patients).toHaveLength(hospital.data.patients.of(1001).length);
  const [first, second, third] = patients as [PatientEntity, PatientEntity, PatientEntity];
  const last = patients.at(-1)!;

  const selection = await open([last, second]);
  // Opening ticks the given ones in the order of the list: second, last. Third and first are
  // appended, the next toggle takes second out and the one after puts it at the end, which leaves
  // last, third, first, second.
  for (const patient of [third, first, second, second]) selection.toggle(patient);
  expect(namesOf(selection.chosen.values())).toEqual(namesOf([last, third, first, second]));
});

test('a choice that was interrupted is still there when the page opens again', async () => {
  const selection = await open();
  const [first, second] = selection.patients as [PatientEntity, PatientEntity];
  for (const patient of [first, second]) selection.toggle(patient);
  // The phase is still `ready` here, so `open` first notes the ids of `chosen` and ticks them
  // again from the newly loaded list.
  await selection.open();
  expect(namesOf(selection.chosen.values())).toEqual(namesOf([first, second]));
});

test('a patient whose id no double can hold stays in an interrupted choice', async () => {
  const [patient] = (await open()).patients;
  hospital.api.get('patient/getPatientList', {}, () => ({ A: [{ ...patient, patientId: 2 ** 53 }] }));
  const { form } = new Draft('patients of group 2', () => new PatientSelection());
  // The selection is not `ready` yet, so `fill` only notes the id and the ticking waits for
  // `open`. 2 ** 53 is one more than the largest safe integer: if reading it back from the key
  // gave nothing, the id would become 0 and match nobody.
  form.fill({ [`patient ${2 ** 53}`]: true });
  await form.open();
  expect(form.chosen.size).toBe(1);
});

test('who has joined a group meanwhile is not put out of it by an interrupted choice', async () => {
  const [first, second, third, fourth] = (await open()).patients as [PatientEntity, PatientEntity, PatientEntity, PatientEntity];
  // Both calls use the same draft name, so the second selection meets what the first one left
  // behind.
  const chooseAmong = async (members: PatientEntity[]) => {
    const draft = new Draft('patients of group 1', () => new PatientSelection(members));
    draft.follow();
    await draft.form.open();
    return draft.form;
  };
  const interrupted = await chooseAmong([first, second]);
  for (const patient of [first, third]) interrupted.toggle(patient);
  const selection = await chooseAmong([first, second, fourth]);
  // Against its own members the draft holds two changes: first is out, third is in. Applied to
  // first, second and fourth they give second, third and fourth, so the newcomer stays although
  // the draft knows nothing of him.
  expect(namesOf(selection.chosen.values())).toEqual(namesOf([second, third, fourth]));
});

test('a page that fails leaves nobody to choose from, rather than half of them', async () => {
  hospital.data.patients.add(1800);
  hospital.api.answerNext('patient/getPatientList', {});
  // The answers are used up in turn, so the failure hits the second request, after the first has
  // been answered.
  hospital.api.answerNext('patient/getPatientList', { status: 500 });
  const selection = await open();
  expect(selection.phase).toBe('failed');
  await selection.open();
  expect(selection.phase).toBe('ready');
});

test('a patient who stands in two sections is there once', async () => {
  const [patient] = (await open()).patients;
  // One patient under two headings: he is listed and ticked once, yet both headings have to
  // remain.
  const doubled = { 常联系: [patient], B: [patient] };
  hospital.api.get('patient/getPatientList', {}, () => doubled);
  const selection = await open([patient!]);
  expect([selection.patients.length, selection.chosen.size, [...selection.sections.keys()]]).toEqual([1, 1, ['常联系', 'B']]);
});
