/*
 * A ClearableField for phone numbers, with a numeric keypad and the phoneDigits formatter. It
 * doesn't judge whether the number is complete: useSignIn and sendCode test that with
 * isPhoneNumber.
 */
import { ClearableField } from '@/ui_kit/fields/ClearableField';
import type { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { phoneDigits } from '@/ui_kit/fields/TextInput';

interface Props {
  controller: TextEditingController;
  /** "username" where a password manager should fill in both fields. */
  autoComplete?: string;
}

export function PhoneField({ controller, autoComplete = 'tel-national' }: Props) {
  return (
    <ClearableField
      controller={controller}
      type="tel"
      inputMode="numeric"
      name="phone"
      autoComplete={autoComplete}
      inputFormatters={[phoneDigits]}
      placeholder="请输入您的手机号码"
      aria-label="手机号码"
    />
  );
}
