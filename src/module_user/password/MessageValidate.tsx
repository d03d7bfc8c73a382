/*
 * Asks for the code sent by SMS and lets the user request another one when the countdown has run
 * out. A complete code goes to the cubit together with the route. A new request runs through the
 * captcha state first, and its result code decides whether the countdown starts over.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { VerificationBox, VerificationBoxItemType } from '@/ui_kit/fields/VerificationBox';
import { CountdownController } from '@/ui_kit/lists/CountdownController';
import { CaptchaRow, CaptchaState } from '../sign_in/CaptchaRow';
import { LoginCubit, SmsPurpose } from '../sign_in/LoginCubit';
import { SignInForm } from '../sign_in/SignInForm';
import './MessageValidate.css';

interface Props {
  /**
   * Shown by its last four digits only: 13800001234 appears as 1234.
   */
  phone: string;
  type: SmsPurpose;
}

export const MessageValidate = observer(function MessageValidate({ phone, type }: Props) {
  const route = useRoute();
  const cubit = useOwned(() => new LoginCubit());
  const [captcha] = useState(() => new CaptchaState());
  // Runs from the first render, because the page opens with a code described as already sent.
  const countdown = useOwned(() => new CountdownController({ startsAtOnce: true }));
  // Read during render, so the observer redraws the button on each tick, for instance "(42)"; at 0
  // the number disappears and the button is ready.
  const { seconds } = countdown;

  const verify = (code: string) => {
    if (type !== SmsPurpose.signIn) void cubit.retrievePassword(phone, code, route);
  };

  // `belongTo` comes first, so the captcha is tied to this number before its text is read. A
  // result of 0 hides the captcha and restarts the wait. Any other code goes to `captcha.follow`
  // alone and leaves the countdown at 0, so another attempt is possible at once.
  const sendAgain = () => {
    if (seconds > 0) return;
    captcha.belongTo(phone);
    void cubit.sendMessageAgain(phone, captcha.controller.text, (code) => {
      captcha.follow(code);
      if (code !== 0) return;
      captcha.hide();
      countdown.restart();
    });
  };

  return (
    <main className="message-validate">
      {NvrAppBar.getTitleAppBarNormal({ isWhiteTheme: true })}
      <div className="message-validate-body">
        <h1 className="sign-in-heading sign-in-heading-explained">输入短信验证码</h1>
        <p className="sign-in-explanation">短信验证码已发送至尾号{phone.slice(-4)}的手机</p>
        <div className="message-validate-code">
          <VerificationBox onSubmitted={verify} type={VerificationBoxItemType.underline} />
        </div>
        <SignInForm submitText={`重新获取 ${seconds > 0 ? `(${seconds})` : ''}`} isReady={seconds === 0} onSubmit={sendAgain}>
          <CaptchaRow state={captcha} />
        </SignInForm>
      </div>
    </main>
  );
});
