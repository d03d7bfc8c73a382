/*
 * Checks HomePageBloc against a local Hospital server, with real requests and a stubbed
 * localStorage. The cases cover answers that arrive too late, the renewal of the stored doctor and
 * the all-or-nothing loading of the dialogs. Server, session and ConfigGlobal are shared by all
 * tests, so each one signs in first, and changes to the hospital's doctors stay for the tests that
 * follow.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { UserBaseModel } from '@/api_repository/models';
import { PageCommonStatus } from '@/base_business/enumerations';
import { ConfigGlobal, NvrSharePreference, session } from '@/core/config';
import { HeaderInterceptors } from '@/core/http/HeaderInterceptors';
import { HttpManagerClient } from '@/core/http/HttpManagerClient';
import { Hospital } from '../../../hospital/Hospital';
import { DialogEvent, HomeInitEvent, HomePageBloc } from './HomePageBloc';

let hospital: Hospital;

beforeAll(async () => {
  const store = new Map<string, string>();
  vi.stubGlobal('window', { localStorage: { getItem: (key: string) => store.get(key), setItem: (key: string, value: string) => store.set(key, value) } });
  hospital = await Hospital.start();
  // The server has to be running by now, because both base addresses are built from its url.
  const base = `${hospital.url}/doctor-api/`;
  HttpManagerClient.init(`${base}doctor/v1/`, [new HeaderInterceptors()], undefined, base);
  await NvrSharePreference.init();
});

afterAll(async () => {
  vi.unstubAllGlobals();
  await hospital.close();
});

function signIn(index: number): UserBaseModel {
  const doctor = hospital.data.doctors[index]!;
  // The server's record and the session get the same token. The avatar is set to a former value so
  // that a test can see it replaced.
  doctor.token = `token-${doctor.id}`;
  session.begin(new UserBaseModel({ id: doctor.id, token: doctor.token, avatar: 'former.jpg' }));
  return ConfigGlobal.currentUser!;
}

test("an answer for the doctor who has left isn't written into the record of the next one", async () => {
  signIn(0);
  const bloc = new HomePageBloc();
  // The delay of 200 ms keeps the answer away until doctor 3 has signed in. The tokens then
  // differ, and the bloc drops the answer without emitting, which leaves the status at initial.
  hospital.api.answerNext('getDoctorHomeInfo', { delayMs: 200 });
  const load = bloc.add(new HomeInitEvent());
  const next = signIn(3);
  await load;
  expect(next.doctorName).toBeUndefined();
  expect(ConfigGlobal.homeInfo).toBeUndefined();
  expect(bloc.state.status).toBe(PageCommonStatus.initial);
});

test("a slow answer doesn't take back what a newer one told", async () => {
  signIn(0);
  const bloc = new HomePageBloc();
  // The first request fails after 1000 ms; the second starts at about 300 ms and is answered
  // before that. Were the late failure let through, it would turn the completed state into an
  // error.
  hospital.api.answerNext('getDoctorHomeInfo', { delayMs: 1000, code: 500, msg: '系统繁忙' });
  const slow = bloc.add(new HomeInitEvent());
  await new Promise((resolve) => setTimeout(resolve, 300));
  await bloc.add(new HomeInitEvent());
  const { state } = bloc;
  expect(state.status).toBe(PageCommonStatus.completed);
  await slow;
  // toBe compares identity, so even an equal state emitted anew would fail here.
  expect(bloc.state).toBe(state);
});

test('the home data renews the stored doctor, also where a value is gone', async () => {
  const user = signIn(3);
  hospital.data.doctors[3]!.avatar = null as never;
  await new HomePageBloc().add(new HomeInitEvent());
  expect(user).toMatchObject({ doctorName: '沈嘉禾', approvalStatus: 1, avatar: undefined });
  const stored = JSON.parse(NvrSharePreference.getStringCache('user_info')!) as Record<string, unknown>;
  expect(stored).toMatchObject({ id: 1004, doctorName: '沈嘉禾', avatar: null });
  // Values that are gone stay in the stored record as null, as the avatar does, so the number of
  // keys doesn't shrink.
  expect(Object.keys(stored)).toHaveLength(30);
});

test('one failing answer silences all start-up dialogs, and a reload forgets what they told', async () => {
  signIn(0);
  const bloc = new HomePageBloc();
  // Only the next contract answer fails, though version and supplement succeed. The second
  // DialogEvent below therefore gets all three.
  hospital.api.answerNext('contract/400002', { code: 500, msg: '系统繁忙' });
  await bloc.add(new DialogEvent());
  expect(bloc.state).toMatchObject({ status: PageCommonStatus.error, message: '', contractModel: undefined });

  await bloc.add(new DialogEvent());
  expect(bloc.state.contractModel).toBe(hospital.data.contracts[400002]!.updateTime);
  await bloc.add(new HomeInitEvent());
  expect(bloc.state).toMatchObject({ status: PageCommonStatus.completed, contractModel: undefined, dialogThreePicsModel: undefined });
});
