/*
 * Shows a fixed balance and one row per title. Tapping a row only brings up a toast, while
 * withdrawing opens the withdrawal page for task money.
 */
import { PurseView } from '@/base_business/money/wallet/home/PurseView';
import { nav } from '@/core/navigation';
import { ToastUtil } from '@/ui_kit';
import { PageTaskGetCash } from './PageTaskGetCash';

/** Stands in for a balance that isn't open yet. */
export function TaskIncomePursePage({ titles }: { titles: string[] }) {
  return (
    <PurseView
      title="我的余额"
      balance="+34"
      balanceName="我的余额"
      onWithdraw={() => void nav.openPage(() => <PageTaskGetCash />)}
      rows={titles.map((name) => ({ name, onTap: () => ToastUtil.show('暂未开通') }))}
    />
  );
}
