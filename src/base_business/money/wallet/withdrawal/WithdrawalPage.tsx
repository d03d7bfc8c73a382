/*
 * Draws the withdrawal form and runs the steps behind its button. One controller, made for the
 * purse, is shared by the card row, the amount field, the balance line and the agreement tick. The
 * button first lets that controller check, then opens a password dialog over the page, and the
 * completed password goes back to the controller together with the request for the cash. The page
 * closes itself after the dialog has closed.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import type { BankDataBean } from '@/api_repository/models';
import { ContractController } from '@/base_business/doctor/contracts/ContractController';
import { useOwned } from '@/core/bloc';
import { nav, useRoute, type Route } from '@/core/navigation';
import { MoneyTextInputFormatter } from '@/core/utils/MoneyTextInputFormatter';
import { withDecimals } from '@/core/utils/withDecimals';
import { CommonListItem, NvrAppBar, TextInput, WidgetButton } from '@/ui_kit';
import { NvrAgreementRichView } from '../NvrAgreementRichView';
import { PasswordCheckDialog } from '../PasswordCheckDialog';
import type { Purse } from '../Purse';
import { WarningNote } from '../WarningNote';
import { GetCashController } from './GetCashController';
import './withdrawal.css';

/** Brings money from a purse to one of the doctor's bank cards. */
export const WithdrawalPage = observer(function WithdrawalPage({ purse }: { purse: Purse }) {
  const page = useRoute();
  const controller = useOwned(() => new GetCashController(purse));
  const [contracts] = useState(() => new ContractController());
  // Neither request is awaited, so the form is drawn before their answers are in; another purse or
  // controller starts both again.
  useEffect(() => {
    void purse.tellFormer();
    void controller.getCashAmount();
  }, [controller, purse]);

  const chooseCard = async () => {
    const card = await nav.push<BankDataBean>('page_card_manage', true);
    // Coming back without a card leaves the earlier choice as it was.
    if (card) controller.setBank(card);
  };
  const withdraw = async () => {
    // A refused check ends the matter here, before a password is asked for.
    if (!(await controller.checkPayPwd())) return;
    const submit = async (password: string, dialog: Route) => {
      // The dialog closes from here only when the controller reports success; otherwise it stays
      // open.
      if (await controller.getCash(password)) dialog.close();
    };
    await nav.openDialog(
      (dialog) => <PasswordCheckDialog amount={controller.cashMoneyController.text} onCompleted={(password) => void submit(password, dialog)} />,
      { closesOnTapOutside: false },
    ).result;
    // Closes the route that this page was drawn in, a tenth of a second after the dialog's result.
    setTimeout(() => page.close(), 100);
  };

  return (
    <div className="page">
      {NvrAppBar.titleAppbar('提现')}
      <WarningNote text="3个工作日内到账，具体以账户到账时间为准" />
      <main className="page-cards">
        <div className="row-card">
          {CommonListItem.listItemWithSelect(controller.bank?.bankName ?? '请选择银行卡', '银行卡', { onTap: () => void chooseCard() })}
        </div>
        <section className="detail-card withdrawal-amount">
          <label>
            提现金额
            <span>
              ¥
              <TextInput
                controller={controller.cashMoneyController}
                inputFormatters={[MoneyTextInputFormatter.formatEditUpdate]}
                inputMode="decimal"
                enterKeyHint="done"
                placeholder="(请输入金额)"
              />
            </span>
          </label>
          <p>
            钱包余额共<strong>{withDecimals(controller.cashAmount)}</strong>元
          </p>
        </section>
        <div className="page-submit">{WidgetButton.bottomButton(() => void withdraw(), '去提现')}</div>
        <NvrAgreementRichView controller={contracts} onChecked={(isTicked) => controller.setAgreed(isTicked)} />
      </main>
    </div>
  );
});
