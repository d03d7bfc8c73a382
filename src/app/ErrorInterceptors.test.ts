import { beforeAll, expect, test, vi } from 'vitest';
import { UserBaseModel } from '@/api_repository/models';
import { ConfigGlobal, NvrSharePreference, session } from '@/core/config';
import { Taken, type HttpResponse } from '@/core/http/HttpClient';
import { ErrorInterceptors } from './ErrorInterceptors';

const newInterceptor = () =>
  new ErrorInterceptors(
    () => undefined,
    () => undefined,
  );
const interceptor = newInterceptor();

const answer = (code: number, token: string, url = 'http://localhost/a'): HttpResponse => ({
  request: { method: 'GET', url, query: {}, headers: { token }, connectTimeoutMs: 0, receiveTimeoutMs: 0 },
  url,
  status: 200,
  data: { code, msg: '' },
});

beforeAll(async () => {
  vi.stubGlobal('window', { localStorage: { setItem: () => undefined } });
  await NvrSharePreference.init();
});

test.each([
  ['an answer to the present doctor', 0, 'now', 'now', 'handed on', 'now'],
  ['his expired sign-in', 1009, 'now', 'now', 'taken', undefined],
  ['an expiry of a former sign-in', 2010, 'before', 'now', 'taken', 'now'],
  ['good news for a former doctor', 0, 'before', 'now', 'taken', 'now'],
  ['good news for a doctor who has left', 0, 'before', undefined, 'taken', undefined],
  ['a closed account, told before the sign-in', 1009, '', undefined, 'handed on', undefined],
  ['a sign-in that ended while another began', 1009, '', 'now', 'handed on', 'now'],
])('%s', (_, code, askedAs, present, end, stays) => {
  session.end();
  if (present) session.begin(new UserBaseModel({ token: present }));
  const pass = () => interceptor.onResponse(answer(code, askedAs));
  if (end === 'taken') expect(pass).toThrow(Taken);
  else expect(pass).not.toThrow();
  expect(ConfigGlobal.currentUser?.token).toBe(stays);
});

const choice = 'http://localhost/user/submitLogin';

test.each([
  ['a chosen account that is closed', choice, 1009, 'chosen', undefined, 'handed on', undefined],
  ['a closed account that the signed-in doctor wants to switch to', choice, 1009, 'now', 'now', 'handed on', 'now'],
  ['a sign-in that expired before the switch', choice, 2010, 'now', 'now', 'taken', undefined],
  ['a poll that the switch has overtaken', 'http://localhost/a', 2010, 'now', 'now', 'taken', 'now'],
])('while an account is pending: %s', async (_, url, code, askedAs, present, end, stays) => {
  session.end();
  if (present) session.begin(new UserBaseModel({ token: present }));
  await session.request({ token: askedAs }, () => {
    const pass = () => newInterceptor().onResponse(answer(code, askedAs, url));
    if (end === 'taken') expect(pass).toThrow(Taken);
    else expect(pass).not.toThrow();
    return Promise.resolve();
  });
  expect(ConfigGlobal.currentUser?.token).toBe(stays);
  expect(session.pending).toBeUndefined();
});
