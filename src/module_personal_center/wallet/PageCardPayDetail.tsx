/*
 * Shows one withdrawal as an entry page, with the signed amount on top and its details in rows.
 */
import type { CashDrawsDataBean } from '@/api_repository/models';
import { EntryPage } from '@/base_business/money/wallet/entry/EntryPage';
import { withdrawalStatusOf } from '@/base_business/money/wallet/withdrawalStatus';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { withDecimals } from '@/core/utils/withDecimals';

/** A withdrawal from any purse. */
export function PageCardPayDetail({ cashDraws }: { cashDraws?: CashDrawsDataBean }) {
  // The sign follows from the status and is put before the formatted amount. Without a withdrawal,
  // status and money both count as 0, so the page can still be drawn.
  const { sign } = withdrawalStatusOf(cashDraws?.status ?? 0);
  return (
    <EntryPage
      title="提现"
      amount={sign + withDecimals(cashDraws?.money ?? 0)}
      amountName="提现金额"
      rows={[
        ['类型', '提现'],
        ['时间', TimeUtil.getNowTimeFormat1({ milliseconds: cashDraws?.updateTime })],
        ['交易单号', cashDraws?.cashNo],
        ['备注', cashDraws?.remark],
      ]}
    />
  );
}
