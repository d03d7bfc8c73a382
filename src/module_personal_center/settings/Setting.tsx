/*
 * Lists the app's settings as rows that open further pages, clear the cache or sign the doctor
 * out. The rows with data of their own are small components, so a tenant or cache size that
 * arrives later redraws only its row. Clearing the cache and signing out both ask for confirmation
 * before anything happens.
 */
import { useEffect, useState } from 'react';
import { ConfigGlobal } from '@/core/config';
import { logger } from '@/core/log/logger';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { CacheUtil } from '@/core/utils/CacheUtil';
import { requestReview } from '@/platform/appReview';
import { isIos } from '@/platform/platform';
import { askFirst } from '@/ui_kit';
import { useLongPress } from '@/ui_kit/gestures/useLongPress';
import { useCurrentTenant } from './accounts/useCurrentTenant';
import { logOut } from './logOut';
import { PushSettingPage } from './notifications/PushSettingPage';
import { SettingRow } from './SettingRow';
import { SettingsPage } from './SettingsPage';

/** Production goes without a word. */
const environments: Record<number, string> = { 1: 'dev', 2: 'test', 4: 'test2' };

/**
 * The version and environment come straight from the global configuration. An `onlineType` absent
 * from `environments` gives an undefined tip, which the row shows as empty.
 */
export function Setting() {
  return (
    <SettingsPage title="设置">
      <main className="page-cards">
        <TenantCard />
        <h2>Nuvarel·互联网医院设置</h2>
        <div className="row-card">
          <CacheRow />
          <SettingRow title="版本号" tip={`V${ConfigGlobal.appVersionName}`} />
          <SettingRow title="关于Nuvarel" tip={environments[ConfigGlobal.onlineType]} onTap={() => void nav.push('/about')} />
          {isIos && <SettingRow title="求好评" onTap={() => void requestReview().catch(logger.error)} />}
          <SettingRow title="消息设置" onTap={() => nav.openPage(() => <PushSettingPage />)} />
          <SettingRow
            title="账户注销"
            subtitle="提交申请，删除所有数据，永久注销账号"
            onTap={() => void nav.push('/pageCloseAccountTip')}
          />
        </div>
        <button type="button" className="log-out" onClick={confirmLogOut}>
          退出当前账号
        </button>
        <DeveloperEntry route="/page_test_proxy" />
        <DeveloperEntry route="/pageTestMe" />
      </main>
    </SettingsPage>
  );
}

/** Only for a doctor who works for several hospitals. */
function TenantCard() {
  const { name, orderCount } = useCurrentTenant();
  // The name is empty until the accounts have arrived, when the request fails and when there are
  // fewer than two of them, so the card stays away in all these cases.
  if (!name) return null;
  return (
    <div className="row-card">
      <SettingRow title="租户名称" tip={name} redCount={orderCount} onTap={() => void nav.push('/pageMeAccountList')} />
    </div>
  );
}

function CacheRow() {
  // Empty until the first measurement arrives, so the row appears at once without a size.
  const [size, setSize] = useState('');
  useEffect(() => void CacheUtil.getTotalCache().then(setSize), []);
  const clear = async () => {
    await CacheUtil.clearCache();
    // Measured again after the clearing, so the row shows what is really left and not an assumed
    // zero.
    setSize(await CacheUtil.getTotalCache());
  };
  // `clear()` is called inside the callback, so its work starts only when the doctor confirms, and
  // the overlay then gets the running promise.
  const askToClear = () => askFirst('确认清除缓存吗?', () => void overlay.during(clear()));
  return <SettingRow title="清除缓存" subtitle="包括：图片、视频、搜索历史" tip={size} onTap={askToClear} />;
}

/**
 * `logOut` can still stop when the server doesn't answer, so confirming alone doesn't end the
 * session.
 */
const confirmLogOut = () => askFirst('退出登录', () => void logOut());

/** Nothing to see: a long press opens a page for developers. */
function DeveloperEntry({ route }: { route: string }) {
  // The hook's result is spread onto the element, so the gesture needs no visible content.
  return <div className="developer-entry" {...useLongPress(() => void nav.push(route))} />;
}
