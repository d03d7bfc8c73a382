import { useEffect } from 'react';
import type { CashDrawsDataBean } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useOwned } from '@/core/bloc';
import { RecordList } from '@/core/list';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { NvrAppBar } from '@/ui_kit';
import { CardPayTile } from '../CardPayTile';
import type { Purse } from '../Purse';
import '../wallet.css';

/** All that the doctor has withdrawn from a purse. */
export function WithdrawalRecordsPage({ purse }: { purse: Purse }) {
  const records = useOwned(() => new RecordList<CashDrawsDataBean>(() => purse.api.getWithdrawals()));
  useEffect(() => void overlay.during(records.refresh()), [records]);
  return (
    <div className="page wallet-page">
      {NvrAppBar.titleAppbar('交易明细')}
      <PagedListView list={records} isWhole className="wallet-records">
        {(record) => (
          <button key={record.id} type="button" onClick={() => void nav.push('/cardPayDetailPage', { cashDraws: record })}>
            <CardPayTile status={record.status} time={record.updateTime} amount={record.money} />
          </button>
        )}
      </PagedListView>
    </div>
  );
}
