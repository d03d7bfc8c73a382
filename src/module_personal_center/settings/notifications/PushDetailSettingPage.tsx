/*
 * Shows one switch for push messages and keeps it in step with the server. A tap sends the
 * opposite setting, a success triggers a new read, and the value read moves the switch through the
 * observer.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useOwned } from '@/core/bloc';
import { CommonListItem } from '@/ui_kit';
import { SettingsPage } from '../SettingsPage';
import { NotificationController, PushSwitch } from './NotificationController';
import './PushDetailSettingPage.css';

/** The switch shows what the server has stored, so it moves only once that has been read again. */
export const PushDetailSettingPage = observer(function PushDetailSettingPage() {
  const controller = useOwned(() => new NotificationController());
  useEffect(() => void controller.getMsmSwitch(), [controller]);
  // When the change fails, the callback never runs and the switch keeps its place, so there is
  // nothing to undo.
  const toggle = (isOn: boolean) =>
    void controller.setMsmSwitch(isOn ? PushSwitch.on : PushSwitch.off, () => void controller.getMsmSwitch());
  return (
    <SettingsPage title="消息接收管理">
      <p className="push-detail-hint">下列项目关闭后，将不再收到对应类型的手机推送消息</p>
      <main className="page-cards">
        <h2>订阅互动</h2>
        <div className="row-card">{CommonListItem.listItemWithSwitch(toggle, controller.pushSwitch === PushSwitch.on)}</div>
      </main>
    </SettingsPage>
  );
});
