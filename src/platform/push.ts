/*
 * Gives typed functions over one shared method channel: calls go out by method name, and two kinds
 * of event come back to listeners. Answers and events arrive untyped and are cast here without a
 * check of their shape.
 */
import { MethodChannel } from './MethodChannel';

export interface PushNotification {
  extras?: Record<string, unknown>;
  redirectUrl?: string;
}

interface Setup {
  appKey: string;
  channel: string;
  production: boolean;
  debug: boolean;
}

const channel = new MethodChannel('push');

/** The push service's SDK on the phone. A browser has none, so there every call fails and no event comes. */
export const push = {
  setAuth: (isOn: boolean) => channel.invoke('setAuth', isOn),
  setup: (options: Setup) => channel.invoke('setup', options),
  applyPushAuthority: () => channel.invoke('applyPushAuthority', { sound: true, alert: true, badge: true }),
  // A null or undefined answer becomes an empty string, so a missing ID never reaches the caller
  // as null.
  getRegistrationID: async () => ((await channel.invoke('getRegistrationID')) as string | null) ?? '',
  getLaunchAppNotification: async () => (await channel.invoke('getLaunchAppNotification')) as PushNotification | null,
  // Only a literal true counts as enabled; an answer of 1 or null gives false.
  isNotificationEnabled: async () => (await channel.invoke('isNotificationEnabled')) === true,
  openSettingsForNotification: () => channel.invoke('openSettingsForNotification'),
  setBadge: (count: number) => channel.invoke('setBadge', count),
  onReceive: (listener: (notification: PushNotification) => void) =>
    channel.listen('onReceiveNotification', (notification) => listener(notification as PushNotification)),
  onOpen: (listener: (notification: PushNotification) => void) =>
    channel.listen('onOpenNotification', (notification) => listener(notification as PushNotification)),
};
