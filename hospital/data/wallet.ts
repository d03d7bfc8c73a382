const day = 24 * 60 * 60 * 1000;
const services = [
  { type: 'ZXWZ', title: '在线问诊', totalAmount: 50 },
  { type: 'YYWZ', title: '视频问诊', totalAmount: 120 },
  { type: 'BGJD', title: '报告解读', totalAmount: 39.9 },
];
const payers = ['陈建国', '王丽华', '赵敏', '周子轩', '吴桂芳'];

/** What the doctor earned with consultations, newest first, and what he hasn't withdrawn of it. */
export function createWallet() {
  const incomes = Array.from({ length: 43 }, (_, index) => {
    const { type, title, totalAmount } = services[index % services.length]!;
    const createTime = Date.now() - index * day;
    return {
      id: 9000 - index,
      paySerialNo: `4200${createTime}`,
      accountId: 1001,
      payAccountId: 3000 + (index % payers.length),
      payAccountName: payers[index % payers.length]!,
      payAccountPhone: '',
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
