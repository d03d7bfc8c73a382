/*
 * Stores a proxy address and an environment number in the preferences, and shows the current setup
 * in a status line. Input stays in component state until a save button writes it, and saving and
 * clearing both answer with a toast. The clear buttons overwrite the stored values instead of
 * removing their keys.
 */
import { useState } from 'react';
import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { S } from '@/core/screen';
import { CommonRadio, NvrAppBar, ToastUtil, WidgetButton, WidgetText } from '@/ui_kit';
import './TestProxyConfigPage.css';

/**
 * The position gives the number that is stored: 1, 2 and 3 in this order. Reordering the names
 * would change what a saved number means.
 */
const environments = ['开发环境', '测试环境', '线上环境'];

const grey = (text: string, onTap: () => void) =>
  WidgetButton.getBtnNormal('#E0E0E0', WidgetText.getTextNormal(text, { color: 'var(--text)', fontSize: S(14) }), onTap, { radius: 8 });
const green = (text: string, onTap: () => void) =>
  WidgetButton.getBtnNormal('var(--green)', WidgetText.getTextNormal(text, { fontSize: S(14) }), onTap, { radius: 16 });

const saved = () => ToastUtil.show('save success,please restart.');
const cleared = () => ToastUtil.show('clear success,please restart.');

/** Developers choose a proxy and an environment here; both hold from the app's next start. */
export function TestProxyConfigPage() {
  // Holds the address with the port already attached: typing "host" makes it "host:8888". Spaces
  // around the input are cut off first.
  const [proxyAddress, setProxyAddress] = useState('');
  // Read once at mount and then kept up by storeProxy, so the status line shows a newly saved
  // proxy without another read.
  const [storedProxy, setStoredProxy] = useState(() => NvrSharePreference.getStringCache('test_proxy') ?? '');
  // Selects the first environment at mount; a tap on a radio button changes this state alone, and
  // nothing is stored before saving.
  const [selectedEnvironment, setSelectedEnvironment] = useState(1);

  const storeProxy = (address: string) => {
    NvrSharePreference.setStringCache('test_proxy', address);
    setStoredProxy(address);
  };
  const storeEnvironment = (type: number) => NvrSharePreference.setIntCache('online_type', type);

  return (
    <div className="proxy-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '后门', isWhiteTheme: true })}
      <main className="proxy-page-body">
        <p>注意：仅Debug模式可以设置代理。</p>
        <p>{`isRelease:${import.meta.env.PROD} onLine:${ConfigGlobal.onlineType}  proxy:${storedProxy}`}</p>
        <input
          type="text"
          inputMode="url"
          autoCapitalize="off"
          placeholder="192.168.1.1"
          aria-label="192.168.1.1"
          onChange={(event) => setProxyAddress(`${event.target.value.trim()}:8888`)}
        />
        {grey('极光Token', () => undefined)}
        <input type="text" aria-label="极光Token" defaultValue={ConfigGlobal.pushRegistrationId} />
        {grey(' save proxy', () => {
          storeProxy(proxyAddress);
          saved();
        })}
        {grey(' clear proxy', () => {
          storeProxy('');
          cleared();
        })}
        <h2>运行环境配置：</h2>
        <div className="proxy-page-environments" role="radiogroup">
          {environments.map((name, index) => (
            <CommonRadio key={name} label={name} value={index + 1} groupValue={selectedEnvironment} onChanged={setSelectedEnvironment} />
          ))}
        </div>
        {green('保存', () => {
          storeEnvironment(selectedEnvironment);
          saved();
        })}
        {green('清空', () => {
          // The number -1 lies outside the range 1 to 3 that the radio buttons give, so it can't
          // be mistaken for a chosen environment.
          storeEnvironment(-1);
          cleared();
        })}
      </main>
    </div>
  );
}
