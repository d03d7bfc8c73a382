import { useRoute } from '@/core/navigation';
import { BottomSheet, WidgetSmall } from '@/ui_kit';
import type { PlanMoney } from '../builder/planMoney';
import { PlanBar } from './PlanBar';

interface Props {
  money: PlanMoney;
  /** Without the management services there is no fee for them. */
  hasServiceFee: boolean;
}

/** What the doctor earns with the plan; closes with true when he wants it made. */
export function PayDetailDialog({ money, hasServiceFee }: Props) {
  const route = useRoute<boolean>();
  return (
    <BottomSheet title="服务收入明细">
      <div className="plan-income">
        {hasServiceFee && WidgetSmall.layoutRowLeftRightText('管理计划服务费', `¥${money.serviceFee}`)}
        {WidgetSmall.layoutRowLeftRightText('管理计划推广费', `¥${money.drugIncome}`)}
      </div>
      <PlanBar income={money.income} isOpen onIncome={() => route.close()} onCreate={() => route.close(true)} />
    </BottomSheet>
  );
}
