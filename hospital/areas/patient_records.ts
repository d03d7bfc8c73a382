/*
 * Shows a doctor what is known of one patient: archive, labels, past talks and questionnaires, and
 * lets him add labels or end the tie. Reading and labelling go through `findPatient`, which also
 * admits patients of colleagues, whereas unbinding looks only among the doctor's own.
 */
import { isTalk, type Order } from '../data/orders';
import { ageOf, type Patient } from '../data/patients';
import { healthArchiveOf } from '../data/healthArchives';
import { questionnairesOf } from '../data/questionnaires';
import { Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { findPatient } from './patients';

const finished = 4;

/** What a doctor finds when he opens a patient, and what he can do with him: label him, let him go. */
export function patientRecords(hospital: Hospital): void {
  const { api, data } = hospital;
  const asked = (call: Call, key: string): Patient => findPatient(hospital, call, call.values[key]);
  const whole = <T>(all: T[]) => ({ total: all.length, data: all });

  api.get('label', {}, () => data.patientLabels.all);

  api.post('patient/addLabel', { keys: ['labelIds', 'id'] }, (call) => {
    const patient = asked(call, 'id');
    const ids = call.values.labelIds as number[];
    // All ids are checked before the first label is given, so an unknown one leaves the patient
    // without half of the labels.
    if (!ids.every((id) => data.patientLabels.all.some((label) => label.id === id))) throw new Refusal(1, '标签不存在');
    for (const id of ids) data.patientLabels.give(patient, id);
  });

  api.get('patient/getPatientDocument', { keys: ['id'] }, (call) => {
    const patient = asked(call, 'id');
    const { patientId, patientName, sex, phone, address } = patient;
    // The archive is built from signed medical records only, and the diseases below are taken from
    // it.
    const healthDocObj = healthArchiveOf(patient, data.medicalRecords.signedOf(patientId));
    return {
      ...{ patientId, patientName, age: ageOf(patient), sex, phone, address, healthDocObj },
      diseases: healthDocObj.diagnoses.map(({ diagnose }) => ({ disease: diagnose })),
      labelList: data.patientLabels.namesOf(patient),
    };
  });

  api.post('unBindPatient', { keys: ['patientAccountId'] }, ({ doctor, values }) => {
    const patient = data.patients.of(doctor.id).find(({ patientAccountId }) => patientAccountId === values.patientAccountId);
    if (!patient) throw new Refusal(1, '该患者未与您关联');
    // Only the tie is cut; the patient and his orders stay. He drops out of the doctor's lists and
    // groups, but can still be found through an order he has with him.
    patient.doctorAccountId = null;
  });

  api.get('patient/getServerOrderList', { keys: ['patientId'] }, (call) => {
    const { patientId } = asked(call, 'patientId');
    const isPast = (order: Order) =>
      order.patientId === patientId && order.doctorAccountId === call.doctor.id && order.state === finished && isTalk(order);
    const past = data.orders.filter(isPast).sort((a, b) => b.createTime - a.createTime);
    return whole(past.map(({ id, orderType, createTime, diseaseDesc, doctorAccountId, roomId }) => ({ id, orderType, createTime, diseaseDesc, doctorId: doctorAccountId, roomId })));
  });

  api.get('patient/qaHistory', { keys: ['patientId'] }, (call) => whole(questionnairesOf(asked(call, 'patientId')).map(({ test }) => test)));

  api.get('patient/qaDetail', { keys: ['questionUserRefId'] }, (call) => {
    const id = Number(call.values.questionUserRefId);
    // The id carries the patient's in front of its last digit: 257 gives patient 25, whose
    // questionnaires are then searched for 257 itself. Going through `findPatient` also refuses
    // patients the doctor may not see.
    const filledIn = questionnairesOf(findPatient(hospital, call, Math.floor(id / 10))).find(({ test }) => test.id === id);
    if (!filledIn) throw new Refusal(1, '测评不存在');
    return whole(filledIn.answers);
  });
}
