/*
 * Checks which answers `ErrorInterceptors` hands on, which it takes by throwing `Taken`, and when
 * it signs the doctor out. Each case makes a request under one sign-in, may change the sign-in,
 * and only then delivers the answer. Session and configuration are shared by the whole file, so
 * every case sets the sign-in it needs first.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import { UserBaseModel } from '@/api_repository/models';
import { ConfigGlobal, NvrSharePreference, session } from '@/core/config';
import { HeaderInterceptors } from '@/core/http/HeaderInterceptors';
import { Taken, type HttpRequest } from '@/core/http/HttpClient';
import { ErrorInterceptors } from './ErrorInterceptors';

const onLoginExpired = vi.fn();
/**
 * The second callback does nothing, as no case here answers with the code that demands the
 * agreement.
 */
const interceptor = new ErrorInterceptors(onLoginExpired, () => undefined);

/** A request that leaves now, and the way to answer it later. */
function ask(): (code: number) => void {
  const url = 'http://localhost/a';
  const request: HttpRequest = { method: 'GET', url, query: {}, headers: {}, connectTimeoutMs: 0, receiveTimeoutMs: 0 };
  // Puts the session of this moment on the request; the interceptor later compares it with the
  // present one.
  new HeaderInterceptors().onRequest(request);
  // The HTTP status is 200 throughout: the `code` in the body alone decides.
  return (code) => interceptor.onResponse({ request, url, status: 200, data: { code, msg: '' } });
}
/**
 * An empty token counts as none, so both '' and `undefined` sign out.
 */
const signIn = (token: string | undefined) => (token ? session.begin(new UserBaseModel({ token })) : session.end());

beforeAll(async () => {
  vi.stubGlobal('window', { localStorage: { setItem: () => undefined } });
  await NvrSharePreference.init();
});

// The columns are the code, the token when asking, the token when the answer comes, the outcome
// and the token left over. Where both tokens are 'now', beginning again with the same token has to
// keep the session, or the answer would count as a former doctor's.
test.each([
  ['an answer to the present doctor', 0, 'now', 'now', 'handed on', 'now'],
  ['his expired sign-in', 1009, 'now', 'now', 'taken', undefined],
  ['an expiry of a former sign-in', 2010, 'before', 'now', 'taken', 'now'],
  ['good news for a former doctor', 0, 'before', 'now', 'taken', 'now'],
  ['good news for a doctor who has left', 0, 'before', undefined, 'taken', undefined],
  ['a closed account, told before the sign-in', 1009, '', undefined, 'handed on', undefined],
  ['a sign-in that ended while another began', 1009, '', 'now', 'handed on', 'now'],
])('%s', (_, code, askedAs, present, end, stays) => {
  signIn(askedAs);
  const receive = ask();
  signIn(present);
  if (end === 'taken') expect(() => receive(code)).toThrow(Taken);
  else expect(() => receive(code)).not.toThrow();
  // Can be checked at once: `expire` ends the session before its first `await`.
  expect(ConfigGlobal.currentUser?.token).toBe(stays);
});

// The first answer ends the session, so the second no longer matches the present one and is taken
// before it gets to `expire`.
test('several answers that tell of one expiry sign out once', async () => {
  signIn('now');
  const answers = [ask(), ask()];
  // The mock is shared with the cases above, whose expiry calls it too.
  onLoginExpired.mockClear();
  for (const receive of answers) expect(() => receive(2010)).toThrow(Taken);
  // `expire` first waits for the meeting to be left, so the callback comes later than the throws.
  await vi.waitFor(() => expect(onLoginExpired).toHaveBeenCalled());
  expect(onLoginExpired).toHaveBeenCalledTimes(1);
});

// A 'choice' is asked within the pending sign-in, a 'poll' before it. Code 1009 on a choice only
// says that this account can't be entered, so it is handed on and the present doctor stays; 2010
// on it ends the sign-in. The same 2010 on the poll is taken without signing anybody out, since
// the current session is by then the pending one.
test.each([
  ['a chosen account that is closed', 'choice', 1009, 'chosen', undefined, 'handed on', undefined],
  ['a closed account that the signed-in doctor wants to switch to', 'choice', 1009, 'now', 'now', 'handed on', 'now'],
  ['a sign-in that expired before the switch', 'choice', 2010, 'now', 'now', 'taken', undefined],
  ['a poll that the switch has overtaken', 'poll', 2010, 'now', 'now', 'taken', 'now'],
])('while an account is pending: %s', async (_, asked, code, askedAs, present, end, stays) => {
  signIn(present);
  // Made before `session.request` begins, so that it carries the present session and not the
  // pending one.
  const poll = ask();
  await session.request({ token: askedAs }, () => {
    const receive = asked === 'poll' ? poll : ask();
    if (end === 'taken') expect(() => receive(code)).toThrow(Taken);
    else expect(() => receive(code)).not.toThrow();
    return Promise.resolve();
  });
  expect(ConfigGlobal.currentUser?.token).toBe(stays);
  // The pending session has to be gone afterwards, even where the sign-in expired meanwhile.
  expect(session.pending).toBeUndefined();
});
