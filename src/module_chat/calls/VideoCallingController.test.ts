/*
 * Runs the calling controller against a hospital server started for the tests, and plays the
 * phone's part by feeding `receiveCall` with what the video layer would report. `startCall` places
 * a call; the tests then send notices and read back which chat cards reached the server, as pairs
 * of type and seconds. The call line and `ConfigGlobal` outlive a single test, so the recorded
 * requests and the duration are reset before each one.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { Hospital } from '../../../hospital/Hospital';
import { OrderItemEntity } from '@/api_repository/models';
import { ConfigGlobal, NvrSharePreference, session } from '@/core/config';
import { HttpManagerClient } from '@/core/http/HttpManagerClient';
import { AppNavigator } from '@/core/navigation';
import { androidBridge, receiveCall } from '@/platform/MethodChannel';
import { CallVideoServiceManager } from './CallVideoServiceManager';
import { VideoCallingController } from './VideoCallingController';

let hospital: Hospital;
/**
 * The argument goes as JSON text because the controller parses it; the `meeting` channel below
 * passes a plain object instead.
 */
const notify = (state: number, seconds = 0) =>
  receiveCall({ channel: 'bridge', method: 'videoCallNotify', argument: JSON.stringify({ state, call_time: seconds }) });
const reports = () => hospital.api.callsOf('meeting/sendImMes').map(({ type, durationSeconds }) => [type, durationSeconds]);

beforeAll(async () => {
  vi.stubGlobal('window', { localStorage: { setItem: () => undefined } });
  await NvrSharePreference.init();
  hospital = await Hospital.start();
  hospital.data.doctors[0]!.token = 'a';
  const asDoctor = { onRequest: (request: { headers: Record<string, string> }) => void (request.headers.token = 'a') };
  HttpManagerClient.init(`${hospital.url}/doctor-api/doctor/v1/`, [asDoctor], null, `${hospital.url}/doctor-api/`);
});
afterAll(async () => {
  vi.unstubAllGlobals();
  await hospital.close();
});
// The 99 acts as a leftover from an earlier call: the first test expects 0 right after
// `startCall`, so `start` has to clear it.
beforeEach(() => {
  hospital.api.calls.length = 0;
  ConfigGlobal.callDurationSeconds = 99;
});

function startCall() {
  const page = new AppNavigator().openPage(() => null);
  const order = new OrderItemEntity({ id: 3003, patientId: 1, patientName: '陈思远', state: 3, createTime: 1 });
  const controller = new VideoCallingController({ orderItemEntity: order, meetingNo: '85', meetingId: 7, callType: 2 }, page);
  controller.start();
  return { controller, page };
}

// The first time, 65, is stored, and the first end notice reports it as [4, 65]. The second end
// notice stops at `#hasReportedEnd`. The time of 70 stops at `#hasEnded`; otherwise it would turn
// the status from `hungUp` back to `calling`.
test('the end of a call is heard beside a signature, told once, and not undone by a late time', async () => {
  startCall();
  const signed: unknown[] = [];
  const stop = androidBridge.listen('*', (address) => signed.push(address));
  expect(ConfigGlobal.callDurationSeconds).toBe(0);
  notify(4, 65);
  expect(CallVideoServiceManager.videoCallingStatus).toBe('calling');
  notify(1);
  notify(1);
  notify(4, 70);
  stop();
  expect(CallVideoServiceManager.videoCallingStatus).toBe('hungUp');
  await vi.waitFor(() => expect(reports()).toEqual([[4, 65]]));
  expect(signed).toEqual([]);
});

// The length is handed straight to the report, so 30 reaches the server although the stored
// duration stays 0. With state 2, the 40 is both stored and reported.
test('on iOS a call tells its length as it ends; only state 2 makes it the last known one', async () => {
  startCall();
  const hangUp = (argument: object) => receiveCall({ channel: 'meeting', method: 'hangUp', argument });
  expect(hangUp({ state: 1, call_time: 30 })).toEqual({});
  expect(ConfigGlobal.callDurationSeconds).toBe(0);
  await vi.waitFor(() => expect(reports()).toEqual([[4, 30]]));
  startCall();
  hangUp({ state: 2, call_time: 40 });
  expect(ConfigGlobal.callDurationSeconds).toBe(40);
  await vi.waitFor(() => expect(reports()).toEqual([[4, 30], [4, 40]]));
});

// Closing the controller before an answer reports [1, 0] and stops its listeners, so the later end
// notice finds none. Ending the session stops them too, but without a report. Both starts send a
// text message, hence two of those beside a single card.
test('a call that loses its page is given up; that one, and a call whose doctor has left, hear nothing more', async () => {
  const { controller, page } = startCall();
  page.close();
  controller.close();
  notify(1);
  await vi.waitFor(() => expect(reports()).toEqual([[1, 0]]));
  startCall();
  session.end();
  notify(1);
  await vi.waitFor(() => expect(hospital.api.callsOf('meeting/sendSms')).toHaveLength(2));
  expect(reports()).toHaveLength(1);
});
