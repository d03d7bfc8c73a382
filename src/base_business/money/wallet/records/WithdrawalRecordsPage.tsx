/*
 * Lists the withdrawals of one purse and opens the details of the one that is tapped. The whole
 * record is handed to the detail page, not just its id.
 */
import type { CashDrawsDataBean } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { nav } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { CardPayTile } from '../CardPayTile';
import type { Purse } from '../Purse';

/** All that the doctor has withdrawn from a purse. */
export function WithdrawalRecordsPage({ purse }: { purse: Purse }) {
  // The list is loaded through the purse's own api, so each purse shows its own withdrawals.
  // getWithdrawals takes no page number, which fits isWhole below.
  const records = useRecordList(() => new RecordList<CashDrawsDataBean>(() => purse.api.getWithdrawals()), { loading: true });
  return (
    <div className="page">
      {NvrAppBar.titleAppbar('交易明细')}
      <PagedListView list={records} isWhole>
        {(record) => (
          <button key={record.id} type="button" onClick={() => void nav.push('/cardPayDetailPage', { cashDraws: record })}>
            <CardPayTile status={record.status} time={record.updateTime} amount={record.money} />
          </button>
        )}
      </PagedListView>
    </div>
  );
}
