import type { Purse } from '../data/wallet';
import { cutPage, Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { checkCode, sendCode } from './sign_in';

/** The doctor's earnings, his bank cards, and the pay password that guards both purses. */
export function wallet(hospital: Hospital): void {
  const { api, data } = hospital;
  const { incomes, cards, payPasswords } = data.wallet;

  api.get('sumAmount', {}, () => Number(incomes.reduce((sum, { totalAmount }) => sum + totalAmount, 0).toFixed(2)));

  // This list counts its pages from 0.
  api.get('queryDoctorServerPayList', { keys: ['pageNo', 'pageSize'] }, ({ values }) => cutPage(incomes, values, 0));

  openPurse('myAmount', 'cashDraws', () => data.wallet.purse);
  openPurse('taskCashDraws/myRewardAmount', 'taskCashDraws', ({ doctor }) => data.tasks.memberOf(doctor.id).purse);

  function openPurse(amountPath: string, path: string, purseOf: (call: Call) => Purse): void {
    api.get(amountPath, {}, (call) => purseOf(call).balance);
    api.get(`${path}/list`, {}, (call) => {
      const { withdrawals } = purseOf(call);
      return { total: withdrawals.length, data: withdrawals };
    });
    api.post(`${path}/withdraw`, { keys: ['bankId', 'money', 'payPwd'] }, (call) => {
      const purse = purseOf(call);
      const { bankId, money, payPwd } = call.values;
      const amount = Number(money);
      if (!cards.some(({ id }) => id === bankId)) throw new Refusal(1, '银行卡不存在');
      if (payPwd !== payPasswords.get(call.doctor.mobile)) throw new Refusal(1, '支付密码错误');
      if (!(amount > 0)) throw new Refusal(1, '提现金额有误');
      if (amount > purse.balance) throw new Refusal(1, '余额不足');
      const now = Date.now();
      purse.balance = Number((purse.balance - amount).toFixed(2));
      purse.withdrawals.unshift({ id: now, cashNo: `TX${now}`, money: amount, status: 0, remark: '', createTime: now, updateTime: now });
    });
  }

  api.get('bankCard/list', {}, () => ({ total: cards.length, data: cards }));

  api.get('isPayPwd', {}, ({ doctor }) => payPasswords.has(doctor.mobile));

  api.post('user/sendSMSUnLimit', { as: 'form', keys: ['mobile'] }, ({ values }) => sendCode(hospital, String(values.mobile)));

  api.post('user/changePayPwd', { keys: ['phone', 'checkCode', 'pwd'] }, ({ doctor, values }) => {
    if (values.phone !== doctor.mobile) throw new Refusal(1, '手机号与账号不符');
    if (!/^\d{6}$/.test(String(values.pwd))) throw new Refusal(1, '请输入6位数字密码');
    checkCode(hospital, doctor.mobile, values.checkCode);
    payPasswords.set(doctor.mobile, String(values.pwd));
  });
}
