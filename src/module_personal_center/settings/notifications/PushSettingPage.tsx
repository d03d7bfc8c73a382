import { useEffect, useState } from 'react';
import { PermissionUtil } from '@/base_business/phone/permissions/PermissionUtil';
import { nav } from '@/core/navigation';
import { onAppState } from '@/platform/appState';
import { push } from '@/platform/push';
import { SettingsPage } from '../SettingsPage';
import { SettingRow } from '../SettingRow';
import { PushDetailSettingPage } from './PushDetailSettingPage';

const switchedOff = '未开启，去"设置"修改';

/** Whether notifications reach the doctor: what the phone allows, and what the server sends. */
export function PushSettingPage() {
  return (
    <SettingsPage title="消息设置">
      <main className="page-cards">
        <div className="row-card">
          <SettingRow title="消息系统通知" tip={useNotificationStatus()} onTap={() => void PermissionUtil.openSystemAppSettings()} />
          <SettingRow title="消息接收管理" onTap={() => nav.openPage(() => <PushDetailSettingPage />)} />
        </div>
      </main>
    </SettingsPage>
  );
}

/** Asked anew whenever the doctor comes back to the app, perhaps from the phone's settings. */
function useNotificationStatus(): string {
  const [status, setStatus] = useState('');
  useEffect(() => {
    const read = () =>
      void push.isNotificationEnabled().then(
        (isEnabled) => setStatus(isEnabled ? '已开启' : switchedOff),
        () => setStatus(switchedOff),
      );
    read();
    return onAppState((isActive) => isActive && read());
  }, []);
  return status;
}
