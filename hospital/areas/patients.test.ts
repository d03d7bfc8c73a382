/*
 * Checks the patient routes through the app's own API, mostly against the hospital's data: the
 * sectioned list, the search, the count of new patients and who may see whom.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { patientApi } from '../../src/api_repository';
import { hospitalOfDoctor } from '../../test/hospitalOfDoctor';
import type { Hospital } from '../Hospital';

let hospital: Hospital;
// Each test gets its own hospital, because some of them change its data, such as `isNew` or a
// tenant.
beforeEach(async () => void (hospital = await hospitalOfDoctor()));
afterEach(() => hospital.close());

it('lists every patient once, by the sound of the name, with the open consultation', async () => {
  const { data } = await patientApi.getPatientList(1, 1000, 1);
  const letters = [...data!.keys()];
  // `toSorted` returns a copy; sorting `letters` in place would compare the array with itself and
  // pass in any order.
  expect(letters).toEqual(letters.toSorted());
  const all = [...data!.values()].flat();
  expect(all).toHaveLength(hospital.data.patients.of(1001).length);
  expect(new Set(all.map(({ idCardNum }) => idCardNum)).size).toBe(all.length);
  expect(data!.get('O')!.map(({ patientName }) => patientName)).toContain('欧阳婉清');
  expect(all.find(({ patientName }) => patientName === '王建国')).toMatchObject({ age: 58, serviceOrderId: 3001 });
  // Orders carry their own copy of name, age and account, which has to agree with the patient's
  // entry in the list.
  for (const order of hospital.data.orders) {
    const patient = all.find(({ patientId }) => patientId === order.patientId);
    expect(patient).toMatchObject({ patientName: order.patientName, age: order.patientAge, patientAccountId: order.patientAccountId });
  }
});

it('finds patients by name, illness and phone, and counts the new ones until they were seen', async () => {
  const { patientName, phone } = hospital.data.patients.of(1001)[30]!;
  // An array in `toMatchObject` must also agree in length, so each word may find this one patient
  // only.
  for (const word of [patientName, phone]) expect((await patientApi.queryPatientList(word, 1)).data!.data).toMatchObject([{ phone }]);
  expect((await patientApi.queryPatientList('糖尿病', 1)).data!.data).toHaveLength(20);

  const count = () => fetch(`${hospital.url}/doctor-api/patient/patientCount`, { headers: { token: 'a' } }).then((answer) => answer.json());
  expect(await count()).toMatchObject({ data: 3 });
  expect((await patientApi.queryPatientList(null, 2)).data!.total).toBe(3);
  // Flag 2 marks all the doctor's patients as seen, though the page holds just one. The search for
  // new ones still finds three afterwards, as it goes by arrival within the last seven days and
  // not by that mark.
  await patientApi.getPatientList(1, 1, 2);
  expect(await count()).toMatchObject({ data: 0 });
  expect((await patientApi.queryPatientList(null, 2)).data!.total).toBe(3);
});

it("tells of a colleague's patients, but nothing of another tenant's", async () => {
  const [other] = hospital.data.patients.of(1005);
  expect((await patientApi.getPatient(other!.patientId)).code).toBe(0);
  expect((await patientApi.getPatientListByDoctor(1005, 1, 1000)).data!.size).toBeGreaterThan(5);
  // Up to here the shared tenant opens 1005's patients to the doctor; moving 1005 to another
  // tenant turns the same request into a refusal.
  hospital.data.doctors.find(({ id }) => id === 1005)!.tenantId = 2;
  expect((await patientApi.getPatient(other!.patientId)).code).toBe(1);
  expect((await patientApi.getPatientListByDoctor(1006, 1, 1000)).code).toBe(1);
});
