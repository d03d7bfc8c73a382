import { newId } from './ids';
import { appointment, consulting, inquiry, interpretation, type Order } from './orders';
import type { Patients } from './patients';

const day = 24 * 60 * 60 * 1000;
const services = [
  { type: 'ZXWZ', title: '在线问诊', totalAmount: 50 },
  { type: 'YYWZ', title: '视频问诊', totalAmount: 120 },
  { type: 'BGJD', title: '报告解读', totalAmount: 39.9 },
  { type: 'JBGLJH', title: '疾病管理计划', totalAmount: 200 },
  { type: 'HZDS', title: '患者打赏', totalAmount: 6.66 },
];

export interface Withdrawal {
  id: number;
  /** The card that it went to; unknown for those of former times. */
  bankId?: number;
  cashNo: string;
  money: number;
  /** 0 on its way, 1 arrived, 2 failed. */
  status: number;
  remark: string;
  createTime: number;
  updateTime: number;
}

/** What a doctor can withdraw, and what he has withdrawn, newest first. */
export interface Purse {
  balance: number;
  withdrawals: Withdrawal[];
}

const withdrawalOf = (daysAgo: number, money: number, status: number, remark = ''): Withdrawal => {
  const createTime = Date.now() - daysAgo * day;
  return { id: Math.round(createTime / 1000), cashNo: `TX${createTime}`, money, status, remark, createTime, updateTime: createTime + day / 2 };
};

export const newPurse = (balance: number, ...withdrawals: Parameters<typeof withdrawalOf>[]): Purse => ({
  balance,
  withdrawals: withdrawals.map((one) => withdrawalOf(...one)),
});

export interface BankCard {
  id: number;
  accountId: number;
  accountName: string;
  accountPhone: string;
  cardNo: string;
  bankName: string;
  idCard: string;
  /** 1: the default card. */
  defaultCard: number;
  createTime: number;
  updateTime: number;
}

/** The cards of the first doctor. */
const createCards = (): BankCard[] =>
  [
    { bankName: '中国工商银行', cardNo: '6222021202001234567', defaultCard: 1 },
    { bankName: '招商银行', cardNo: '6214830112345678', defaultCard: 0 },
  ].map((card, index) => ({
    id: 801 + index,
    accountId: 1001,
    accountName: '林若溪',
    accountPhone: '13800000001',
    idCard: '330106198503121528',
    createTime: Date.now() - 300 * day,
    updateTime: Date.now() - 300 * day,
    ...card,
  }));

const createIncomes = ({ all }: Patients) =>
  Array.from({ length: 43 }, (_, index) => {
    const { type, title, totalAmount } = services[index % services.length]!;
    const payer = all[index % 16]!;
    const createTime = Date.now() - index * day;
    return {
      id: 9000 - index,
      paySerialNo: `4200${createTime}`,
      accountId: 1001,
      payAccountId: payer.patientAccountId,
      payAccountName: payer.patientName,
      payAccountPhone: payer.phone,
      remark: type === 'HZDS' ? '感谢医生的耐心解答' : '',
      money: Math.round(totalAmount),
      createTime,
      updateTime: createTime,
      totalAmount,
      orderType: type === 'YYWZ' ? 1 : 2,
      title,
      type,
    };
  });

type Income = ReturnType<typeof createIncomes>[number];

/** How the records of income call the service that an order was for. */
const typeOf: Record<number, string> = { [appointment]: 'YYWZ', [inquiry]: 'ZXWZ', [consulting]: 'ZXZX', [interpretation]: 'BGJD' };

export const sumOf = (incomes: Income[]): number => Number(incomes.reduce((sum, { totalAmount }) => sum + totalAmount, 0).toFixed(2));

/** What a doctor earned with consultations, newest first, and how it comes to his bank. */
interface Earnings {
  incomes: Income[];
  purse: Purse;
  cards: BankCard[];
}

/** The first doctor has been at work for a while; the others have earned nothing yet. */
export function createWallet(patients: Patients) {
  const incomes = createIncomes(patients);
  const arrived = [500, 1200];
  const balance = Number((sumOf(incomes) - arrived[0]! - arrived[1]!).toFixed(2));
  const purse = newPurse(balance, [6, arrived[0]!, 0], [40, arrived[1]!, 1], [75, 800, 2, '银行卡信息有误，款项已退回']);
  const earnings = new Map<number, Earnings>([[1001, { incomes, purse, cards: createCards() }]]);
  const of = (doctorId: number): Earnings => {
    const own = earnings.get(doctorId) ?? { incomes: [], purse: newPurse(0), cards: [] };
    earnings.set(doctorId, own);
    return own;
  };
  return {
    of,
    /** The patient has paid for a service that is done. */
    earn({ doctorAccountId, patientAccountId, patientName, patientPhone, orderType }: Order, title: string, totalAmount: number): void {
      const { incomes, purse } = of(doctorAccountId);
      const now = Date.now();
      incomes.unshift({
        ...{ id: newId(), paySerialNo: `4200${now}`, accountId: doctorAccountId },
        ...{ payAccountId: patientAccountId, payAccountName: patientName, payAccountPhone: patientPhone, remark: '' },
        ...{ money: Math.round(totalAmount), totalAmount, createTime: now, updateTime: now },
        ...{ orderType: orderType === appointment ? 1 : 2, title, type: typeOf[orderType]! },
      });
      purse.balance = Number((purse.balance + totalAmount).toFixed(2));
    },
    /** By mobile number: one for all that a doctor withdraws. */
    payPasswords: new Map([['13800000001', '246810']]),
  };
}
