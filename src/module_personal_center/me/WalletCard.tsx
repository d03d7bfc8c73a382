/*
 * Shows the doctor's balance with the ways to his income and to withdrawing. The card owns a
 * PurseCubit, draws its state, and asks for the amount when the page comes into view and again
 * after a page opened from here is left.
 */
import { useCallback, useEffect } from 'react';
import { PurseCubit } from '@/base_business/money/purse/PurseCubit';
import { useBlocState, useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { withDecimals } from '@/core/utils/withDecimals';
import { WidgetImage } from '@/ui_kit';

/** What the doctor can withdraw; asked for whenever he comes to look at it. */
export function WalletCard({ isCovered }: { isCovered: boolean }) {
  const purse = useOwned(() => new PurseCubit());
  const { balance } = useBlocState(purse);
  // Must stay the same function between renders, since the effect below depends on it. A new one
  // each time would ask for the balance again after every render.
  const load = useCallback(() => void purse.myAmountCheck({ loading: false }), [purse]);
  useEffect(() => {
    // Runs on mounting and when isCovered changes: going from true to false loads the balance,
    // going from false to true does nothing.
    if (!isCovered) load();
  }, [isCovered, load]);
  // Loads again once the opened page is left, as a withdrawal there may have changed the balance.
  const open = (route: string) => void nav.push(route).then(load);
  return (
    <section className="me-card me-wallet">
      <div>
        <h2>钱包余额</h2>
        <p>{withDecimals(balance?.data ?? 0)}</p>
      </div>
      <button type="button" className="finger-room" onClick={() => open('page_income_list')}>
        {WidgetImage.asset('images/page_me_money_detail.png')}
        收入明细
      </button>
      <button type="button" className="finger-room" onClick={() => open('page_get_cash')}>
        {WidgetImage.asset('images/page_me_get_money.png')}
        去提现
      </button>
    </section>
  );
}
