/*
 * Lets the doctor set a new pay password with a code sent to his phone. Both fields write into the
 * text controllers of PayPasswordController, which sends the code, submits the change and says in
 * a toast how it went. The page only reacts to success.
 */
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { CommonListItem, NvrAppBar, WidgetButton } from '@/ui_kit';
import { PayPasswordController } from './PayPasswordController';
import './pay-password.css';

/**
 * For example, 12345678901 becomes 123****8901. Any other length, also the empty text when no user
 * is known, gives just ****, since slicing a short number could show all of it.
 */
const masked = (phone: string) => (phone.length === 11 ? `${phone.slice(0, 3)}****${phone.slice(-4)}` : '****');

/** Sets the one pay password that guards every purse. */
export function PayPasswordPage() {
  const page = useRoute();
  const controller = useOwned(() => new PayPasswordController());
  const finish = async () => {
    // After a failure the page stays open, so the doctor can correct his entries and try again.
    if (await controller.changePayPwd()) page.close();
  };
  const sixDigits = { keyboardType: 'numeric', maxLength: 6, leftWidth: 88 } as const;
  return (
    <div className="page">
      {NvrAppBar.titleAppbar('忘记支付密码')}
      <main className="page-cards">
        <h2 className="pay-password-heading">身份验证</h2>
        <section className="row-card pay-password-rows">
          {CommonListItem.simpleListItem('已绑定手机号', { hint: masked(controller.phone) })}
          <div className="pay-password-code">
            {CommonListItem.listItem(controller.codeController, '请输入', '验证码', sixDigits)}
            {CommonListItem.countDownWidget(controller.countdownController, () => void controller.sendMessage())}
          </div>
          {CommonListItem.listItem(controller.pwdController, '请输入', '新密码', { ...sixDigits, isSecret: true })}
        </section>
        <div className="page-submit">{WidgetButton.bottomButton(() => void finish(), '完成')}</div>
      </main>
    </div>
  );
}
