/*
 * Runs the withdrawal form against a simulated hospital server, with a purse that uses the task
 * calls of walletApi. The first test goes through the checks before a payment and then pays; the
 * second loses an answer on the way. Both share one hospital, so withdrawals of the first still
 * exist in the second.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { walletApi } from '@/api_repository';
import { overlay } from '@/core/overlay';
import type { Hospital } from '../../../../../hospital/Hospital';
import { hospitalOfDoctor } from '../../../../../test/hospitalOfDoctor';
import { emptyPhone } from '../../../../../test/phoneStore';
import { Purse } from '../Purse';
import { GetCashController } from './GetCashController';

let hospital: Hospital;
beforeAll(async () => {
  // Tries are kept on the phone, and one left open there would be looked into before a new
  // withdrawal is sent.
  await emptyPhone();
  hospital = await hospitalOfDoctor();
});
afterAll(() => hospital.close());

const openForm = () =>
  new GetCashController(
    new Purse('tasks', {
      getBalance: () => walletApi.taskMyAmount(),
      withdraw: (...withdrawal) => walletApi.taskWithdraw(...withdrawal),
      getWithdrawals: () => walletApi.taskCashDrawsList(),
    }),
  );

test('money leaves a purse only with a card, an amount, the terms and the pay password', async () => {
  const form = openForm();
  await form.getCashAmount();
  // Gives an empty text when the check passes, otherwise the toast that it has just shown.
  const complaint = async () => ((await form.checkPayPwd()) ? '' : overlay.toast?.text);
  expect(await complaint()).toBe('请选择银行卡');
  form.setBank((await walletApi.bankCardList()).data!.data[0]!);
  // The empty text and 0.00 give 0, while the other two give NaN, which money also turns into 0.
  for (const amount of ['', '.', '0.00', '1.2.3']) {
    form.cashMoneyController.setText(amount);
    expect(await complaint()).toBe('请输入提现金额');
  }
  form.cashMoneyController.setText('100');
  expect(await complaint()).toBe('请同意服务条款');
  form.setAgreed(true);
  expect(await complaint()).toBe('');

  const { purse } = hospital.data.tasks.memberOf(1001);
  // Array elements are evaluated in order, so toast and balance are read after getCash has
  // finished. The wrong password takes nothing; the right one takes 100 from 420.5.
  expect([await form.getCash('000000'), overlay.toast?.text, purse.balance]).toEqual([false, '支付密码错误', 420.5]);
  expect([await form.getCash('246810'), overlay.toast?.text, purse.balance]).toEqual([true, '提现成功', 320.5]);
});

test('money that the bank has sent back can be withdrawn again, also when nobody heard of the first time', async () => {
  const form = openForm();
  const { purse } = hospital.data.tasks.memberOf(1001);
  form.setBank((await walletApi.bankCardList()).data!.data[0]!);
  form.cashMoneyController.setText('50');
  hospital.api.answerNext('taskCashDraws/withdraw', { isAnswerLost: true });
  // The list is asked for twice: before sending, to note the ids already known, and after the lost
  // answer, to look for a new one. The first gets its usual answer and the second fails, so the
  // try stays open.
  hospital.api.answerNext('taskCashDraws/list', {});
  hospital.api.answerNext('taskCashDraws/list', { status: 500 });
  expect(await form.getCash('246810')).toBe(false);
  // Status 2 makes the purse's find skip this record. Otherwise the next try would take it for its
  // own success and send nothing.
  purse.withdrawals[0]!.status = 2;
  expect(await form.getCash('246810')).toBe(true);
  // Two records of 50, the newest first, prove that the money was really sent again.
  expect(purse.withdrawals.map(({ money, status }) => [money, status]).slice(0, 2)).toEqual([[50, 0], [50, 2]]);
});
