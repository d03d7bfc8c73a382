/*
 * Lists the incomes from consultations under their total. The two come from separate sources:
 * PurseCubit holds the sum, and a RecordList holds the entries page by page. Both are asked when
 * the page opens and again on a refresh. A tapped row passes its loaded income on to the detail
 * route.
 */
import { useEffect } from 'react';
import { walletApi } from '@/api_repository';
import type { IncomeItemModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { PurseCubit } from '@/base_business/money/purse/PurseCubit';
import { MoneyTile } from '@/base_business/money/wallet/MoneyTile';
import { TotalHeader } from '@/base_business/money/wallet/TotalHeader';
import { useBlocState, useOwned } from '@/core/bloc';
import { RecordList } from '@/core/list';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { NvrAppBar } from '@/ui_kit';
import { incomePictureOf } from './incomePictureOf';

/** What the doctor has earned with consultations. */
export function IncomeList() {
  const purse = useOwned(() => new PurseCubit());
  // The total is missing until the sum has been answered; the header shows 0 for that time.
  const { total } = useBlocState(purse);
  const incomes = useOwned(() => new RecordList<IncomeItemModel>((page) => walletApi.queryDoctorServerPayList(page)));
  // The overlay covers only the loading of the entries; the sum arrives on its own, before or
  // after them.
  useEffect(() => {
    void overlay.during(incomes.refresh());
    void purse.sumAmount();
  }, [incomes, purse]);
  // Returns the promise of the entries alone, so whoever waits for the refresh isn't held up by
  // the sum.
  const refresh = () => {
    void purse.sumAmount();
    return incomes.refresh();
  };
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormalRight(() => void nav.push('page_purse'), '我的钱包', '收入明细')}
      <TotalHeader name="收入合计" amount={total?.data ?? 0} />
      <PagedListView list={incomes} refresh={refresh}>
        {(income) => (
          <button key={income.id} type="button" onClick={() => void nav.push('page_income_detail', { model: income })}>
            <MoneyTile
              picture={incomePictureOf(income.type)}
              title={income.title ?? '在线问诊'}
              time={income.updateTime}
              sign="+"
              amount={income.totalAmount ?? 0}
            />
          </button>
        )}
      </PagedListView>
    </div>
  );
}
