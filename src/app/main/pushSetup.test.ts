/*
 * Checks which address is read from a notification, on Android and elsewhere. The platform is
 * passed in, so both branches run on any machine.
 */
import { expect, test } from 'vitest';
import { redirectOf } from './pushSetup';

/**
 * Wraps a text the way Android delivers it, as JSON inside the extras.
 */
const android = (text: string) => ({ extras: { 'cn.jpush.android.EXTRA': text } });

test.each([
  ['android', android('{"redirectUrl":"https://a/1"}'), true, 'https://a/1'],
  ['android without an address', android('{}'), true, ''],
  ['android with a broken text', android('{redirect'), true, ''],
  ['extras first', { extras: { redirectUrl: 'https://a/2' }, redirectUrl: 'https://a/3' }, false, 'https://a/2'],
  ['the message itself when the extras say nothing', { extras: { redirectUrl: '' }, redirectUrl: 'https://a/3' }, false, 'https://a/3'],
  ['no extras', { redirectUrl: 'https://a/3' }, false, ''],
])('finds where a notification leads: %s', (_, notification, onAndroid, address) => {
  expect(redirectOf(notification, onAndroid)).toBe(address);
});
