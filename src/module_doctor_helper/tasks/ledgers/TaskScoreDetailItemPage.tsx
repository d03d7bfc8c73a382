/*
 * Shows one score record, handed over by the ledger list, as an entry page with a signed amount
 * and rows for kind, purpose and time.
 */
import type { TaskScoreDetailBodyModel } from '@/api_repository/models';
import { EntryPage } from '@/base_business/money/wallet/entry/EntryPage';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { withDecimals } from '@/core/utils/withDecimals';

export function TaskScoreDetailItemPage({ record }: { record: TaskScoreDetailBodyModel }) {
  const { score = 0, scoretype, remark, createTime } = record;
  // One flag picks the sign, the amount's label and the first row, so the three agree.
  const isIncome = scoretype === 1;
  return (
    <EntryPage
      title="查看积分明细"
      amount={(isIncome ? '+' : '-') + withDecimals(score)}
      amountName={`${isIncome ? '入' : '出'}账积分`}
      rows={[
        ['类型', isIncome ? '收入' : '支出'],
        ['业务', remark],
        ['时间', TimeUtil.getNowTimeFormat1({ milliseconds: createTime })],
      ]}
    />
  );
}
