/*
 * Signs doctors in by SMS code or by password, lets them set a new password, choose among the
 * accounts of one mobile number and sign out. Codes, captchas and password tokens wait in
 * data.signIn between requests. A code is spent by checkCode, either for a login or for a password
 * token, and that token is spent by changing the password. Login and password change both end in
 * signedIn, which gives the accounts new tokens.
 */
import { randomInt, randomUUID } from 'node:crypto';
import type { Doctor } from '../data';
import { Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const phoneRule = /^1\d{10}$/;
/**
 * The lookaheads ask for a digit, a small letter and a capital anywhere in the text, the end of
 * the rule for 8 to 20 characters: `Abcdefg1` passes, `abcdefg1` doesn't.
 */
const passwordRule = /^(?=.*\d)(?=.*[a-z])(?=.*[A-Z]).{8,20}$/;

export function sendCode({ data, log }: Hospital, mobile: string): void {
  // The upper bound is exclusive, so codes run from 100000 to 999999 and have six digits without
  // padding.
  const code = String(randomInt(100_000, 1_000_000));
  // A new code takes the place of the one sent to this number before.
  data.signIn.codes.set(mobile, code);
  log(`短信 ${mobile}：您的验证码是 ${code}`);
}

/** Each code is good for one use. */
export function checkCode({ data }: Hospital, mobile: unknown, code: unknown): void {
  const { codes } = data.signIn;
  // An absent code is refused first; without that, it would equal the undefined found for a number
  // that was sent none. The comparison is strict, so the code has to arrive as text.
  if (!code || codes.get(String(mobile)) !== code) throw new Refusal(1005, '验证码错误或已过期');
  codes.delete(String(mobile));
}

/** Codes by SMS, captchas, passwords, and the doctor's choice among his accounts. */
export function signIn(hospital: Hospital): void {
  const { app, api, data } = hospital;
  const state = data.signIn;
  // One mobile number can have several accounts, which is why login answers with a list.
  const accountsOf = (mobile: unknown) => data.doctors.filter((doctor) => doctor.mobile === mobile);

  app.get('/doctor-api/imageCode/getImageCode', (request, response) => {
    const captcha = String(randomInt(1000, 10_000));
    state.captchas.set(request.query.mobile as string, captcha);
    response.type('svg').set('Cache-Control', 'no-store').send(drawCaptcha(captcha));
  });

  api.post('user/sendSMS', { isPublic: true, as: 'form', keys: ['mobile'] }, ({ values }) => {
    const mobile = String(values.mobile);
    if (!phoneRule.test(mobile)) throw new Refusal(1001, '手机号格式不正确');
    const sent = state.sentCodes.get(mobile) ?? 0;
    // With codesWithoutCaptcha at 3, the fourth request for a number is the first to need a
    // captcha. A failed captcha throws before the count goes up and before a code is sent.
    if (sent >= state.codesWithoutCaptcha) checkCaptcha(mobile, values.imgCode);
    state.sentCodes.set(mobile, sent + 1);
    sendCode(hospital, mobile);
  });

  // Sending nothing is refused before the lookup and leaves the picture usable; a typed answer
  // uses it up, right or wrong.
  function checkCaptcha(mobile: string, typed: unknown): void {
    if (!typed) throw new Refusal(1043, '请输入图形验证码');
    const captcha = state.captchas.get(mobile);
    // Each picture is good for one try.
    state.captchas.delete(mobile);
    if (!captcha) throw new Refusal(1045, '图形验证码已失效，请点击图片刷新');
    if (typed !== captcha) throw new Refusal(1044, '图形验证码错误');
  }

  // Each account of the number gets a token, replacing the one it had, because the doctor picks
  // his account only afterwards.
  function signedIn(accounts: Doctor[]): Record<string, unknown>[] {
    if (accounts.length === 0) throw new Refusal(2007, '您尚未开通工作室');
    for (const account of accounts) account.token = randomUUID();
    return accounts.map(record);
  }

  // Turns an account into what the app receives. The password is taken out, and while isPwd is 1 a
  // token for user/changePwd goes along, so that the doctor can set a password without asking for
  // another code.
  function record(account: Doctor): Record<string, unknown> {
    const { password: _, ...rest } = account;
    const known = { ...rest, idCard: data.profiles.get(account.id)?.idCard };
    return known.isPwd === 1 ? { ...known, pwdToken: newPasswordToken(known.mobile) } : known;
  }

  function newPasswordToken(mobile: string): string {
    const token = randomUUID();
    state.passwordTokens.set(token, mobile);
    return token;
  }

  api.post('user/login', { isPublic: true, as: 'form', keys: ['phone', 'inviteCode'] }, ({ values }) => {
    const accounts = accountsOf(values.phone);
    // Without `pwd` this is a login by code. With it, an account whose isPwd is still 1 is sent to
    // the login by code first. Comparing with the first account is enough where changePwd has set
    // the password, since it writes the same one to all accounts of a number. A number without
    // accounts is refused by signedIn.
    if (values.pwd === undefined) checkCode(hospital, values.phone, values.checkCode);
    else if (accounts.some((account) => account.isPwd === 1)) throw new Refusal(10050, '首次登录请使用验证码登录');
    else if (accounts[0] && accounts[0].password !== values.pwd) throw new Refusal(1006, '手机号或密码错误');
    return signedIn(accounts);
  });

  api.post('user/submitLogin', { keys: ['accountId'] }, ({ values, doctor }) => {
    const account = accountsOf(doctor.mobile).find((one) => one.id === values.accountId);
    if (!account) throw new Refusal(1007, '账号不存在');
    // Keeps the token that login gave this account, so a session running on it goes on; an account
    // without one, as after a logout, gets a new one.
    account.token ||= randomUUID();
    return record(account);
  });

  api.post('user/retrievePassword', { isPublic: true, keys: ['phone', 'checkCode'] }, ({ values }) => {
    checkCode(hospital, values.phone, values.checkCode);
    return newPasswordToken(String(values.phone));
  });

  api.post('user/changePwd', { isPublic: true, keys: ['pwd', 'confirmPassword', 'pwdToken'] }, ({ values }) => {
    const mobile = state.passwordTokens.get(String(values.pwdToken));
    if (!mobile) throw new Refusal(1010, '操作已超时，请重新获取验证码');
    if (values.pwd !== values.confirmPassword || !passwordRule.test(String(values.pwd))) throw new Refusal(1011, '密码格式不正确');
    // The token goes only after the passwords have passed, so a doctor who mistyped can try again
    // with the same one.
    state.passwordTokens.delete(String(values.pwdToken));
    const accounts = accountsOf(mobile);
    // With isPwd at 0, user/login accepts the password from now on.
    for (const account of accounts) Object.assign(account, { password: values.pwd, isPwd: 0 });
    return signedIn(accounts);
  });

  api.post('user/logout', { as: 'form' }, ({ doctor }) => {
    doctor.token = '';
  });

  api.post('tenant/businessType', {}, ({ doctor }) => data.tenantBusinessTypes[doctor.tenantId] ?? []);
}

/**
 * The four digits stand 22 apart, at 16, 38, 60 and 82 in a width of 100, each in its own colour
 * and turned about its own middle by up to 18 degrees either way.
 */
function drawCaptcha(text: string): string {
  const colours = ['#1a7f5a', '#2f5fb3', '#a3541c', '#7a3c99'];
  const digits = [...text].map((digit, index) => {
    const turn = randomInt(-18, 19);
    return `<text x="${16 + index * 22}" y="29" transform="rotate(${turn} ${16 + index * 22} 22)" fill="${colours[index]}">${digit}</text>`;
  });
  const lines = [0, 1, 2].map(
    () => `<path d="M0 ${randomInt(40)} Q50 ${randomInt(40)} 100 ${randomInt(40)}" stroke="#9bb0a8" fill="none"/>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 40" width="100" height="40"><rect width="100" height="40" rx="4" fill="#eef4f1"/>${lines.join('')}<g font-family="Georgia, serif" font-size="26" font-weight="700" text-anchor="middle">${digits.join('')}</g></svg>`;
}
