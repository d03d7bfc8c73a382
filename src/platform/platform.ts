import { Capacitor } from '@capacitor/core';

/** "web" is any browser, also the phone's own. */
const platform = Capacitor.getPlatform() as 'android' | 'ios' | 'web';
export const isAndroid = platform === 'android';
export const isIos = platform === 'ios';
export const isPhone = isAndroid || isIos;
