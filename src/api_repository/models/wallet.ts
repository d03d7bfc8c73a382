/*
 * Describes the answers about bank cards, withdrawals, the pay password and the purse. Cards and
 * withdrawals are lists, so their entry goes through `fullPage` and then `answer`; the other two
 * are bare values directly inside `answer`.
 */
import { bool, double, int, number, record, required, text } from '@/core/records';
import { answer, fullPage } from './envelopes';

export class BankDataBean extends record({
  id: required(int),
  accountId: required(int),
  accountName: required(text),
  accountPhone: required(text),
  cardNo: required(text),
  bankName: required(text),
  bankCode: text,
  idCard: required(text),
  /** 1: the default card. */
  defaultCard: required(int),
  createTime: required(number),
  updateTime: required(number),
}) {}
export class DataBean extends fullPage(BankDataBean) {}
export class BankListModel extends answer(DataBean) {}

export class CashDrawsDataBean extends record({
  id: required(int),
  cashNo: required(text),
  money: required(double),
  status: required(int),
  remark: required(text),
  createTime: required(int),
  updateTime: required(int),
}) {}
export class CashDDataBean extends fullPage(CashDrawsDataBean) {}
export class CashDrawsListModel extends answer(CashDDataBean) {}

/** True: there is a pay password, or the meeting already has a video. */
export class CheckPayPwdModel extends answer(required(bool)) {}

/**
 * The amount isn't marked `required`, as the check above is, so a reader has to allow for its
 * absence.
 */
export class PurseAmountModel extends answer(double) {}
