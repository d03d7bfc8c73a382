/*
 * Creates four sample applications for account 1001, two still open, one completed and one
 * cancelled. Their drugs come either from a prescription already issued for a service order or
 * straight from the catalogue by name. Patients, drugs and prescriptions must therefore exist
 * before this runs.
 */
import type { Drug } from './drugs';
import type { Patients } from './patients';
import { issued, lineOf, type Line, type Prescription, type Prescriptions } from './prescriptions';

const hour = 60 * 60 * 1000;
const day = 24 * hour;

const pharmacies = [
  { pharmacyName: '仁和大药房（文三路店）', pharmacyAddress: '杭州市西湖区文三路 218 号', pharmacyPhone: '0571-88120218' },
  { pharmacyName: '同春堂连锁药店滨江区江南大道与西兴路交叉口旗舰店', pharmacyAddress: '杭州市滨江区江南大道 3688 号一层 102 室，地铁 C 出口左转五十米', pharmacyPhone: '0571-86691200' },
];

/** A patient's application to buy prescribed drugs at a pharmacy. */
export interface ApplyOrder {
  id: number;
  doctorAccountId: number;
  patientId: number;
  /** "COMMIT" submitted, "COMPLETED" bought, "CANCEL" given up. */
  status: string;
  statusInfo: string[];
  createdTime: number;
  finishTime?: number;
  pharmacy: (typeof pharmacies)[number];
  /** Absent where the drugs need none. */
  prescription?: Prescription;
  drugs: Line[];
}

export function createApplyOrders(patients: Patients, drugs: Drug[], prescriptions: Prescriptions): ApplyOrder[] {
  const prescribedIn = (serviceOrderId: number) => {
    // Orders 3203 and 3007 must have an issued prescription; without one the next line throws on
    // undefined.
    const prescription = prescriptions.of(serviceOrderId).find(({ status }) => status === issued)!;
    return { prescription, patientId: prescription.patientId, drugs: prescription.list };
  };
  // The amount grows with the place in the list: one pack of the first drug, two of the second.
  const chosenBy = (name: string, ...names: string[]) => ({
    patientId: patients.named(name).patientId,
    drugs: names.map((drugName, index) => lineOf(drugs, drugName, { drugAmount: index + 1 })),
  });
  const orders: Pick<ApplyOrder, 'patientId' | 'drugs' | 'prescription' | 'status' | 'statusInfo'>[] = [
    { ...prescribedIn(3203), status: 'COMMIT', statusInfo: ['药店已接单', '请患者三日内到店取药'] },
    { ...chosenBy('欧阳婉清', '板蓝根颗粒', '感冒清热颗粒'), status: 'COMMIT', statusInfo: ['等待药店接单'] },
    { ...prescribedIn(3007), status: 'COMPLETED', statusInfo: [] },
    { ...chosenBy('何俊杰', '感冒清热颗粒'), status: 'CANCEL', statusInfo: ['患者已取消申请'] },
  ];
  return orders.map((order, index) => {
    // The first was made two hours ago, and each further one 2.3 days earlier than the one before.
    const createdTime = Date.now() - index * 2.3 * day - 2 * hour;
    // Open orders have no finish time. A finished one in first place would end three hours in the
    // future, so an open one has to lead.
    const finishTime = order.status === 'COMMIT' ? undefined : createdTime + 5 * hour;
    return { id: 7001 + index, doctorAccountId: 1001, createdTime, finishTime, pharmacy: pharmacies[index % pharmacies.length]!, ...order };
  });
}
