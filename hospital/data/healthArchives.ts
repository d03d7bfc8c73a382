/*
 * Derives what a doctor sees about a patient's health from the free text of his disease history.
 * createPatientLabels() keeps label sets per patient in a closure and starts each from that text
 * when first asked. healthArchiveOf() stores nothing: it builds an archive anew from the history,
 * drawn habits and the medical records passed in.
 */
import dayjs from 'dayjs';
import { createChance } from './chance';
import type { MedicalRecord } from './medicalRecords';
import type { Patient } from './patients';

const labelNames = ['重点关注', '高血压', '糖尿病', '冠心病', '术后随访', '长期用药', '依从性好', '需家属陪同', '外地患者', '过敏体质'];

/** The labels that doctors give to their patients, in the order in which they were given. */
export function createPatientLabels() {
  const all = labelNames.map((labelName, index) => ({ id: 501 + index, labelName }));
  const given = new Map<number, Set<number>>();
  /** Some come with the patient's history. */
  const idsOf = ({ patientId, diseaseHistory }: Patient) => {
    // A history with "高血压、糖尿病" starts with labels 502 and 503. The set is stored on first use, so
    // later changes to the history no longer count.
    const ids = given.get(patientId) ?? new Set(all.filter(({ labelName }) => diseaseHistory.includes(labelName)).map(({ id }) => id));
    given.set(patientId, ids);
    return ids;
  };
  return {
    all,
    // A Set keeps the order of insertion, and giving a label twice changes nothing. An id that is
    // not in the list would make this throw.
    namesOf: (patient: Patient) => [...idsOf(patient)].map((id) => all.find((label) => label.id === id)!.labelName),
    give: (patient: Patient, labelId: number) => void idsOf(patient).add(labelId),
  };
}

/** What a patient has told of his health, which fits his history, and what doctors have found since and signed. */
export function healthArchiveOf({ patientId, diseaseHistory }: Patient, records: MedicalRecord[]) {
  const { between, pick } = createChance(patientId * 5);
  // The history is read either as an allergy or as illnesses: "青霉素过敏史" gives the allergy "青霉素" and
  // no illnesses.
  const allergy = diseaseHistory.includes('过敏') ? diseaseHistory.replace('过敏史', '') : '';
  const illnesses = allergy ? [] : diseaseHistory.split(/[、，]/).filter(Boolean);
  const family = pick(['', '', '父亲高血压', '母亲2型糖尿病', '祖父脑卒中']);
  const liver = pick(['', '', '', '', '脂肪肝（轻度）']);
  // Turns one text into a flag and the text: an empty one gives 0, as kidneyFunction shows.
  const described = <K extends string>(name: K, text: string) => ({ [name]: text ? 1 : 0, [`${name}Text`]: text });
  return {
    exerciseWay: pick(['快走', '慢跑', '太极拳', '游泳', '广场舞']),
    exerciseStrength: pick(['低强度', '中等强度']),
    exerciseFrequency: pick(['每周1-2次', '每周3-4次', '每天']),
    exerciseTime: pick(['30分钟以内', '30-60分钟']),
    sleepTime: `${between(5, 8)}小时`,
    sleepState: pick(['良好', '入睡困难', '易醒', '一般']),
    dietHabit: pick(['清淡', '偏咸', '偏油腻', '荤素均衡']),
    diagnoses: [
      ...records.map(({ diagnose, signTime }) => ({ diagnose, diagnoseDate: dayjs(signTime).format('YYYY-MM-DD') })),
      ...illnesses.map((diagnose, index) => ({
        diagnose,
        diagnoseDate: dayjs().subtract(between(1, 9), 'year').subtract(index, 'month').format('YYYY-MM-DD'),
      })),
    ],
    disease: {
      ...described('ownIllHistory', illnesses.join('、')),
      ...described('allergyHistory', allergy),
      ...described('familyHistory', family),
      ...described('liverFunction', liver),
      ...described('kidneyFunction', ''),
    },
  };
}
