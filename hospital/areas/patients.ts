import { pinyin } from 'pinyin-pro';
import type { Doctor, HospitalData } from '../data';
import { isTalk } from '../data/orders';
import { ageOf, patientPortraits, type Patient } from '../data/patients';
import { patientPortrait } from '../data/portraits/patientPortrait';
import { cutPage, Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const inService = 3;
const newOnes = 2;

const spelled = new Map<string, string>();
/** How a name is said, surnames with their own sound. */
function soundOf(name: string): string {
  const sound = spelled.get(name) ?? pinyin(name, { toneType: 'none', surname: 'head' });
  spelled.set(name, sound);
  return sound;
}

const inOrder = (patients: Patient[]) =>
  patients
    .map((patient) => ({ patient, sound: soundOf(patient.patientName) }))
    .sort((a, b) => (a.sound < b.sound ? -1 : 1))
    .map(({ patient }) => patient);
const sectionOf = ({ patientName }: Patient) => /^[a-z]/i.exec(soundOf(patientName))?.[0].toUpperCase() ?? '#';

/** A patient as the doctor API tells of him. */
export function patientRecord({ data }: Hospital, patient: Patient) {
  const { patientId, patientAccountId, patientName, sex, idCardNum, phone, address, diseaseHistory } = patient;
  const order = data.orders.find((one) => one.patientId === patientId && one.state === inService && isTalk(one));
  return {
    ...{ patientAccountId, patientId, patientName, idCardType: 1, idCardNum, sex, phone, age: ageOf(patient) },
    ...{ serviceOrderId: order?.id ?? 0, diseaseHistory: diseaseHistory || null, roomId: order?.roomId ?? 0, address },
  };
}

/** Patients under the first letters of their names, as the app's patient lists show them. */
export function inSections(hospital: Hospital, patients: Patient[]): Record<string, ReturnType<typeof patientRecord>[]> {
  const sections: ReturnType<typeof inSections> = {};
  for (const patient of inOrder(patients)) (sections[sectionOf(patient)] ??= []).push(patientRecord(hospital, patient));
  return sections;
}

/** Whether the doctor may see that account's patients: his own, those of his tenant and of his team. */
const worksWith = ({ doctors, teams }: HospitalData, { id, tenantId }: Doctor, accountId: number | null): boolean =>
  doctors.some((one) => one.id === accountId && one.tenantId === tenantId) || teams.membersOf(id).some(({ memberId }) => memberId === accountId);

/** The patient with that id, if the doctor or a colleague treats him, or the doctor is asked about him. */
export function findPatient({ data }: Hospital, { doctor }: Call, patientId: unknown): Patient {
  const patient = data.patients.find(patientId);
  const hasAsked = () => data.orders.some((order) => order.doctorAccountId === doctor.id && order.patientId === patient?.patientId);
  const isConsulted = () => data.meetings.of(doctor.id).some((meeting) => meeting.patientId === patient?.patientId);
  if (!patient || (!worksWith(data, doctor, patient.doctorAccountId) && !hasAsked() && !isConsulted())) throw new Refusal(1, '患者不存在');
  return patient;
}

/** The doctor's patients: the whole list, the search and the newly come. */
export function patients(hospital: Hospital): void {
  const { api, app, data } = hospital;

  /** The doctor's own patients, or those of a colleague. */
  const askedFor = ({ doctor, values }: Call): Patient[] => {
    const id = Number(values.doctorAccountId ?? doctor.id);
    if (!worksWith(data, doctor, id)) throw new Refusal(1, '医生不存在');
    return data.patients.of(id);
  };

  api.get('patient/patientCount', {}, ({ doctor }) => data.patients.of(doctor.id).filter(({ isNew }) => isNew).length);

  api.get('patient/getPatientList', { keys: ['pageNo', 'pageSize', 'flag'] }, (call) => {
    const all = askedFor(call);
    const { data: asked } = cutPage(inOrder(all), call.values);
    if (Number(call.values.flag) === newOnes) for (const patient of all) patient.isNew = false;
    return inSections(hospital, asked);
  });

  api.get('patient/queryPatientList', { keys: ['pageNo', 'pageSize', 'queryType'] }, (call) => {
    const keyWord = String((call.values.keyWord as string | undefined) ?? '').trim();
    const weekAgo = Date.now() - 7 * 24 * 60 * 60 * 1000;
    const isAskedFor = ({ patientName, phone, diseaseHistory, cameAt }: Patient) =>
      Number(call.values.queryType) === newOnes
        ? cameAt > weekAgo
        : [patientName, phone, diseaseHistory].some((text) => text.includes(keyWord));
    const found = askedFor(call).filter(isAskedFor).sort((a, b) => b.cameAt - a.cameAt);
    const page = cutPage(found, call.values);
    return { total: page.total, data: page.data.map((patient) => patientRecord(hospital, patient)) };
  });

  api.get('patient/getPatient', { keys: ['patientId'] }, (call) => patientRecord(hospital, findPatient(hospital, call, call.values.patientId)));

  app.get(`${patientPortraits}:id.svg`, ({ params }, response) => {
    const patient = data.patients.find(params.id);
    if (!patient) return void response.sendStatus(404);
    response.type('svg').send(patientPortrait(patient));
  });
}
