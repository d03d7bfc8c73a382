/*
 * Keeps a doctor's patient groups and records the messages he sends to many patients. Every route
 * on an existing group goes through `findGroup`, which searches only his own. `newName` and
 * `patientsIn` check what comes in and throw before anything is stored, so a refused request
 * changes nothing.
 */
import { newId } from '../data/ids';
import type { PatientGroup } from '../data/patientGroups';
import { Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { inSections } from './patients';

/**
 * The refusal in `newName` names this limit in its text, so the two have to change together.
 */
const longestName = 15;

/** The doctor's groups of patients, and what he writes to many of them. */
export function patientGroups(hospital: Hospital): void {
  const { api, data } = hospital;
  const groupsOf = ({ doctor }: Call) => data.patientGroups.filter(({ doctorAccountId }) => doctorAccountId === doctor.id);
  const findGroup = (call: Call, id: unknown): PatientGroup => {
    const group = groupsOf(call).find((one) => one.id === Number(id));
    if (!group) throw new Refusal(1, '分组不存在');
    return group;
  };
  /** Whoever left the doctor has left his groups too. */
  const membersOf = ({ doctorAccountId, patientIds }: PatientGroup) =>
    data.patients.of(doctorAccountId).filter(({ patientId }) => patientIds.includes(patientId));
  const summaryOf = (group: PatientGroup) => {
    const { id, groupName, createTime } = group;
    return { id, groupName, count: membersOf(group).length, createTime };
  };
  const newName = (call: Call, id?: number): string => {
    const name = String(call.values.groupName);
    if (!name.trim() || name.length > longestName) throw new Refusal(1, '分组名称应为1-15个字');
    // When renaming, the group itself is passed over, so saving its present name again works. A
    // new group has no id yet and is compared with all of the doctor's groups.
    if (groupsOf(call).some((group) => group.groupName === name && group.id !== id)) throw new Refusal(1, '分组名称已存在');
    return name;
  };
  /** The ids as they came, all of them the doctor's patients. */
  const patientsIn = ({ doctor }: Call, ids: unknown[]): number[] => {
    const own = new Set(data.patients.of(doctor.id).map(({ patientId }) => patientId));
    const known = ids.map(Number);
    // One id that is not his own patient's refuses the whole list, and so does an empty list.
    if (known.length === 0 || !known.every((id) => own.has(id))) throw new Refusal(1, '患者不存在');
    return known;
  };

  api.get('patientGroups/list', {}, (call) => groupsOf(call).map(summaryOf));

  api.get('patientGroups/detail/*', {}, (call) => {
    const group = findGroup(call, call.rest);
    return { ...summaryOf(group), patientMaps: inSections(hospital, membersOf(group)) };
  });

  api.post('patientGroups/add', { keys: ['groupName'] }, (call) => {
    const groupName = newName(call);
    data.patientGroups.push({ id: newId(), doctorAccountId: call.doctor.id, groupName, patientIds: [], createTime: Date.now() });
  });

  api.post('patientGroups/update', { keys: ['id', 'groupName'] }, (call) => {
    const group = findGroup(call, call.values.id);
    group.groupName = newName(call, group.id);
  });

  api.post('patientGroups/delete', { keys: ['id'] }, (call) => {
    // `findGroup` returns the stored object itself and throws if there is none, so `indexOf`
    // cannot give -1, which would remove the last group.
    data.patientGroups.splice(data.patientGroups.indexOf(findGroup(call, call.values.id)), 1);
  });

  api.post('patientGroups/addPatients', { keys: ['groupId', 'patients'] }, (call) => {
    const patients = call.values.patients as { patientId: number }[];
    // The list replaces the members instead of adding to them: a group of 1 and 2 that is sent 3
    // holds only 3. Those who stay must be sent along.
    findGroup(call, call.values.groupId).patientIds = patientsIn(call, patients.map(({ patientId }) => patientId));
  });

  api.post('patient/sendMultiWxMsg', { keys: ['patientIds', 'msg'] }, (call) => {
    const patientIds = patientsIn(call, call.values.patientIds as string[]);
    data.groupMessages.push({ doctorAccountId: call.doctor.id, patientIds, html: String(call.values.msg), sentAt: Date.now() });
  });
}
