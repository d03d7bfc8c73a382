/*
 * Connects one purse to the general purse view. A controller made for this page loads the balance,
 * and observer redraws the page when it arrives. The withdrawal form and the records get the same
 * purse, so they all work on the same money.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { withDecimals } from '@/core/utils/withDecimals';
import { PayPasswordPage } from '../pay_password/PayPasswordPage';
import type { Purse } from '../Purse';
import { WithdrawalRecordsPage } from '../records/WithdrawalRecordsPage';
import { GetCashController } from '../withdrawal/GetCashController';
import { WithdrawalPage } from '../withdrawal/WithdrawalPage';
import { PurseView } from './PurseView';

export const PursePage = observer(function PursePage({ purse }: { purse: Purse }) {
  const controller = useOwned(() => new GetCashController(purse));
  // The void matters: an effect may return only a cleanup function, not a promise.
  useEffect(() => void controller.getCashAmount(), [controller]);
  const withdraw = async () => {
    await nav.openPage(() => <WithdrawalPage purse={purse} />).result;
    // The form gets the purse and not this controller, so the balance must be read again
    // afterwards. If that fails, the old figure stays.
    void controller.getCashAmount();
  };
  return (
    <PurseView
      title="我的钱包"
      balance={`+${withDecimals(controller.cashAmount)}`}
      balanceName="钱包余额"
      onWithdraw={() => void withdraw()}
      rows={[
        { name: '银行卡管理', onTap: () => void nav.push('page_card_manage', false) },
        { name: '交易记录', onTap: () => void nav.openPage(() => <WithdrawalRecordsPage purse={purse} />) },
        { name: '支付密码设置', onTap: () => void nav.openPage(() => <PayPasswordPage />) },
        { name: '帮助与客服', onTap: () => void nav.push('/helpPage') },
      ]}
    />
  );
});
