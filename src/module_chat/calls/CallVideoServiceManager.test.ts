/*
 * Drives the call line against a simulated hospital over real sockets. The line is one shared
 * instance, while each test gets a fresh hospital and a signed-in doctor. Tests look at both ends:
 * `phones()` shows what the service has heard and who is online, `heardCalls` collects what the
 * caller is told. Only `setInterval` is faked as a rule, so pings come when a test moves the
 * clock, and everything else is awaited with `vi.waitFor`.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { Hospital } from '../../../hospital/Hospital';
import { UserBaseModel } from '@/api_repository/models';
import { networkText } from '@/core/ask';
import { ConfigGlobal, NvrSharePreference, session } from '@/core/config';
import { settings } from '@/core/settings';
import { CallVideoServiceManager } from './CallVideoServiceManager';
import { newRequestId, requestText, type CallVideoRequestModel } from './requests';

let hospital: Hospital;
/**
 * Shared by all tests, so what one leaves behind has to be cleared before the next.
 */
const line = CallVideoServiceManager._getInstance();
const heardCalls: [number, string][] = [];
/**
 * A function, because `hospital` is replaced before each test.
 */
const phones = () => hospital.data.calls;
const status = () => CallVideoServiceManager.videoCallingStatus;

const doctor = (id: number) => UserBaseModel.fromJson({ id, token: `token-${id}`, doctorName: '林若溪' });
/**
 * `line.getUid` is read when the request is made, so the doctor must be signed in by then.
 */
const call = (toName = '王建国'): CallVideoRequestModel => ({
  method: 'call',
  id: newRequestId(),
  conferenceNo: '859407001',
  fromUid: line.getUid,
  fromName: '林若溪',
  toUid: 'nvr-5001',
  toName,
  message: 2,
  // Code and text are kept as a pair, in the order in which the line reports them.
  callback: (code, message) => heardCalls.push([code, message]),
});
/** The service speaks for the first time in answer to a ping. */
const hearPong = async () => {
  // Coming back after a break can take longer than the one second that `waitFor` allows by
  // default.
  await vi.waitFor(() => expect(phones().online).toHaveLength(1), 5000);
  // Emptied so that a pong from an earlier connection can't satisfy the check below.
  line.logLines.length = 0;
  await vi.waitFor(() => {
    // Each try moves the faked interval on by 5 seconds, until a ping has gone out and its answer
    // is logged.
    vi.advanceTimersByTime(5000);
    expect(line.logLines.join()).toContain('pong');
  });
};
const connected = async () => {
  line.connect();
  await hearPong();
};

beforeAll(async () => {
  vi.stubGlobal('window', { localStorage: { setItem: () => undefined } });
  // The line opens its sockets through the global name, which now leads to the `ws` client.
  vi.stubGlobal('WebSocket', WebSocket);
  await NvrSharePreference.init();
});
afterAll(() => vi.unstubAllGlobals());

beforeEach(async () => {
  // `setTimeout` stays real, since the simulated service and the sockets need time to pass.
  vi.useFakeTimers({ toFake: ['setInterval'] });
  hospital = await Hospital.start();
  Object.assign(phones(), { setUpMs: 0, reactAfterMs: 50 });
  // `fill` changes the existing array, so the settings object itself stays the same and all its
  // call hosts lead to this hospital.
  settings.callHosts.fill(new URL(hospital.url).host);
  ConfigGlobal.onlineType = 3;
  ConfigGlobal.connectivityResult = 'wifi';
  ConfigGlobal.currentUser = doctor(1001);
  line.logLines.length = 0;
  heardCalls.length = 0;
});
afterEach(async () => {
  // Signing out comes before closing the hospital: a line that is merely lost would try to come
  // back and disturb the next test.
  session.end();
  await hospital.close();
  vi.useRealTimers();
});

// The texts are compared character by character, including the space after a colon and none after
// a comma. The hang-up takes its session from the second argument and writes its numeric reason as
// a string.
test.each<[string, CallVideoRequestModel, string]>([
  ['register', { method: 'register', id: 7, uid: 'nvr-1' }, '{"request": true,"id": 7,"method": "register","data": {"uid": "nvr-1"}}'],
  [
    'call',
    { method: 'call', id: 7, conferenceNo: '85', fromUid: 'nvr-1', fromName: '林', toUid: 'nvr-2', toName: '小"明', message: 2 },
    '{"request": true,"id": 7,"method": "call","data": {"conferenceNo": "85","fromUid": "nvr-1","fromName": "林","toUid": "nvr-2","toName": "小\\"明","metaData": {"message": 2}}}',
  ],
  ['hangUp', { method: 'hangUp', id: 7, reason: 10001 }, '{"request": true,"id": 7,"method": "hangUp","data": {"sessionId": "s-1","reason": "10001"}}'],
])('writes a %s the way the service reads it', (_name, request, text) => {
  expect(requestText(request, 's-1')).toBe(text);
});

