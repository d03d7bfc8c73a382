/*
 * Registers the money routes of a doctor: income, two purses to withdraw from, bank cards and the
 * pay password. One helper serves both purses, so the balance, the list of withdrawals and the
 * withdrawal itself follow the same rules for earnings and for task rewards. A withdrawal needs a
 * card and a pay password that were stored through the other routes or were there from the start.
 * Handlers change the hospital's data in place and refuse by throwing.
 */
import { newId } from '../data/ids';
import { sumOf, type Purse } from '../data/wallet';
import { cutPage, Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { checkCode, sendCode } from './sign_in';

/** The doctor's earnings, his bank cards, and the pay password that guards both purses. */
export function wallet(hospital: Hospital): void {
  const { api, data } = hospital;
  // Pay passwords are kept by mobile number, while cards and purses are found by account id.
  // Accounts 1005 and 1006 have the same mobile, so they share one pay password but not their
  // cards.
  const { payPasswords } = data.wallet;

  api.get('sumAmount', {}, ({ doctor }) => sumOf(data.wallet.of(doctor.id).incomes));

  api.get('queryDoctorServerPayList', { keys: ['pageNo', 'pageSize'] }, ({ doctor, values }) => cutPage(data.wallet.of(doctor.id).incomes, values));

  openPurse('myAmount', 'cashDraws', ({ doctor }) => data.wallet.of(doctor.id).purse);
  openPurse('taskCashDraws/myRewardAmount', 'taskCashDraws', ({ doctor }) => data.tasks.memberOf(doctor.id).purse);

  // `purseOf` runs anew for each call, as the purse depends on the doctor who asks. It has to
  // return the stored object and not a copy, because a withdrawal writes to it.
  function openPurse(amountPath: string, path: string, purseOf: (call: Call) => Purse): void {
    api.get(amountPath, {}, (call) => purseOf(call).balance);
    api.get(`${path}/list`, {}, (call) => {
      const { withdrawals } = purseOf(call);
      // Which card it went to isn't told.
      return { total: withdrawals.length, data: withdrawals.map((one) => ({ ...one, bankId: undefined })) };
    });
    // The checks come before the first change, so a refused withdrawal leaves balance and list as
    // they were. The card is looked up in the doctor's wallet for the reward purse too.
    api.post(`${path}/withdraw`, { keys: ['bankId', 'money', 'payPwd'] }, (call) => {
      const purse = purseOf(call);
      const { bankId, money, payPwd } = call.values;
      const amount = Number(money);
      if (!data.wallet.of(call.doctor.id).cards.some(({ id }) => id === bankId)) throw new Refusal(1, '银行卡不存在');
      if (payPwd !== payPasswords.get(call.doctor.mobile)) throw new Refusal(1, '支付密码错误');
      // Written as a negation to refuse NaN as well: `amount <= 0` would be false for it, and so
      // would the comparison with the balance.
      if (!(amount > 0)) throw new Refusal(1, '提现金额有误');
      if (amount > purse.balance) throw new Refusal(1, '余额不足');
      const now = Date.now();
      // Rounding to cents removes binary remainders: 0.3 - 0.1 would leave 0.19999999999999998,
      // and this stores 0.2.
      purse.balance = Number((purse.balance - amount).toFixed(2));
      purse.withdrawals.unshift({ id: newId(), bankId: Number(bankId), cashNo: `TX${now}`, money: amount, status: 0, remark: '', createTime: now, updateTime: now });
    });
  }

  api.get('bankCard/list', {}, ({ doctor }) => {
    const { cards } = data.wallet.of(doctor.id);
    return { total: cards.length, data: cards };
  });

  api.post('bankCard/add', { keys: ['bankName', 'cardNo', 'idCard'] }, ({ doctor, values }) => {
    const { cards } = data.wallet.of(doctor.id);
    const [bankName, cardNo, idCard] = [values.bankName, values.cardNo, values.idCard].map(String) as [string, string, string];
    if (!/^\d{16,19}$/.test(cardNo)) throw new Refusal(1, '银行卡号有误，请核对');
    // An account without a profile is refused too, since a string never equals undefined.
    if (idCard !== data.profiles.get(doctor.id)?.idCard) throw new Refusal(1, '身份证号与账号不符');
    if (cards.some((card) => card.cardNo === cardNo)) throw new Refusal(1, '该银行卡已添加');
    const now = Date.now();
    const owner = { accountId: doctor.id, accountName: doctor.doctorName, accountPhone: doctor.mobile };
    // The first card becomes the default one; later cards start with 0 until `bankCard/set`
    // chooses them.
    cards.push({ id: newId(), ...owner, bankName, cardNo, idCard, defaultCard: cards.length === 0 ? 1 : 0, createTime: now, updateTime: now });
  });

  api.post('bankCard/set', { keys: ['id', 'defaultCard'] }, ({ doctor, values }) => {
    const { cards } = data.wallet.of(doctor.id);
    const chosen = cards.find(({ id }) => id === values.id);
    if (!chosen) throw new Refusal(1, '银行卡不存在');
    // Clearing all cards first keeps at most one default. A value other than 1 touches the chosen
    // card alone, which can leave the doctor with no default.
    if (values.defaultCard === 1) for (const card of cards) card.defaultCard = 0;
    chosen.defaultCard = values.defaultCard === 1 ? 1 : 0;
  });

  api.get('isPayPwd', {}, ({ doctor }) => payPasswords.has(doctor.mobile));

  api.post('user/sendSMSUnLimit', { as: 'form', keys: ['mobile'] }, ({ values }) => sendCode(hospital, String(values.mobile)));

  api.post('user/changePayPwd', { keys: ['phone', 'checkCode', 'pwd'] }, ({ doctor, values }) => {
    if (values.phone !== doctor.mobile) throw new Refusal(1, '手机号与账号不符');
    if (!/^\d{6}$/.test(String(values.pwd))) throw new Refusal(1, '请输入6位数字密码');
    // The code is checked before the password is stored, so a throw here keeps the old password.
    checkCode(hospital, doctor.mobile, values.checkCode);
    payPasswords.set(doctor.mobile, String(values.pwd));
  });
}
