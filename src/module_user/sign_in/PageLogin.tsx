/*
 * Signs a doctor in with a phone number and an SMS code, or leads to the password login. The text
 * controllers, the captcha state and the cubit live as long as the page. sendCode asks the server
 * for a message, and a refusal may bring up the captcha through `captcha.follow`. Submitting goes
 * through useSignIn, which checks the entries before `cubit.login` runs.
 */
import { useEffect, useState } from 'react';
import { askForAgreement } from '@/base_business/doctor/contracts/askForAgreement';
import { useOwned } from '@/core/bloc';
import { nav, useBackHandler, useRoute } from '@/core/navigation';
import { isAndroid } from '@/platform/platform';
import { BackControl } from '@/ui_kit/bars/TitleWidget';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { CommonListItem } from '@/ui_kit/lists/CommonListItem';
import { CountdownController } from '@/ui_kit/lists/CountdownController';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';
import { AgreementRichView } from './AgreementRichView';
import { CaptchaRow, CaptchaState } from './CaptchaRow';
import { LoginCubit, SmsPurpose } from './LoginCubit';
import { isPhoneNumber } from './phone';
import { offerUpdate } from './offerUpdate';
import { PhoneField } from './PhoneField';
import { SignInForm } from './SignInForm';
import { useSignIn } from './useSignIn';
import './PageLogin.css';

/** The caller that wants the doctor back when he leaves: the pages for visitors. */
const fromWelcome = 100;

/** The form comes first, then the question whether there is a newer app. */
const versionCheckDelayMs = 300;

export function PageLogin({ jumpType = 0 }: { jumpType?: number }) {
  const route = useRoute();
  const cubit = useOwned(() => new LoginCubit());
  const [phone] = useState(() => new TextEditingController());
  const [code] = useState(() => new TextEditingController());
  const [invitation] = useState(() => new TextEditingController());
  const [captcha] = useState(() => new CaptchaState());
  const countdown = useOwned(() => new CountdownController());
  // Starts false on every visit, so useSignIn turns submitting away until the agreement is ticked.
  const [isAgreed, setAgreed] = useState(false);

  useEffect(() => {
    askForAgreement();
    const later = setTimeout(() => void offerUpdate(route), versionCheckDelayMs);
    // Leaving within the delay cancels the question about an update; once offerUpdate has started,
    // this no longer stops it.
    return () => clearTimeout(later);
  }, [route]);

  const sendCode = async () => {
    if (countdown.isRunning) return;
    if (!isPhoneNumber(phone.text)) {
      ToastUtil.show('请输入正确的手机号');
      return;
    }
    captcha.belongTo(phone.text);
    // Started before the request, so that a second tap meanwhile is ignored; a failed request
    // stops it again, and the doctor can retry at once.
    countdown.restart();
    // An empty captcha field goes out as null. With a refusal code from 1043 to 1046, `follow`
    // shows the captcha with a new picture and an empty field.
    const isSent = await cubit.sendMessage(phone.text, captcha.answer, SmsPurpose.signIn, route, captcha.follow);
    if (isSent) captcha.renew();
    else countdown.stop();
  };

  const signIn = useSignIn({ isAgreed, phone, secret: code, complaint: '请输入验证码' }, () =>
    cubit.login(phone.text, code.text, null, invitation.text, route),
  );

  const openPasswordLogin = async () => {
    const known = await nav.push<string>('/login_password');
    // LoginCubit closes the asking page with the phone number when the server insists on an SMS
    // code. Closing without a result leaves the number typed here untouched.
    if (known) phone.setText(known);
  };

  return (
    <main className="page-login">
      {jumpType === fromWelcome && <BackControl isDark className="page-login-back" />}
      {isAndroid && jumpType !== fromWelcome && <LeavesAppOnBack />}
      <h1 className="sign-in-heading">
        欢迎登录<em>Nuvarel</em>
      </h1>
      <SignInForm submitText="登录" onSubmit={signIn}>
        <PhoneField controller={phone} />
        <CaptchaRow state={captcha} />
        {CommonListItem.listItemValidateCode(code, countdown, () => void sendCode())}
        {CommonListItem.listItemOnlyTextFiled(invitation, '请输入邀请码（选填）', 8)}
        <AgreementRichView onChecked={setAgreed} />
      </SignInForm>
      <button type="button" className="page-login-password" onClick={() => void openPasswordLogin()}>
        密码登录
      </button>
      <footer className="page-login-company">Nuvarelco</footer>
    </main>
  );
}

/** Whatever lies below belongs to a doctor who has signed out. */
function LeavesAppOnBack() {
  // Hooks can't be called conditionally, so this one has a component of its own, which the page
  // renders or leaves out.
  useBackHandler(() => {
    nav.onLeaveApp();
    return true;
  });
  return null;
}
