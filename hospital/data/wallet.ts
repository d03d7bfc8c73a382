import type { Patients } from './patients';

const day = 24 * 60 * 60 * 1000;
const services = [
  { type: 'ZXWZ', title: '在线问诊', totalAmount: 50 },
  { type: 'YYWZ', title: '视频问诊', totalAmount: 120 },
  { type: 'BGJD', title: '报告解读', totalAmount: 39.9 },
];

/** What the doctor earned with consultations, newest first, and what he hasn't withdrawn of it. */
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
  return { incomes, balance: 1280.5 };
}
