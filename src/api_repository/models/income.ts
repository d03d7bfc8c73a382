import { double, int, list, record, required, text } from '@/core/records';
import { answer } from './envelopes';

/** An income record of the doctor's services. */
export class IncomeItemModel extends record({
  id: required(int),
  paySerialNo: text,
  accountId: int,
  payAccountId: int,
  payAccountName: text,
  payAccountPhone: text,
  remark: text,
  money: int,
  updateTime: int,
  createTime: int,
  totalAmount: double,
  orderType: int,
  title: text,
  /** "YYWZ", "ZXWZ", "JBGLJH", "BGJD", "ZXZX" or "HZDS". */
  type: text,
}) {}
export class IncomeContent extends record({ data: list(IncomeItemModel), total: int }) {}
export class IncomeModel extends answer(IncomeContent) {}
