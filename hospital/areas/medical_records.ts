/*
 * Takes an order's medical record from draft to signature. Creating and submitting both go through
 * write(), which makes its checks before the store changes; submitting first asks for
 * completeness, then signs at once or returns an address for signing. In the latter case the
 * onSigned handler set here signs the record later. Changes that the store reports are posted as
 * cards to the order's room.
 */
import { recordCard, saved, signed, toSign, type Contents, type MedicalRecord, type Template } from '../data/medicalRecords';
import { ageOf } from '../data/patients';
import { Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { findOrder } from './orders';
import { signingAddress } from './signing';

/**
 * Serves twice: as keys declared to the api and as the list of fields that write() copies.
 */
const texts = [
  ...['chiefComplained', 'presentHistory', 'ownIllHistory', 'allergyHistory', 'suggest', 'diagnose', 'other'],
  ...['diagnoseId', 'heartRate', 'systolicPressure', 'diastolicPressure'],
] as (keyof Omit<Contents, 'template'>)[];
const keys = ['serviceOrderId', 'patientAccountId', 'patientId', ...texts];

/** Medical records from the first words to the signature. */
export function medicalRecords(hospital: Hospital): void {
  const { api, data } = hospital;
  const store = data.medicalRecords;

  // Templates go by department name. A department without one gives undefined, which means a plain
  // text record.
  const templateFor = ({ doctor }: Call) => store.templates[doctor.deptName];

  const shown = (record: MedicalRecord) => {
    const patient = data.patients.find(record.patientId)!;
    const { patientName, sex: patientSex } = patient;
    // Patient data are joined in at reading, so the age is the present one.
    return { ...record, emrType: record.template ? 'CUSTOM' : 'TEXT', patientName, patientSex, patientAge: ageOf(patient) };
  };

  store.onChange((record) => {
    const order = data.orders.find(({ id }) => id === record.serviceOrderId)!;
    data.rooms.post(order.roomId, recordCard(record));
  });
  data.signing.onSigned.record = (id) => {
    const record = store.find(id);
    // A repeated notice or an unknown id does nothing, as only a record still waiting for its
    // signature is signed.
    if (record?.state === toSign) store.sign(record);
  };
  data.signing.rowsOf.record = (id) => {
    const record = store.find(id);
    if (!record) return [];
    const { patientName, diagnose, chiefComplained, suggest } = shown(record);
    return [['患者', patientName], ['临床诊断', diagnose], ['主诉', chiefComplained], ['医嘱', suggest]];
  };

  api.get('caseHistory/getCaseHistoryDetail', {}, (call) => {
    const { caseHistoryId } = call.values;
    // Without an id the app learns which kind of record to start.
    if (caseHistoryId === undefined) {
      const template = templateFor(call);
      return template ? { emrType: 'CUSTOM', template } : { emrType: 'TEXT' };
    }
    const record = store.find(caseHistoryId);
    // A missing record gives undefined, which differs from the doctor's id, so it is refused just
    // like a colleague's.
    if (record?.doctorAccountId !== call.doctor.id) throw new Refusal(1, '病历不存在');
    return shown(record);
  });

  /** Writes down what the app sent; the record's id must be the one that its order has. */
  const write = (call: Call, state = saved): MedicalRecord => {
    const { id = 0, serviceOrderId, patientId, patientAccountId, template } = call.values;
    const order = findOrder(hospital, serviceOrderId);
    const isOfPatient = order.patientId === patientId && order.patientAccountId === patientAccountId;
    if (order.doctorAccountId !== call.doctor.id || !isOfPatient) throw new Refusal(1, '患者与订单不符');
    const record = store.of(order.id);
    // An id of 0, or none, stands for a new record. If the order already has record 5, only id 5
    // goes on; if it has none, id 5 is refused.
    if (id !== (record?.id ?? 0)) throw new Refusal(1, record ? '该订单已有病历' : '病历不存在');
    // A signature is final, but a record that still waits for one can be rewritten.
    if (record?.state === signed) throw new Refusal(1, '病历已签名，无法修改');
    // Compares presence only: the department's template and the sent one must both be there or
    // both be missing.
    if (!!templateFor(call) !== !!template) throw new Refusal(1, '病历模板不符');
    // Copies just the listed fields, with an empty string for a missing one, so other keys of the
    // call don't get into the record.
    const written = Object.fromEntries(texts.map((key) => [key, call.values[key] ?? '']));
    return store.write(order, { ...written, template } as Contents, state);
  };

  api.post('caseHistory/create', { keys }, (call) => shown(write(call)));

  api.post('caseHistory/submitEmr', { keys: ['id', ...keys] }, (call) => {
    const { chiefComplained, ownIllHistory, diagnoseId, template } = call.values;
    if (!chiefComplained || !ownIllHistory) throw new Refusal(1, '病史不完整');
    if (!data.diagnoses.some(({ id }) => id === diagnoseId)) throw new Refusal(1, '请选择标准诊断');
    const isMissing = ({ require, value }: Template['templateFields'][number]) => require === 1 && !value;
    if ((template as Template | undefined)?.templateFields.some(isMissing)) throw new Refusal(1, '检查不完整');
    const record = write(call, toSign);
    // Without automatic signing the record stays in toSign until the onSigned handler is called.
    if (!data.signing.automatic.has(call.doctor.id)) return { shortUrl: signingAddress(hospital, 'record', record.id) };
    store.sign(record);
    return { shortUrl: 'AUTO_SIGN' };
  });
}
