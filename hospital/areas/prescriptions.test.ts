/*
 * Drives prescriptions through the app's API client and checks the answers and the cards in the
 * chat room of order 3001. Hospital and order are fetched anew before each test, because the tests
 * change doctor, order and store directly. The first test walks from draft through rejection to
 * issue, the second collects refusals, and the third starts from a template.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { apiClientPrescriptionManager as manager, prescriptionApi } from '../../src/api_repository';
import type { MedicineSearchItemModel } from '../../src/api_repository/models';
import { IllnessSearchItemModel } from '../../src/api_repository/models';
import { hospitalOfDoctor } from '../../test/hospitalOfDoctor';
import type { Order } from '../data/orders';
import type { Hospital } from '../Hospital';

let hospital: Hospital;
let order: Order;
beforeEach(async () => {
  hospital = await hospitalOfDoctor();
  order = hospital.data.orders.find(({ id }) => id === 3001)!;
});
afterEach(() => hospital.close());

const ids = () => ({ serviceOrderId: order.id, patientAccountId: order.patientAccountId, patientId: order.patientId });
/**
 * Types of the prescription cards in room order; messages without an rpId are left out.
 */
const cards = () => hospital.data.rooms.messagesOf(order.roomId).filter(({ rpId }) => rpId).map(({ messageType }) => messageType);
const diagnosisIcdList = [new IllnessSearchItemModel({ diseaseCode: 'I10.x00', diseaseDesc: '原发性高血压' })];

/**
 * Adds amount and usage to a drug found by search, since checkLines refuses a line without them.
 */
async function findLine(name: string, category: string): Promise<MedicineSearchItemModel> {
  const [drug] = (await prescriptionApi.searchDrugInfo(name, '1', category)).data!;
  return Object.assign(drug!, { drugAmount: 2, frequency: '每日两次', drugUsage: '饭后服药', perDosage: '1', medicationCycle: 7 });
}

it('takes a prescription from its draft to the pharmacist, and shows each step in the chat', async () => {
  const list = [await findLine('缬沙坦', '001')];
  const { id } = (await manager.createPrescriptionOrder({ ...ids(), list })).data!;
  expect((await manager.submitPrescriptionOrder({ ...ids(), id, status: 1, diagnosisIcdList: [], list })).msg).toBe('请选择诊断结果');
  await manager.submitPrescriptionOrder({ ...ids(), id, status: 0, diagnosisIcdList, list });
  const { shortUrl } = (await manager.submitPrescriptionOrder({ ...ids(), id, status: 1, diagnosisIcdList, list })).data!;

  const { prescriptions } = hospital.data;
  // Set before the signature below, because the test itself decides, through reject and issue.
  prescriptions.reviewAfterMs = Infinity;
  await fetch(shortUrl!, { method: 'POST' });
  // The prescription is signed by now, so even saving it with status 0 is refused.
  expect((await manager.submitPrescriptionOrder({ ...ids(), id, status: 0, diagnosisIcdList, list })).code).toBe(1);
  prescriptions.reject(prescriptions.find(id)!, '剂量有误');
  expect((await prescriptionApi.getList(1)).data!.data![0]).toMatchObject({ id, type: 1, refusedReason: '剂量有误', patientName: '王建国' });

  // A rejected prescription may be submitted again. With automatic signing the answer carries
  // AUTO_SIGN in place of an address.
  hospital.data.signing.automatic.add(1001);
  expect((await manager.submitPrescriptionOrder({ ...ids(), id, status: 1, diagnosisIcdList, list })).data!.shortUrl).toBe('AUTO_SIGN');
  prescriptions.issue(prescriptions.find(id)!);
  // Create and change post 230 each, the first signing 70 and 75, the rejection 80, the automatic
  // signing 70 and 75 again, and the issue 90. The two refused submissions leave no card.
  expect(cards()).toEqual([230, 230, 70, 75, 80, 70, 75, 90]);
  expect((await prescriptionApi.rpSignFlow(id)).data!.shortUrl).toBeUndefined();
  expect((await prescriptionApi.getPrescriptionOrder(id)).data).toMatchObject({ status: 5, pdf: order.prescriptionPdf });
});

it('refuses what no hospital would write down', async () => {
  const [tablets, herb] = [await findLine('缬沙坦', '001'), await findLine('丹参', '002')];
  // Each case starts from a request that would pass and changes one thing.
  const create = async (changes: object) => (await manager.createPrescriptionOrder({ ...ids(), list: [tablets], ...changes })).msg;
  expect(await create({ list: [] })).toBe('请添加药品');
  expect(await create({ list: [tablets, herb] })).toBe('不同类型的药品请分开开具');
  // The same drug six times still counts as six lines, one above the limit of five.
  expect(await create({ list: Array(6).fill(tablets) })).toBe('最多添加5个药品');
  expect(await create({ patientId: order.patientId + 1 })).toBe('患者与订单不符');
  // Permit 2 covers category 001 alone, so the herb is refused while tablets would still pass.
  hospital.data.doctors[0]!.occupationType = '2';
  expect(await create({ list: [herb] })).toBe('您没有该类药品的处方权限');
  order.state = 4;
  expect(await create({})).toBe('服务已结束，无法开具处方');
  // A refused request must not leave a draft card in the room.
  expect(cards()).toEqual([]);
});

it('writes from a template', async () => {
  const { data } = await manager.createTemplatePrescriptionOrder({ ...ids(), templateId: 604 });
  // The request names no drugs or diagnosis; both must come from template 604.
  expect(data).toMatchObject({ rpTypeCode: '002', patientName: '王建国', diagnosisIcdList: [{ diseaseDesc: '不寐病' }] });
  expect(data!.list![0]).toMatchObject({ drugName: '酸枣仁', drugAmount: 15, perDosage: '7' });
});
