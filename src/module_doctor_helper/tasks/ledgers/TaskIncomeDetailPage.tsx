/*
 * Shows the income from tasks under its total, with a way to the purse in the title bar. The bloc
 * is both the list that PagedListView draws and the holder of the total, so one refresh renews the
 * two.
 */
import { observer } from 'mobx-react-lite';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { TotalHeader } from '@/base_business/money/wallet/TotalHeader';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { withDecimals } from '@/core/utils/withDecimals';
import { NvrAppBar } from '@/ui_kit';
import { PageTaskPurse } from '../wallet/PageTaskPurse';
import { LedgerRow } from './LedgerRow';
import { TaskIncomeDetailBloc } from './TaskIncomeDetailBloc';
import './ledgers.css';

export const TaskIncomeDetailPage = observer(function TaskIncomeDetailPage() {
  const rewards = useRecordList(() => new TaskIncomeDetailBloc(), { loading: true });
  // Returns the promise, so that the list can tell when its refresh is done.
  const load = () => overlay.during(rewards.refresh());
  const openPurse = () => void nav.openPage(() => <PageTaskPurse />);
  // The header waits for a total but does show one of 0, as the check is for undefined. Rows are
  // keyed by position for want of ids, and a record without money reads as +0 in the format of
  // withDecimals.
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormalRight(openPurse, '我的钱包', '余额明细')}
      {rewards.money !== undefined && <TotalHeader name="收入汇总" amount={rewards.money} />}
      <PagedListView list={rewards} isWhole refresh={load}>
        {(record, position) => (
          <LedgerRow key={position} record={record} amount={`+${withDecimals(record.money ?? 0)}`} color="#1AB370" />
        )}
      </PagedListView>
    </div>
  );
});
