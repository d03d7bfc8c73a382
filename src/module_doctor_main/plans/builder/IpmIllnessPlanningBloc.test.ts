/*
 * Checks when a plan loses its template, which diagnoses go along with it, and that a draft
 * restores a plan. Each test starts with an empty plan, and the `beforeEach` of a group then
 * applies a template of one kind. The removals go through the keys that the plan's lists hand out,
 * just as the page does it.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import {
  CommonRpBodyItemModel,
  CommonSystemRpBodyItemModel,
  IllnessSearchItemModel,
  MedicineSearchItemModel,
  PatientEntity,
} from '@/api_repository/models';
import { Draft } from '@/base_business/forms/drafts/Draft';
import { parseJson } from '@/core/records';
import { emptyPhone } from '../../../../test/phoneStore';
import { IpmIllnessPlanningBloc } from './IpmIllnessPlanningBloc';

const illness = (code: string) => new IllnessSearchItemModel({ diseaseCode: code, diseaseDesc: code });
/**
 * Shared by all tests, so a plan must not change these arrays: one test checks that both drugs are
 * still here after their lines have been removed.
 */
const content = {
  diseaseRespList: [illness('I10'), illness('E11')],
  drugTemplateRespList: [1, 2].map((drugId) => MedicineSearchItemModel.fromJson({ drugId })),
};

let plan: IpmIllnessPlanningBloc;
beforeEach(() => void (plan = new IpmIllnessPlanningBloc()));

const diagnoses = () => plan.diagnoses.values.map(({ diseaseCode }) => diseaseCode);
const undiagnose = (code: string) => plan.removeDiagnosis(plan.diagnoses.entries.find(({ value }) => value.diseaseCode === code)!.key);
const removeFirstDrug = () => plan.removeLine(plan.lines.entries[0]!.key);
const dropped = { hasTemplate: false, lines: { length: 0 } };

describe('a template of the platform', () => {
  beforeEach(() => plan.applySystemTemplate(new CommonSystemRpBodyItemModel({ diseaseCode: 'I10', ...content })));

  it('stays with its illness', () => {
    undiagnose('E11');
    expect(plan.lines.length).toBe(2);
    // The system template carries the code I10 itself, so removing E11 leaves both lines and
    // removing I10 drops them.
    undiagnose('I10');
    expect(plan).toMatchObject(dropped);
  });

  it('goes with its last drug, and takes its illness along', () => {
    removeFirstDrug();
    expect(diagnoses()).toEqual(['I10', 'E11']);
    removeFirstDrug();
    expect(plan).toMatchObject(dropped);
    // I10 goes because it is the first illness in the template's list; E11 has no tie to the
    // template and stays.
    expect(diagnoses()).toEqual(['E11']);
    expect(content.drugTemplateRespList).toHaveLength(2);
  });
});

it('comes back from its draft as it was, also with a drug whose id no double can hold', async () => {
  await emptyPhone();
  const open = () => new Draft('plan', () => new IpmIllnessPlanningBloc());
  const draft = open();
  // Following has to start before the changes below, as the second draft can only read what the
  // first has stored.
  draft.follow();
  draft.form.set({ patient: new PatientEntity({ patientId: 5, patientName: '陈思远', idCardNum: '110101199001011234' }) });
  draft.form.applySystemTemplate(new CommonSystemRpBodyItemModel({ id: 8, ...content }));
  // This id is 2^53 + 1, which a plain number would round to 9007199254740992.
  draft.form.drugs.add(MedicineSearchItemModel.fromJson(parseJson('{"drugId":9007199254740993}')));
  const { form } = open();
  expect(form.content).toEqual(draft.form.content);
  // The card number comes back empty because the form's `content` passes the patient through
  // `withoutPapers`.
  expect(form).toMatchObject({ patient: { patientId: 5, idCardNum: '' }, isManaged: true });
});

describe("a template of the doctor's own", () => {
  beforeEach(() => plan.applyOwnTemplate(new CommonRpBodyItemModel(content)));

  it('stays until its illness is removed as the last', () => {
    undiagnose('E11');
    expect(plan.lines.length).toBe(2);
    undiagnose('I10');
    expect(plan).toMatchObject(dropped);
  });

  it('goes with its last drug, and takes all diagnoses along', () => {
    removeFirstDrug();
    removeFirstDrug();
    expect(plan).toMatchObject(dropped);
    expect(diagnoses()).toEqual([]);
  });
});
