/*
 * Answers a doctor's requests for the list and the details of apply orders. Both start from the
 * orders that carry the doctor's account id and give them the same response shape, which joins the
 * stored order with its patient, pharmacy and drugs.
 */
import { ageOf } from '../data/patients';
import type { ApplyOrder } from '../data/applyOrders';
import { Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { drugPicture } from './drugs';
import { paperAddress } from './prescription_papers';

const male = 1;

/** What patients apply for at pharmacies, which their doctors may follow. */
export function applyOrders(hospital: Hospital): void {
  const { api, data } = hospital;

  // The order's patientId must belong to a stored patient, since the lookup result is used
  // unchecked. The order number joins the creation time and the id: 1700000000000 and 12 give
  // SQ170000000000012. Whether there is a prescription is a matter of the whole order, so its
  // drugs all get the same isRp.
  const shown = (order: ApplyOrder) => {
    const { id, createdTime, finishTime, status, statusInfo, pharmacy, prescription, drugs } = order;
    const patient = data.patients.find(order.patientId)!;
    return {
      ...{ id, createdTime, finishTime, status, statusInfo, ...pharmacy, orderNo: `SQ${createdTime}${id}` },
      ...{ patientName: patient.patientName, patientAge: ageOf(patient), patientSex: patient.sex === male ? 'MALE' : 'FEMALE' },
      pharmacyImg: drugPicture(hospital, { categoryCode: '001' }),
      rpUrl: prescription && paperAddress(hospital, prescription),
      orderInfoRespList: drugs.map(({ drugId, drugName, genericName, drugAmount, specification }, index) => ({
        ...{ drugId, drugName, drugAmount, spec: specification, commonName: genericName, tradeName: drugName },
        isRp: prescription ? 1 : 0,
        activity: index === 1 ? '第二件半价' : undefined,
      })),
    };
  };

  const ofDoctor = (doctorId: number) => data.applyOrders.filter(({ doctorAccountId }) => doctorAccountId === doctorId);

  api.post('applyOrder/list', {}, ({ doctor }) => {
    const orders = ofDoctor(doctor.id).map(shown);
    return { total: orders.length, data: orders };
  });

  api.post('applyOrder/detail', { keys: ['id'] }, ({ doctor, values }) => {
    // The comparison is strict, so the id must arrive in the type in which it is stored.
    const order = ofDoctor(doctor.id).find(({ id }) => id === values.id);
    if (!order) throw new Refusal(1, '订单不存在');
    return shown(order);
  });
}
