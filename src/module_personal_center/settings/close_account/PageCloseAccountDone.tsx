/*
 * Tells the doctor what he loses by closing the account and sends him to the customer service by
 * phone. The page makes no request to close anything: its button opens the help dialog, and the
 * link in the footer opens the full notice. It keeps no state, and the checked box beside the
 * consent is a fixed picture.
 */
import { openContract } from '@/base_business/doctor/contracts/openContract';
import { showHelpPhone } from '@/base_business/page_parts/help_phone/HelpPhoneDialog';
import { settings } from '@/core/settings';
import { WidgetButton, WidgetImage } from '@/ui_kit';
import { SettingsPage } from '../SettingsPage';
import './close-account.css';

/**
 * Passed to `openContract` as it is, to choose the text behind the link.
 */
const closingNotice = 400004;

/**
 * Each sentence is also the React key of its list item, so no two may be the same.
 */
const consequences = [
  '您将无法继续使用此账户登录NuvarelAPP，公众号，微信小程序等Nuvarel平台。',
  '您钱包中的余额，将自动清空。',
  '您在平台发布的内容将解除绑定。',
  '您在平台绑定的患者信息、患者病历、处方等将解除绑定。',
];

/** What closing the account means. The customer service does it, on the phone. */
export function PageCloseAccountDone() {
  return (
    <SettingsPage title="注销账户">
      <p className="close-account-warning">
        {WidgetImage.asset('images/common_tip.png')}
        注销账户后将无法操作，请您慎重操作。
      </p>
      <main className="page-cards">
        <section className="detail-card close-account-notice">
          <h2>注销提示</h2>
          <ul>
            {consequences.map((text) => (
              <li key={text}>{text}</li>
            ))}
          </ul>
          客服电话：{settings.servicePhone.shown}
        </section>
        <div className="page-submit">
          {WidgetButton.getBtnOldNormal(showHelpPhone, '联系客服注销账户', { textColor: 'var(--red)', bgColor: '#fff' })}
        </div>
      </main>
      <footer className="close-account-consent">
        {WidgetImage.asset('images/common_checkbox_selected.png')}
        <p>
          确认注销表示您已阅读以上内容并同意
          <button type="button" className="finger-room" onClick={() => void openContract(closingNotice)}>
            《Nuvarel注销账户须知》
          </button>
        </p>
      </footer>
    </SettingsPage>
  );
}
