/*
 * First step of recovering a password: takes a phone number and has a code sent to it. The number
 * is checked locally, then the captcha is tied to it, and the cubit sends the request with the
 * route and the captcha's callback.
 */
import { useState } from 'react';
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';
import { CaptchaRow, CaptchaState } from '../sign_in/CaptchaRow';
import { LoginCubit, SmsPurpose } from '../sign_in/LoginCubit';
import { isPhoneNumber } from '../sign_in/phone';
import { PhoneField } from '../sign_in/PhoneField';
import { PlainPage } from '../sign_in/PlainPage';
import { SignInForm } from '../sign_in/SignInForm';

export function PageForgetPassword() {
  const route = useRoute();
  const cubit = useOwned(() => new LoginCubit());
  const [phone] = useState(() => new TextEditingController());
  const [captcha] = useState(() => new CaptchaState());

  const sendCode = async () => {
    // A malformed number ends here, before the captcha is touched or a request is made.
    if (!isPhoneNumber(phone.text)) {
      ToastUtil.show('请输入正确的手机号');
      return;
    }
    captcha.belongTo(phone.text);
    // `follow` is passed without its object, so it has to work detached from `captcha`. The
    // purpose marks the code as one for a forgotten password.
    const isSent = await cubit.sendMessage(phone.text, captcha.answer, SmsPurpose.forgottenPassword, route, captcha.follow);
    // After a failure the captcha stays as `follow` left it.
    if (isSent) captcha.renew();
  };

  return (
    <PlainPage>
      <h1 className="sign-in-heading">找回密码</h1>
      <SignInForm submitText="获取验证码" onSubmit={() => void sendCode()}>
        <PhoneField controller={phone} />
        <CaptchaRow state={captcha} />
      </SignInForm>
    </PlainPage>
  );
}
