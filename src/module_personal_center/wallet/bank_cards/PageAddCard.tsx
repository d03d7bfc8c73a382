/*
 * Takes in a new bank card. The card number and the bank are typed into the form's controllers,
 * while the holder's name and id number come ready from the form and are only displayed.
 */
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { WarningNote } from '@/base_business/money/wallet/WarningNote';
import { CommonListItem, NvrAppBar, WidgetButton, WidgetImage } from '@/ui_kit';
import { AddCardController } from './AddCardController';
import { BankCodeTextField } from './BankCodeTextField';

/**
 * Keeps three characters in front and two at the end: 123456789012345678 becomes
 * 123************78. There are 12 stars whatever the length, and a number under five characters
 * gives stars alone, since its two ends would overlap.
 */
const maskIdNumber = (number: string) => (number.length < 5 ? '*'.repeat(12) : number.slice(0, 3) + '*'.repeat(12) + number.slice(-2));

export function PageAddCard() {
  const { form, leave, finish } = useDraft({ of: 'new bank card', create: () => new AddCardController() });
  const save = async () => {
    // False means a value was missing or the card wasn't confirmed as sent; the draft then stays
    // open with what was typed.
    if (await form.bankCardAdd()) finish();
  };
  return (
    <div className="page">
      {NvrAppBar.titleAppbar('银行卡信息', { leftCallback: leave })}
      <WarningNote text="请认真核对账户信息，否则可能导致提现失败" />
      <main className="page-cards">
        <section className="row-card">
          {CommonListItem.simpleListItem('持卡人', { hint: form.name })}
          <label className="list-item">
            {WidgetImage.asset('images/page_certify_require_warning.png', { width: 12 })}
            <span className="list-item-label">卡号</span>
            <BankCodeTextField controller={form.cardController} hint="请填写储蓄卡卡号" />
          </label>
          {CommonListItem.listItem(form.bankController, '请填写开户行', '开户行')}
          {CommonListItem.simpleListItem('身份证号', { hint: maskIdNumber(form.idCard) })}
        </section>
        <div className="page-submit">{WidgetButton.bottomButton(() => void save(), '保存')}</div>
      </main>
    </div>
  );
}
