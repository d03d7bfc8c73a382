/*
 * Presents a doctor's issued prescriptions as drug orders, with no orders of their own being
 * stored. The list and the detail both start from purchasesOf, so a doctor sees just his own
 * issued ones, and both build on summary. The detail adds prices, delivery and a pharmacy, which
 * follow from the prescription's id and lines, so repeated requests agree with each other.
 */
import { Store } from 'lucide-static';
import { palette, tile } from '../../src/ui_kit/images/draw';
import { ageOf } from '../data/patients';
import { issued, type Line, type Prescription } from '../data/prescriptions';
import { cutPage, Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const hour = 60 * 60 * 1000;
const herbal = '002';
const patent = '004';
const delivered = 20;
const collected = 10;
const freeFrom = 100;
const deliveryFee = 8;

const pharmacies = [
  { pharmacyName: '仁和大药房（文三路店）', address: '杭州市西湖区文三路259号1层', tel: '0571-88001234', color: palette.green },
  { pharmacyName: '百草堂药店（江南大道店）', address: '杭州市滨江区江南大道1090号', tel: '0571-86605678', color: palette.orange },
];

/** In yuan; the catalogue counts in cents, and herbs by the kilogram. */
function priceOf({ categoryCode, price, drugAmount, perDosage }: Line): { price: number; total: number } {
  // A herb at 12000 costs 12000 / 100000 = 0.12 a gram; with a perDosage of 10 and a drugAmount of
  // 7 its total is 0.12 * 7 * 10 = 8.4. Other drugs ignore perDosage.
  const isHerbal = categoryCode === herbal;
  const single = price / (isHerbal ? 100_000 : 100);
  return { price: single, total: single * drugAmount * (isHerbal ? Number(perDosage) : 1) };
}

/**
 * toFixed gives a string, so it is turned back into a number for the sums that follow.
 */
const rounded = (amount: number) => Number(amount.toFixed(2));

/** Patients buy what they are prescribed: each issued prescription has become an order at a pharmacy. */
export function drugPurchases(hospital: Hospital): void {
  const { api, app, data } = hospital;
  // filter makes a new array, so sorting newest first leaves the stored prescriptions in their
  // order.
  const purchasesOf = ({ doctor }: Call) =>
    data.prescriptions.all
      .filter(({ doctorAccountId, status }) => doctorAccountId === doctor.id && status === issued)
      .sort((a, b) => b.createTime - a.createTime);

  app.get('/pharmacy-pictures/:index', ({ params }, response) => {
    response.type('svg').send(tile(Store, pharmacies[Number(params.index)]!.color)());
  });

  // The update time is 26 hours after creation, but capped at now so that a recent order shows
  // none in the future.
  const summary = ({ id, patientId, createTime, list }: Prescription) => {
    const patient = data.patients.find(patientId)!;
    return {
      id,
      createTime,
      updateTime: Math.min(createTime + 26 * hour, Date.now()),
      patientName: patient.patientName,
      patientSex: patient.sex,
      patientAge: ageOf(patient),
      drugs: list.map(({ drugName, specification, drugAmount }) => ({ drugName, specification, drugAmount })),
    };
  };

  api.post('drugOrder/list', { keys: ['pageNo', 'pageSize'] }, (call) => {
    const { patientId } = call.values;
    // patientId is optional; without it the orders of all the doctor's patients are listed.
    const page = cutPage(purchasesOf(call).filter((one) => patientId === undefined || one.patientId === patientId), call.values);
    return { total: page.total, data: page.data.map(summary) };
  });

  api.post('drugOrder/detail', { keys: ['id'] }, (call) => {
    // Searching the doctor's own orders refuses another doctor's id just like an unknown one.
    const prescription = purchasesOf(call).find(({ id }) => id === call.values.id);
    if (!prescription) throw new Refusal(1, '订单不存在');
    const { id, serviceOrderId, list } = prescription;
    const { createTime, ...rest } = summary(prescription);
    // The lines are summed unrounded and the sum is rounded once, so rounding errors don't add up.
    const realPrice = rounded(list.reduce((sum, line) => sum + priceOf(line).total, 0));
    const isDelivered = id % 2 === 1;
    // Odd ids are delivered. Order 7 worth 60 pays 8, 68 in total; at 100 or more, or when
    // collected, the fee is 0.
    const fee = isDelivered && realPrice < freeFrom ? deliveryFee : 0;
    // The remainder is a valid index for any whole id from 0 up: with two pharmacies, order 7 gets
    // index 1, the second. The picture's address uses the same index.
    const shop = id % pharmacies.length;
    const { color: _, ...pharmacy } = pharmacies[shop]!;
    return {
      ...rest,
      ...{ createTime, commitTime: createTime, orderNo: `GY${createTime}${id}`, serviceOrderId, prescriptionId: id },
      ...{ distributionType: isDelivered ? delivered : collected, distributionFee: fee, distributionFeeStr: fee ? `¥${fee.toFixed(1)}` : '包邮' },
      ...{ realPrice, totalPrice: rounded(realPrice + fee) },
      drugs: list.map((line) => ({ ...line, price: rounded(priceOf(line).price), isRx: line.categoryCode === patent ? 0 : 1 })),
      pharmacy: { ...pharmacy, pharmacyPic: `${hospital.url}/pharmacy-pictures/${shop}` },
    };
  });
}
