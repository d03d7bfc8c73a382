/*
 * Lets the doctor pick a reason for leaving and then goes on to the closing notice. Neither the
 * choice nor the text is passed along, so they matter only for the check before the next page.
 */
import { useState } from 'react';
import { nav } from '@/core/navigation';
import { CommonRadio, TextEditingController, TextInput, ToastUtil, WidgetButton } from '@/ui_kit';
import { SettingsPage } from '../SettingsPage';
import './close-account.css';

const reasons = ['隐私安全考虑', '不想再接到Nuvarel消息', '工作单位不允许', '账号被盗用', '不想用NuvarelAPP了', '其他'];
/**
 * Radio values count from 1, so the length, 6, is the value of the last reason. '其他' must
 * therefore stay at the end of the list.
 */
const other = reasons.length;

/** Asks why the doctor wants to go. The answer stays here. */
export function PageCloseAccountTip() {
  const [reason, setReason] = useState(1);
  // The initializer runs once, so the same controller keeps the text across renders.
  const [text] = useState(() => new TextEditingController());
  const goOn = () => {
    // Text is required for the last reason only; the other five go on with an empty field.
    if (reason === other && !text.text) ToastUtil.show('请输入内容');
    else void nav.replace('/pageCloseAccountDone');
  };
  return (
    <SettingsPage title="注销账户">
      <main className="page-cards">
        <div className="detail-card close-account">
          <h2>请问您注销账户的原因是什么？</h2>
          <div role="radiogroup">
            {reasons.map((label, index) => (
              <CommonRadio key={label} value={index + 1} groupValue={reason} label={label} onChanged={setReason} />
            ))}
          </div>
          <TextInput multiline controller={text} enterKeyHint="done" placeholder="请输入内容" aria-label="请输入内容" />
        </div>
        <div className="page-submit">{WidgetButton.getBtnOldNormal(goOn, '下一步')}</div>
      </main>
    </SettingsPage>
  );
}