test('before the service has spoken, a call waits and a second connect opens nothing', async () => {
  line.connect();
  line.connect(true);
  await vi.waitFor(() => expect(phones().online).toEqual(['nvr-1001']));
  // This call is still waiting when `hangUp` cancels it, so the service must not hear of it later.
  line.sendMessage(call('张三'));
  line.hangUp();
  line.sendMessage(call('李四'));
  expect(phones().heard).toEqual([]);
  await connected();
  expect(phones().online).toEqual(['nvr-1001']);
  await vi.waitFor(() => expect(heardCalls).toEqual([[1, '呼叫成功']]));
  // Exactly one message arrived: the second call, sent once the service had spoken.
  expect(phones().heard).toEqual([expect.stringContaining('李四')]);
});

test('a call that can’t be placed, and one whose line breaks while it rings, end with a word', async () => {
  // Here `setTimeout` is faked too, so that 30 seconds without a line pass at once.
  vi.useFakeTimers({ toFake: ['setInterval', 'setTimeout'] });
  line.sendMessage(call());
  vi.advanceTimersByTime(30_000);
  expect(heardCalls).toEqual([[4, networkText]]);
  // Real timeouts again, as the rest of the test talks to the service.
  vi.useFakeTimers({ toFake: ['setInterval'] });

  phones().patient = 'letsItRing';
  await connected();
  line.sendMessage(call());
  // The service has to know the call before the line breaks, or this would test a call that was
  // never placed.
  await vi.waitFor(() => expect(phones().ongoing.size).toBe(1));
  hospital.setUnreachable(true);
  await vi.waitFor(() => expect(heardCalls).toHaveLength(2));
  expect(heardCalls[1]).toEqual([4, networkText]);
  expect(status()).toBe('init');
});

test('a patient answers, hangs up, refuses, lets it ring, and isn’t known', async () => {
  await connected();
  // Changes to `phones()` add up from one step to the next; only `heardCalls` is emptied.
  const next = async (change: Partial<ReturnType<typeof phones>>, expected: [number, string]) => {
    Object.assign(phones(), change);
    heardCalls.length = 0;
    line.sendMessage(call());
    // The status changes within `sendMessage`, before any answer can arrive.
    expect(status()).toBe('calling');
    await vi.waitFor(() => expect(heardCalls).toEqual([expected]));
  };

  await next({}, [1, '呼叫成功']);
  expect(status()).toBe('videoing');
  // Ends the call from the patient's side; the callback that reported 1 is used again to report 3.
  phones().ongoing.get(CallVideoServiceManager.sessionId)!.hangUp();
  await vi.waitFor(() => expect(heardCalls.at(-1)).toEqual([3, '挂断']));
  expect(status()).toBe('hungUp');

  await next({ patient: 'refuses' }, [2, '对方已拒绝']);
  // A refusal leaves `hungUp`, while an unanswered or failed call below goes back to `init`.
  expect(status()).toBe('hungUp');
  await next({ patient: 'letsItRing', longestRingMs: 20 }, [0, '未接通']);
  expect(status()).toBe('init');
  await next({ errorReason: '对方不在线' }, [4, '对方不在线']);
  expect(status()).toBe('init');
});

test('a call that is cancelled before it has a session ends the new session, not the former one', async () => {
  await connected();
  line.sendMessage(call());
  await vi.waitFor(() => expect(heardCalls).toHaveLength(1));
  const former = CallVideoServiceManager.sessionId;
  line.hangUp();
  await vi.waitFor(() => expect(phones().ongoing.size).toBe(0));

  // The session now comes 100 ms late, so the hang-up below is asked for before there is an id to
  // send.
  phones().setUpMs = 100;
  line.sendMessage(call());
  line.hangUp();
  // Two calls and two hang-ups make four messages; the last one is the delayed hang-up.
  await vi.waitFor(() => expect(phones().heard).toHaveLength(4));
  await vi.waitFor(() => expect(phones().ongoing.size).toBe(0));
  expect(phones().heard[3]).toContain('"reason": "10001"}}');
  expect(phones().heard[3]).not.toContain(former);
  // The single entry is the first call's success: neither hang-up by the doctor is reported back.
  expect(heardCalls).toHaveLength(1);
  expect(status()).toBe('hungUp');
});

test('a lost line comes back by itself and registers; a signed-out doctor’s line doesn’t', async () => {
  await connected();
  hospital.setUnreachable(true);
  await vi.waitFor(() => expect(phones().online).toEqual([]));
  hospital.setUnreachable(false);
  // No `connect` is called here, so a pong proves that the line came back by itself.
  await hearPong();
  await vi.waitFor(() => expect(phones().heard.at(-1)).toContain('"method": "register"'));

  session.end();
  await vi.waitFor(() => expect(phones().online).toEqual([]));
  ConfigGlobal.currentUser = doctor(1003);
  line.connect();
  // The whole list is compared, so the line of doctor 1001 must not have returned beside the new
  // one.
  await vi.waitFor(() => expect(phones().online).toEqual(['nvr-1003']));
}, 10_000);

test('an environment without a call service, and nobody signed in, open no line', async () => {
  ConfigGlobal.onlineType = 4;
  line.connect();
  // Back to the type the other tests connect with, so that the missing user is the only obstacle
  // left.
  ConfigGlobal.onlineType = 3;
  ConfigGlobal.currentUser = undefined;
  line.connect();
  // `waitFor` would succeed at once on an empty list; a fixed wait gives a wrongly opened line
  // time to show up.
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(phones().online).toEqual([]);
});
