/*
 * Lets the user pick one account from a list of tenants. The choice is kept here as an index into
 * `accounts` and leaves the dialog through either button; the caller does the closing and the
 * signing in.
 */
import { useState } from 'react';
import type { UserBaseModel } from '@/api_repository/models';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import './accountDialogs.css';

interface Props {
  /**
   * Should not be empty: confirming would still report index 0.
   */
  accounts: UserBaseModel[];
  onConfirm: (index: number) => void;
  /**
   * Receives the currently ticked index too, not a sign that nothing was chosen.
   */
  onCancel: (index: number) => void;
}

/** A doctor who works for several tenants enters as one of them. */
export function AccountMultipleDialog({ accounts, onConfirm, onCancel }: Props) {
  // The first account is ticked from the start, so confirming without a tap yields 0. Tapping the
  // third row only moves the tick to 2; nothing is reported until a button is pressed.
  const [selected, setSelected] = useState(0);
  return (
    <section className="account-dialog">
      <h2 className="account-dialog-title">选择租户</h2>
      <p className="account-dialog-hint">您的账号绑定了多个租户，请选择</p>
      <div className="account-dialog-list" role="radiogroup" aria-label="选择租户">
        {accounts.map((account, index) => (
          <button
            key={index}
            type="button"
            role="radio"
            aria-checked={index === selected}
            className="account-dialog-item"
            onClick={() => setSelected(index)}
          >
            <span>{account.tenantName}</span>
            {index === selected && WidgetImage.asset('images/common_check_green.png')}
          </button>
        ))}
      </div>
      <footer className="account-dialog-buttons">
        <button type="button" onClick={() => onCancel(selected)}>
          取消
        </button>
        <button type="button" className="account-dialog-confirm" onClick={() => onConfirm(selected)}>
          确定
        </button>
      </footer>
    </section>
  );
}
