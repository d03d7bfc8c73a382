/*
 * A ClearableField for passwords, whose hint is both the placeholder and the spoken label.
 */
import { ClearableField } from '@/ui_kit/fields/ClearableField';
import type { TextEditingController } from '@/ui_kit/fields/TextEditingController';

interface Props {
  controller: TextEditingController;
  hint: string;
  /**
   * Tells a password manager whether to fill in a stored password or offer a new one.
   */
  autoComplete: 'current-password' | 'new-password';
  alwaysClearable?: boolean;
}

export function PasswordField({ controller, hint, autoComplete, alwaysClearable }: Props) {
  return (
    <ClearableField
      controller={controller}
      type="password"
      autoComplete={autoComplete}
      placeholder={hint}
      aria-label={hint}
      alwaysClearable={alwaysClearable}
    />
  );
}
