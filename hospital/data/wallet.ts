import type { Patients } from './patients';

const day = 24 * 60 * 60 * 1000;
const services = [
  { type: 'ZXWZ', title: '在线问诊', totalAmount: 50 },
  { type: 'YYWZ', title: '视频问诊', totalAmount: 120 },
  { type: 'BGJD', title: '报告解读', totalAmount: 39.9 },
];

export interface Withdrawal {
  id: number;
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

/** What the doctor earned with consultations, newest first, and how it comes to his bank. */
export function createWallet({ all }: Patients) {
  const incomes = Array.from({ length: 43 }, (_, index) => {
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
      remark: '',
      money: Math.round(totalAmount),
      createTime,
      updateTime: createTime,
      totalAmount,
      orderType: type === 'YYWZ' ? 1 : 2,
      title,
      type,
    };
  });
  return {
    incomes,
    purse: newPurse(1280.5, [6, 500, 0], [40, 1200, 1], [75, 800, 2, '银行卡信息有误，款项已退回']),
    cards: createCards(),
    /** By mobile number: one for all that a doctor withdraws. */
    payPasswords: new Map([['13800000001', '246810']]),
  };
}
