/*
 * Exercises signing on Android through a simulated native bridge. The hoisted block sets up the
 * globals that the app's modules find when they load. What the app sends gathers in the heard
 * list, while say and phone.show bring calls and app states in from the phone's side. The tests
 * share this bridge and the app's navigation.
 */
import { beforeAll, expect, test, vi } from 'vitest';

interface Call {
  channel: string;
  method: string;
  argument: unknown;
}

/** The phone's side of the channels; it has to be there before the app's first import. */
const phone = vi.hoisted(() => {
  // The call and show fields hold nothing until the app adds its listeners through nativeCallback,
  // so neither can be used before that.
  const side = {
    heard: [] as unknown[],
    call: undefined as unknown as (call: Call & { id: string }) => void,
    show: undefined as unknown as (state: { isActive: boolean }) => void,
  };
  // Capacitor sends 'promise' methods through nativePromise and 'callback' ones through
  // nativeCallback, which is how a listener gets here.
  const method = (name: string, rtype = 'promise') => ({ name, rtype });
  Object.assign(globalThis, {
    window: { localStorage: {} },
    document: { activeElement: null },
    androidBridge: {},
    Capacitor: {
      PluginHeaders: [
        { name: 'App', methods: [method('addListener', 'callback')] },
        { name: 'Preferences', methods: [method('keys')] },
        { name: 'NativeChannels', methods: [method('invoke'), method('reply'), method('addListener', 'callback')] },
      ],
      // One answer fits both plugins: an empty key list for Preferences and a null result for
      // NativeChannels.
      nativePromise: (_plugin: string, _method: string, options: unknown) => {
        side.heard.push(options);
        return Promise.resolve({ result: null, keys: [] });
      },
      nativeCallback: (plugin: string, _method: string, _options: unknown, listener: never) => {
        if (plugin === 'App') side.show = listener;
        else side.call = listener;
      },
    },
  });
  return side;
});

import { NvrSharePreference } from '@/core/config';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { androidBridge } from '@/platform/MethodChannel';
import { BackRule, ComeType, isSigning, toNativeSignWebView } from './signing';

/**
 * The method name doubles as the call's id, by which its reply can be found among what was heard.
 */
const say = (method: string, argument: unknown) => phone.call({ channel: androidBridge.name, method, argument, id: method });

beforeAll(() => NvrSharePreference.init());

test('the phone signs on a page of its own, while calls still reach the call page', async () => {
  const calls: unknown[] = [];
  const results: number[] = [];
  androidBridge.listen('videoCallNotify', (call) => void calls.push(call));
  toNativeSignWebView('人脸识别', 'https://sign.example/', { canJustGoBack: BackRule.stays, nvrCallbackInt: (result) => results.push(result) });
  // It takes a moment to come, in which a second tap would open another one.
  expect(overlay.isHolding).toBe(true);
  await expect.poll(() => phone.heard).toContainEqual({
    channel: androidBridge.name,
    method: 'toSign',
    argument: '{"title":"人脸识别","url":"https://sign.example/","canJustGoBack":"2"}',
  });

  say('step', 'https://sign.example/step2');
  say('videoCallNotify', 'ringing');
  const passed = 'https://sign.example/?nvrType=face&result=1';
  say('result', passed);
  // The same result comes twice, yet the callback may run only once: results must be [1], not [1,
  // 1].
  say('result', passed);
  await expect.poll(() => phone.heard).toContainEqual({ id: 'result', result: passed });
  expect([results, calls]).toEqual([[1], ['ringing']]);
});

test("a plan's prescription takes the place of the page that it was signed from", () => {
  // Fake timers have to be in place before the result arrives, because the prescription opens only
  // after a delay, which the 3000 ms below run out.
  vi.useFakeTimers();
  nav.reset('/');
  void nav.push('/plan');
  toNativeSignWebView('处方签名', 'https://sign.example/', { pId: 88, comeType: ComeType.plan });
  say('result', 'https://sign.example/?nvrType=doctorSign');
  vi.advanceTimersByTime(3000);
  expect(nav.routes.filter((route) => route.isOpen).map((route) => route.name)).toEqual(['/', '/page_web_view']);
  vi.useRealTimers();
});

test('the phone\'s signing page counts as open until the app is in front again or its face check has ended', () => {
  // Runs as the result arrives, so signing must already count as ended inside the callback, not
  // just after it.
  const nvrCallbackInt = () => expect(isSigning()).toBe(false);
  const open = () => toNativeSignWebView('互联网医院聘用协议', 'https://sign.example/', { nvrCallbackInt });
  open();
  expect(isSigning()).toBe(true);
  // Going inactive is what happens when the signing page covers the app, so it must not count as
  // the end; becoming active again does.
  phone.show({ isActive: false });
  say('step', 'https://sign.example/step2');
  expect(isSigning()).toBe(true);
  phone.show({ isActive: true });
  expect(isSigning()).toBe(false);
  open();
  say('result', 'https://sign.example/?nvrType=face&result=1');
  expect(isSigning()).toBe(false);
});
