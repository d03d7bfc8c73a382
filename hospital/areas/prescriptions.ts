/*
 * Takes prescriptions from creation to signature and keeps order and chat in step with them. The
 * handlers check caller, consultation and drug lines, then hand the change to the store, whose
 * listener updates the order and posts a card. startSigning submits a prescription and signs it at
 * once where that is automatic; otherwise onSigned.prescription finishes the step later. Answers
 * pass through prescriptionRecord, which adds patient details and addresses to the stored record.
 * Checks throw a Refusal before anything is written.
 */
import type { Doctor } from '../data';
import { withoutGuide } from '../data/drugs';
import { ageOf } from '../data/patients';
import { cardContent, drafted, inReview, issued, rejected, toSign, type Diagnosis, type Line, type Prescription } from '../data/prescriptions';
import { cutPage, Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { findOrder } from './orders';
import { findPatient } from './patients';
import { paperAddress } from './prescription_papers';
import { signingAddress } from './signing';

/** The message that tells a room of each state. */
const cards: Record<number, number> = { [drafted]: 230, [toSign]: 70, [inReview]: 75, [rejected]: 80, [issued]: 90 };
/** As `occupationType` names what a doctor may prescribe. */
const permits: Record<string, string> = { '001': '2', '002': '1', '003': '3', '004': '4' };
const herbal = '002';
const male = 1;
const inService = 3;

/** How much of a drug, and how it is taken. */
function amountOf({ categoryCode, drugAmount, packAgeUnit, useUnit, perDosage, drugUsage, frequency }: Line): string {
  // For herbs perDosage counts the packs of the mixture, not a single dose: amount 15, unit g and
  // perDosage 7 give 15g × 7副.
  if (categoryCode === herbal) return `${drugAmount}${useUnit} × ${perDosage}副`;
  return `${drugAmount}${packAgeUnit}，${drugUsage}，${frequency}，每次${perDosage}${useUnit}`;
}

/** A prescription as the doctor API tells of it. */
function prescriptionRecord(hospital: Hospital, prescription: Prescription) {
  const patient = hospital.data.patients.find(prescription.patientId)!;
  const { patientAccountId, patientName, sex: patientSex } = patient;
  // Relies on the numeric order of the states: a prescription has a paper address from inReview
  // upwards and none before.
  const pdf = prescription.status >= inReview ? paperAddress(hospital, prescription) : undefined;
  const shortUrl = prescription.status === toSign ? signingAddress(hospital, 'prescription', prescription.id) : undefined;
  // The computed fields follow the spread, so they win over stored fields of the same name.
  return { ...prescription, shortUrl, patientAccountId, patientName, patientSex, patientAge: ageOf(patient), pdf, prescriptionPdf: pdf };
}

/** Checks lines that an app sent, and completes them from the catalogue, which alone knows names and prices. */
export function checkLines({ data }: Hospital, { occupationType }: Doctor, sent: unknown): Line[] {
  // Anything but an array counts as an empty list and gets the same refusal.
  const lines = (Array.isArray(sent) ? sent : []) as Line[];
  if (lines.length === 0) throw new Refusal(1, '请添加药品');
  const checked = lines.map((line) => {
    const drug = data.drugs.find(({ drugId }) => drugId === line.drugId);
    if (!drug) throw new Refusal(1, `药品不存在：${line.drugName}`);
    // The negated comparison also catches a missing or non-numeric amount, as undefined >= 1 is
    // false.
    if (!(line.drugAmount >= 1)) throw new Refusal(1, `请填写${drug.drugName}的数量`);
    if (!line.frequency || !line.drugUsage || !line.perDosage) throw new Refusal(1, `请填写${drug.drugName}的用法用量`);
    // The order of the spreads matters: catalogue fields overwrite what the app sent, then the
    // three usage fields are put back from the line, in case the catalogue entry has its own.
    return { ...line, ...withoutGuide(drug), frequency: line.frequency, drugUsage: line.drugUsage, perDosage: line.perDosage };
  });
  const categories = new Set(checked.map(({ categoryCode }) => categoryCode));
  const [category] = categories;
  if (categories.size > 1) throw new Refusal(1, '不同类型的药品请分开开具');
  // occupationType is a comma-separated list: 1,3 permits categories 002 and 003. A category
  // without a permit gives undefined, which matches no entry, so it is refused as well.
  if (!occupationType.split(',').includes(permits[category!]!)) throw new Refusal(1, '您没有该类药品的处方权限');
  // The limit counts lines, not different drugs, so a drug sent twice counts twice.
  const most = category === herbal ? 30 : 5;
  if (lines.length > most) throw new Refusal(1, `最多添加${most}个药品`);
  return checked;
}

export function checkDiagnoses(sent: unknown): Diagnosis[] {
  // Keeps only code and text of each diagnosis and drops other fields the app sent. One entry
  // without text refuses the whole list.
  const diagnoses = (sent as Diagnosis[]).map(({ diseaseCode, diseaseDesc }) => ({ diseaseCode, diseaseDesc }));
  if (diagnoses.length === 0 || diagnoses.some(({ diseaseDesc }) => !diseaseDesc)) throw new Refusal(1, '请选择诊断结果');
  return diagnoses;
}

/** Hands a prescription to the doctor's signature, unless the hospital signs for him, and tells the app how to go on. */
export function startSigning(hospital: Hospital, prescription: Prescription) {
  const { prescriptions: store, signing } = hospital.data;
  // Submitting comes first even when signing is automatic, so the room gets card 70 before card
  // 75. The record is built after both steps and shows the state reached.
  store.submit(prescription);
  const isSigned = signing.automatic.has(prescription.doctorAccountId);
  if (isSigned) store.sign(prescription);
  const record = prescriptionRecord(hospital, prescription);
  // A signed record has no signing address, so the app gets this word in its place.
  return isSigned ? { ...record, shortUrl: 'AUTO_SIGN' } : record;
}

/** Prescriptions from their draft to the pharmacist's decision. */
export function prescriptions(hospital: Hospital): void {
  const { api, data } = hospital;
  const store = data.prescriptions;
  const shown = (prescription: Prescription) => prescriptionRecord(hospital, prescription);

  const prescriptionOf = ({ doctor }: Call, id: unknown): Prescription => {
    const prescription = store.find(id);
    // An unknown id gives undefined, which differs from the doctor's id, so it is refused with the
    // same words as another doctor's prescription.
    if (prescription?.doctorAccountId !== doctor.id) throw new Refusal(1, '处方不存在');
    return prescription;
  };

  // Hears of changes from the store, so a doctor's call, a signature and the pharmacist's decision
  // all reach the order and the room by this one path.
  store.onChange((prescription) => {
    const order = data.orders.find(({ id }) => id === prescription.serviceOrderId);
    if (!order) return;
    const { id: prescriptionOrderId, status: prescriptionStatus, pharmacistName } = prescription;
    // An undefined pdf is copied too: when a rejected prescription is submitted again, the order
    // loses its paper address until the new signature.
    Object.assign(order, { prescriptionOrderId, prescriptionStatus, pharmacistName, prescriptionPdf: shown(prescription).pdf });
    data.rooms.post(order.roomId, { messageType: cards[prescriptionStatus]!, ...cardContent(prescription) });
  });
  data.signing.onSigned.prescription = (id) => {
    const prescription = store.find(id);
    // Only a prescription still waiting is signed, so a repeated signature changes nothing and
    // posts no second card.
    if (prescription?.status === toSign) store.sign(prescription);
  };
  data.signing.rowsOf.prescription = (id) => {
    const prescription = store.find(id);
    if (!prescription) return [];
    const { patientName, patientSex, patientAge, diagnosisIcdList, list } = shown(prescription);
    return [
      ['患者', `${patientName}  ${patientSex === male ? '男' : '女'}  ${patientAge}岁`],
      ['临床诊断', diagnosisIcdList.map(({ diseaseDesc }) => diseaseDesc).join('、')],
      ...list.map((line): [string, string] => [line.drugName, amountOf(line)]),
    ];
  };

  /** The doctor's running consultation with that patient. */
  const consultationOf = (call: Call) => {
    // The app sends order, patient and account separately, so they are held against each other:
    // the patient must be the order's, the account the patient's and the doctor the order's. Only
    // then does the state of the service count.
    const { serviceOrderId, patientId } = call.values;
    const order = findOrder(hospital, serviceOrderId);
    const patient = findPatient(hospital, call, patientId);
    const isHis = order.patientId === patient.patientId && call.values.patientAccountId === patient.patientAccountId;
    if (order.doctorAccountId !== call.doctor.id || !isHis) throw new Refusal(1, '患者与订单不符');
    if (order.state !== inService) throw new Refusal(1, '服务已结束，无法开具处方');
    return { doctorAccountId: call.doctor.id, serviceOrderId: order.id, patientId: patient.patientId };
  };

  const ids = ['serviceOrderId', 'patientAccountId', 'patientId'];
  api.get('prescriptionOrder/getPrescriptionOrder', { keys: ['orderId'] }, (call) => shown(prescriptionOf(call, call.values.orderId)));

  // The spread is evaluated before checkLines, so an ended service is reported ahead of a faulty
  // drug.
  api.post('prescriptionOrder/createPrescriptionOrder', { keys: [...ids, 'list'] }, (call) =>
    shown(store.create({ ...consultationOf(call), list: checkLines(hospital, call.doctor, call.values.list) })),
  );

  api.post('prescriptionOrder/createTemplatePrescriptionOrder', { keys: [...ids, 'templateId'] }, (call) => {
    const template = data.prescriptionTemplates.find(({ id }) => id === call.values.templateId);
    if (template?.doctorAccountId !== call.doctor.id) throw new Refusal(1, '模板不存在');
    // The copy keeps the new prescription from sharing diagnoses with the template, where a change
    // to one would show in the other.
    const { diseaseRespList, drugTemplateRespList } = structuredClone(template);
    // Checked again, since the catalogue or the doctor's permits may differ from when the template
    // was kept.
    const list = checkLines(hospital, call.doctor, drugTemplateRespList);
    return shown(store.create({ ...consultationOf(call), diagnosisIcdList: diseaseRespList, list }));
  });

  api.post('prescriptionOrder/submitPrescriptionOrder', { keys: [...ids, 'id', 'status', 'diagnosisIcdList', 'list'] }, (call) => {
    const { id, status, diagnosisIcdList } = call.values;
    const prescription = prescriptionOf(call, id);
    // A rejected prescription is open to changes again; one in review or issued is not.
    if (![drafted, toSign, rejected].includes(prescription.status)) throw new Refusal(1, '处方已签名，无法修改');
    if (prescription.patientId !== call.values.patientId) throw new Refusal(1, '患者与处方不符');
    // Both checks finish before anything is assigned, so a refusal leaves the prescription as it
    // was.
    const changes = { diagnosisIcdList: checkDiagnoses(diagnosisIcdList), list: checkLines(hospital, call.doctor, call.values.list) };
    // The comparison is strict: the number 1 starts signing, and another value, even the text 1,
    // only saves the changes.
    if (status !== 1) return shown(store.change(prescription, changes));
    return startSigning(hospital, Object.assign(prescription, changes));
  });

  api.post('rp/signFlow', { keys: ['id'] }, (call) => {
    const prescription = prescriptionOf(call, call.values.id);
    // Moves a draft on to signing with its content unchanged. A rejected prescription is merely
    // shown, as submitPrescriptionOrder is the call that takes it up again.
    return [drafted, toSign].includes(prescription.status) ? startSigning(hospital, prescription) : shown(prescription);
  });

  api.get('prescriptionOrder/getPageList', { keys: ['pageNo', 'pageSize', 'status'] }, ({ doctor, values }) => {
    // A missing status becomes NaN, which equals no state, so the page comes back empty.
    const isAskedFor = (one: Prescription) => one.doctorAccountId === doctor.id && one.status === Number(values.status);
    const page = cutPage(store.all.filter(isAskedFor).reverse(), values);
    // type is the category code as a number, so 002 becomes 2; drugList repeats the lines under a
    // second name.
    return {
      total: page.total,
      data: page.data.map((one) => ({ ...shown(one), type: Number(one.rpTypeCode), drugList: one.list })),
    };
  });
}
