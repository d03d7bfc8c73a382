/*
 * Signs a doctor in with phone number and password. The controllers hold the entries, useSignIn
 * checks them on submit, and LoginCubit asks the server and opens what follows. The link to the
 * SMS login only closes this page, without a result.
 */
import { useState } from 'react';
import { useOwned } from '@/core/bloc';
import { nav, useRoute } from '@/core/navigation';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { CommonListItem } from '@/ui_kit/lists/CommonListItem';
import { AgreementRichView } from './AgreementRichView';
import { LoginCubit } from './LoginCubit';
import { PasswordField } from './PasswordField';
import { PhoneField } from './PhoneField';
import { PlainPage } from './PlainPage';
import { SignInForm } from './SignInForm';
import { useSignIn } from './useSignIn';

export function PasswordLogin() {
  const route = useRoute();
  const cubit = useOwned(() => new LoginCubit());
  const [phone] = useState(() => new TextEditingController());
  const [password] = useState(() => new TextEditingController());
  const [invitation] = useState(() => new TextEditingController());
  const [isAgreed, setAgreed] = useState(false);
  // The null stands where the SMS code would go. The route goes along because refusal 10050 makes
  // `login` show an alert, whose button closes this page and hands the phone number to whoever
  // opened it.
  const signIn = useSignIn({ isAgreed, phone, secret: password, complaint: '请输入密码' }, () =>
    cubit.login(phone.text, null, password.text, invitation.text, route),
  );

  return (
    <PlainPage>
      <h1 className="sign-in-heading">密码登录</h1>
      <SignInForm submitText="立即登录" onSubmit={signIn}>
        <PhoneField controller={phone} autoComplete="username" />
        <PasswordField controller={password} hint="请输入密码" autoComplete="current-password" />
        {CommonListItem.listItemOnlyTextFiled(invitation, '请输入邀请码（选填）', 8)}
        <AgreementRichView onChecked={setAgreed} />
      </SignInForm>
      <div className="sign-in-links">
        <button type="button" onClick={() => route.close()}>
          验证码登录
        </button>
        <button type="button" onClick={() => void nav.push('/password_forget')}>
          忘记密码？
        </button>
      </div>
    </PlainPage>
  );
}
