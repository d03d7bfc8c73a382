import { expect, test } from 'vitest';
import {
  DoctorInfoBean,
  HomeBody,
  IllnessDocumentBodyModel,
  IllnessHistoryModel,
  MedicineSearchModelForGuide,
  PatientsBean,
  ProcessTypeModel,
  TaskMoneyTotalModel,
  VisitCreateModel,
  VisitDateBean,
} from '.';

const answer = (data?: unknown) => ({ code: 0, msg: '', data }) as never;

test('the menu tree reads to any depth and a bad node fails the home answer', () => {
  const home = (list: unknown) => ({
    doctorBasicInfoRes: {},
    myPatientInfo: { patientSum: 1, activeToday: 0, inquiryPatientSum: 0 },
    menus: [{ code: 'SY', list: [{ code: 'JGG', list }] }],
  });
  const body = HomeBody.fromJson(home([{ code: 'YYSQ' }]) as never);
  expect(body.menus?.[0]?.list?.[0]?.list?.[0]?.code).toBe('YYSQ');
  expect(() => HomeBody.fromJson(home([null]) as never)).toThrow('menus[0].list[0].list[0]');
});

test.each([
  [undefined, 0],
  [null, 0],
  [12.5, 12.5],
])('a total reward of %s is the number %s', (data, total) => {
  const record = TaskMoneyTotalModel.fromJson(answer(data));
  expect(record.data).toBe(total);
  expect(record.toJson().data).toBe(total);
});

test('a follow-up without a time of its own leaves out that key alone', () => {
  const request = new VisitCreateModel({
    planId: 7,
    name: '复诊',
    doctorInfo: new DoctorInfoBean({
      frequencyType: 'CUSTOMIZE',
      customize: [new VisitDateBean({ date: 2 }), new VisitDateBean({ date: 1 })],
      expectAccountId: 5,
      fixedInterval: [],
      formIds: [3],
    }),
    patients: [new PatientsBean({ patientAccountId: 0, patientAge: 0, patientId: 9, patientSex: 'FEMALE' })],
  });
  expect(JSON.stringify(request.toJson())).toBe(
    '{"planId":7,"name":"复诊","doctorInfo":{"frequencyType":"CUSTOMIZE","customize":[{"date":2},{"date":1}],' +
      '"expectAccountId":5,"fixedInterval":[],"formIds":[3]},' +
      '"patients":[{"patientAccountId":0,"patientAge":0,"patientId":9,"patientName":null,"patientSex":"FEMALE"}]}',
  );
});

test('guide entries keep the order of their headings and take texts only', () => {
  const guide = MedicineSearchModelForGuide.fromJson(answer({ data: [{ 通用名: '阿司匹林', 厂商: '甲' }] }));
  expect([...(guide.data?.data?.[0] ?? [])]).toEqual([
    ['通用名', '阿司匹林'],
    ['厂商', '甲'],
  ]);
  expect(() => MedicineSearchModelForGuide.fromJson(answer({ data: [{ 通用名: 1 }] }))).toThrow('通用名');
});

test('the third level of processing types passes through unchanged', () => {
  const data = [{ code: '1', desc: '制', children: [{ code: '1_2', desc: '炙', children: [null, 3, { a: [] }] }] }];
  expect(ProcessTypeModel.fromJson(answer(data)).toJson()).toEqual(answer(data));
});

test('loading a medical record again counts as a change, even when it reads the same', () => {
  const body = new IllnessDocumentBodyModel({ diagnose: '高血压' });
  const loaded = (data: IllnessDocumentBodyModel) => new IllnessHistoryModel({ code: 0, msg: '', data });
  expect(loaded(body).equals(loaded(body))).toBe(true);
  expect(loaded(body).equals(loaded(new IllnessDocumentBodyModel({ diagnose: '高血压' })))).toBe(false);
});
