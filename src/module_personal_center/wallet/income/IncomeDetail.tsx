/*
 * Shows one income as an entry page, from the model handed over by the list and without a request.
 */
import type { IncomeItemModel } from '@/api_repository/models';
import { EntryPage } from '@/base_business/money/wallet/entry/EntryPage';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { withDecimals } from '@/core/utils/withDecimals';

/**
 * The plus sign is fixed, and a missing amount counts as 0.
 */
export const IncomeDetail = ({ model }: { model: IncomeItemModel }) => (
  <EntryPage
    title="收入明细"
    amount={`+${withDecimals(model.totalAmount ?? 0)}`}
    amountName="入账金额"
    rows={[
      ['类型', '收入'],
      ['时间', TimeUtil.getNowTimeFormat1({ milliseconds: model.updateTime })],
      ['交易单号', model.paySerialNo],
      ['支付用户', model.payAccountName],
      ['备注', model.remark],
    ]}
  />
);
