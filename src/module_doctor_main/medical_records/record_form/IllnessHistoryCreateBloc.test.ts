/*
 * Runs the bloc against a simulated hospital. The first tests cover what keeps a record from being
 * signed, for the fixed fields and for a department's template. The others let the submission go
 * wrong and check when a record found signed may count as the one sent. The hospital is shared by
 * the tests, so their changes to its data remain, while the phone's store is emptied before each.
 */
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { IllnessHistoryRepository } from '@/api_repository';
import { IllnessDocumentBodyModel, OrderItemEntity } from '@/api_repository/models';
import { Draft } from '@/base_business/forms/drafts/Draft';
import type { Hospital } from '../../../../hospital/Hospital';
import { hospitalOfDoctor } from '../../../../test/hospitalOfDoctor';
import { emptyPhone } from '../../../../test/phoneStore';
import { IllnessHistoryCreateBloc } from './IllnessHistoryCreateBloc';

let hospital: Hospital;
let order: OrderItemEntity;

beforeAll(async () => {
  hospital = await hospitalOfDoctor();
  order = new OrderItemEntity(hospital.data.orders[0] as never);
});
beforeEach(emptyPhone);
afterAll(() => hospital.close());

/**
 * Can be signed as it stands; the cases below spoil it in one or two places.
 */
const complete = {
  ...{ chiefComplained: '头晕', ownIllHistory: '无', diagnose: '原发性高血压', diagnoseId: 'I10.x00' },
  ...{ heartRate: '78', systolicPressure: '150', diastolicPressure: '95', suggest: '按时服药' },
};

// Where two things are wrong, the row shows which is named first: with no diagnosis id and no
// heart rate, the id is. The lengths sit at the limits: 400 characters of complaint pass and 401
// do not.
test.each([
  [{}, ''],
  [{ chiefComplained: '', ownIllHistory: '' }, '请输入主诉'],
  [{ chiefComplained: '晕'.repeat(401) }, '主诉最多400个字符'],
  [{ chiefComplained: '晕'.repeat(400), ownIllHistory: '' }, '请输入既往病史'],
  [{ ownIllHistory: '病'.repeat(51), diagnose: '' }, '既往病史最多50个字符'],
  [{ diagnose: '', diagnoseId: '' }, '请输入诊断'],
  [{ diagnoseId: '', heartRate: '' }, '请输入诊断id'],
  [{ heartRate: '', suggest: '' }, '请输入心率'],
  [{ systolicPressure: '1'.repeat(21) }, '收缩压最多20个字符'],
  [{ diastolicPressure: '' }, '请输入舒张压'],
  [{ suggest: '药'.repeat(101) }, '医嘱最多100个字符'],
])('with %j the doctor hears "%s"', (changes, complaint) => {
  const bloc = new IllnessHistoryCreateBloc(new IllnessDocumentBodyModel({ ...complete, ...changes }));
  expect(bloc.complaint).toBe(complaint);
});

test("a department's own template is filled in, kept for later and sent whole", async () => {
  hospital.data.doctors[0]!.deptName = '内分泌科';
  const { data: blank } = await new IllnessHistoryRepository().getCaseHistoryDetailEmpty();
  // The heart rate is empty on purpose: with a template the fixed examinations are not asked for.
  const record = new IllnessDocumentBodyModel({ ...blank, ...complete, heartRate: '', allergyHistory: '青霉素过敏' });
  // Both calls use the same draft name, so the second form starts from what the first one left.
  const open = () => new Draft('record', () => new IllnessHistoryCreateBloc(record, order));
  const first = open();
  first.follow();
  // Of several empty required fields the last is named: first the advice at position 3, later the
  // foot examination at position 2.
  expect(first.form.complaint).toBe('请输入医嘱');
  first.form.templateFields[0]!.value.setText('6.1');

  const { form: bloc } = open();
  bloc.templateFields[3]!.value.setText('少吃甜食');
  expect(bloc.complaint).toBe('请输入足部检查');
  bloc.templateFields[2]!.value.setText('正常');
  expect(bloc.complaint).toBe('');
  await bloc.submit();
  const stored = hospital.data.medicalRecords.of(order.id!)!;
  // '6.1' was typed into the first form and came back through the draft. The second field is
  // optional and is sent empty rather than left out.
  expect(stored.template?.templateFields.map(({ value }) => value)).toEqual(['6.1', '', '正常', '少吃甜食']);
  // The form has no field for allergies; the value has to pass through from the loaded record.
  expect(stored.allergyHistory).toBe('青霉素过敏');
});

test('a record that the server has signed without the doctor hearing of it is taken as signed', async () => {
  hospital.data.doctors[0]!.deptName = '心血管内科';
  hospital.data.signing.automatic.add(1001);
  const other = new OrderItemEntity(hospital.data.orders.find(({ id }) => id === 3007) as never);
  const bloc = new IllnessHistoryCreateBloc(new IllnessDocumentBodyModel(complete), other);
  // The hospital handles the request, but its answer gets lost, so submit has to find the signed
  // record by itself.
  hospital.api.answerNext('caseHistory/submitEmr', { isAnswerLost: true });
  expect(await bloc.submit()).toEqual({ shortUrl: 'AUTO_SIGN' });
});

test('a record that was signed elsewhere with other words is not taken for this one', async () => {
  const { orders, medicalRecords } = hospital.data;
  const seen = orders.find(({ id }) => id === 3002)!;
  const bloc = new IllnessHistoryCreateBloc(new IllnessDocumentBodyModel(complete), new OrderItemEntity(seen));
  hospital.api.answerNext('caseHistory/submitEmr', { status: 500 });
  // The request failed and no signed record is found, so there is nothing to report as submitted.
  expect(await bloc.submit()).toBeUndefined();
  const other = new IllnessHistoryCreateBloc(new IllnessDocumentBodyModel({ ...complete, suggest: '停药' }), new OrderItemEntity(seen));
  await other.save();
  // The order now has a signed record whose advice is '停药', while this bloc sent '按时服药'; the
  // difference must keep it from passing for its own.
  medicalRecords.sign(medicalRecords.of(seen.id)!);
  expect(await bloc.submit()).toBeUndefined();
});
