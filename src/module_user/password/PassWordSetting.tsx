/*
 * Takes a new password twice and submits it with the token that permits the change. The button
 * becomes ready when both fields are filled, `complaintAbout` then checks the contents, and only a
 * pair without complaint reaches the cubit, which also gets the route.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { secretComplaints } from '@/base_business/forms/sent_once/secretComplaints';
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';
import { LoginCubit } from '../sign_in/LoginCubit';
import { PasswordField } from '../sign_in/PasswordField';
import { PlainPage } from '../sign_in/PlainPage';
import { SignInForm } from '../sign_in/SignInForm';
import { complaintAbout } from './passwordRules';

interface Props {
  /** Allows one change of the password. */
  pwdToken?: string;
}

export const PassWordSetting = observer(function PassWordSetting({ pwdToken = '' }: Props) {
  const route = useRoute();
  const cubit = useOwned(() => new LoginCubit());
  const [password] = useState(() => new TextEditingController());
  const [repeated] = useState(() => new TextEditingController());
  // Created once and kept across renders, so repeated attempts on this page use the same instance.
  const [complaintOf] = useState(() => secretComplaints('登录密码'));
  // Read during render, so the observer updates the button while the user types. It asks only for
  // text in both fields; the password rules are applied on submission.
  const isComplete = password.text !== '' && repeated.text !== '';

  const setPassword = () => {
    if (!isComplete) return;
    // Entering "abcdef12" twice passes the checks for equality, length, digit and lowercase, then
    // fails for want of a capital letter: the toast says so and nothing is sent.
    const complaint = complaintAbout(password.text, repeated.text);
    if (complaint) ToastUtil.show(complaint);
    else void cubit.changePassword(password.text, repeated.text, pwdToken, route, complaintOf);
  };

  return (
    <PlainPage title="设置密码">
      <h1 className="sign-in-heading sign-in-heading-explained">设置登录密码</h1>
      <p className="sign-in-explanation">为保障您的账号和资金安全，请输入8-20位密码，必须输入大写字母、小写字母和数字。</p>
      <SignInForm submitText="立即登录" isReady={isComplete} onSubmit={setPassword}>
        <PasswordField controller={password} hint="请输入密码" autoComplete="new-password" alwaysClearable />
        <PasswordField controller={repeated} hint="请再次输入密码" autoComplete="new-password" alwaysClearable />
      </SignInForm>
    </PlainPage>
  );
});
