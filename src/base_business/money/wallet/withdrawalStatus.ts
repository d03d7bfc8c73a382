/**
 * Turns the number of a withdrawal's state into the picture, text and sign that show it; a number
 * outside the table gets 未知状态 without a sign.
 */
interface WithdrawalStatus {
  picture: string;
  text: string;
  /** A failed withdrawal has come back. */
  sign: '-' | '+' | '';
}

const statuses: Record<number, WithdrawalStatus> = {
  0: { picture: 'images/income_with_draw.png', text: '提现中', sign: '-' },
  1: { picture: 'images/income_with_draw.png', text: '提现成功', sign: '-' },
  2: { picture: 'images/income_with_draw_fail.png', text: '提现失败', sign: '+' },
};
const unknown: WithdrawalStatus = { picture: 'images/common_ok.png', text: '未知状态', sign: '' };

export const withdrawalStatusOf = (status: number): WithdrawalStatus => statuses[status] ?? unknown;
