import { useRoute } from '@/core/navigation';
import { VerificationBox, VerificationBoxItemType } from '@/ui_kit/fields/VerificationBox';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import './wallet.css';

interface Props {
  /** Gets the six digits. Closing the dialog is left to the caller, who knows whether they were right. */
  onCompleted: (password: string) => void;
  /** As the doctor typed it. */
  amount: string;
}

/** Asks for the pay password before a withdrawal. */
export function PasswordCheckDialog({ onCompleted, amount }: Props) {
  const route = useRoute();
  return (
    <section className="password-check">
      <header>
        <button type="button" aria-label="关闭" onClick={() => route.close()}>
          {WidgetImage.asset('images/page_password_setting_dismiss.png')}
        </button>
        <h2>请输入支付密码</h2>
      </header>
      <p>提现</p>
      <p className="password-check-amount">
        ¥ <span>{amount}</span>
      </p>
      <div className="password-check-cells">
        <VerificationBox onSubmitted={onCompleted} type={VerificationBoxItemType.box} isPassword itemWidget={36} />
      </div>
    </section>
  );
}
