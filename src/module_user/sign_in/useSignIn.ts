import { useRef } from 'react';
import type { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';
import { recordAgreementDate } from './recordAgreementDate';
import { isPhoneNumber } from './phone';

interface Entries {
  isAgreed: boolean;
  phone: TextEditingController;
  /** The SMS code or the password. */
  secret: TextEditingController;
  /** Said when the secret is missing. */
  complaint: string;
}

/** The sign-in button's work: what is missing is said first, and a second tap waits for the first. */
export function useSignIn({ isAgreed, phone, secret, complaint }: Entries, login: () => Promise<void>): () => void {
  const isBusy = useRef(false);

  const submit = async () => {
    isBusy.current = true;
    await recordAgreementDate();
    await login();
    isBusy.current = false;
  };

  return () => {
    if (isBusy.current) return;
    if (!isAgreed) ToastUtil.show('请先同意《用户协议》《隐私政策》');
    else if (!isPhoneNumber(phone.text)) ToastUtil.show('请输入正确的手机号');
    else if (!secret.text) ToastUtil.show(complaint);
    else void submit();
  };
}
