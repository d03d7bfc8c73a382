import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { TotalHeader } from '@/base_business/money/wallet/TotalHeader';
import { useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { withDecimals } from '@/core/utils/withDecimals';
import { NvrAppBar } from '@/ui_kit';
import { PageTaskPurse } from '../wallet/PageTaskPurse';
import { LedgerRow } from './LedgerRow';
import { TaskIncomeDetailBloc } from './TaskIncomeDetailBloc';
import './ledgers.css';

export const TaskIncomeDetailPage = observer(function TaskIncomeDetailPage() {
  const rewards = useOwned(() => new TaskIncomeDetailBloc());
  const load = () => overlay.during(rewards.refresh());
  useEffect(() => void overlay.during(rewards.refresh()), [rewards]);
  const openPurse = () => void nav.openPage(() => <PageTaskPurse />);
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormalRight(openPurse, '我的钱包', '余额明细')}
      {rewards.money !== undefined && <TotalHeader name="收入汇总" amount={rewards.money} />}
      <PagedListView list={rewards} isWhole refresh={load} className="ledger-rows">
        {(record, position) => (
          <LedgerRow key={position} record={record} amount={`+${withDecimals(record.money ?? 0)}`} color="#1AB370" />
        )}
      </PagedListView>
    </div>
  );
});
