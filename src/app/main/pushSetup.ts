/*
 * Connects the app to the push service and opens the web page that a notification names. Listeners
 * are attached before the setup, and the registration id is fetched and uploaded on the side. A
 * failing setup is only logged, so the app goes on without push. The notification's address comes
 * from redirectOf, and an empty one opens nothing.
 */
import { ConfigGlobal, session } from '@/core/config';
import { logger } from '@/core/log/logger';
import { nav, openWhenCalm } from '@/core/navigation';
import { isObject } from '@/core/records/fields';
import { settings } from '@/core/settings';
import { NotificationController } from '@/module_personal_center/settings/notifications/NotificationController';
import { isAndroid, isIos } from '@/platform/platform';
import { push, type PushNotification } from '@/platform/push';

let stopListening = () => undefined as void;

/** Every main page sets the push service up anew; only the newest one's listeners stay. */
export async function setUpPush(): Promise<void> {
  // Runs with the next two lines before the first await, so even two quick calls leave one set of
  // listeners. Two sets would open the same page twice.
  stopListening();
  const stops = [push.onReceive(showBadge), push.onOpen(openNotification), session.onEnd(clearBadge)];
  stopListening = () => stops.forEach((stop) => stop());
  try {
    await push.setAuth(true);
    await push.setup({
      appKey: settings.pushAppKey,
      channel: 'developer-default',
      production: ConfigGlobal.onlineType === 3,
      debug: false,
    });
    if (isIos) await push.applyPushAuthority();
    // The id may take long or never come; the notification that started the app doesn't wait for it.
    void keepRegistrationId().catch((error: unknown) => logger.info('no push registration', error));
    // On iOS the notification that started the app is asked for here; its page waits until
    // openWhenCalm lets it open.
    const launchedBy = isIos ? await push.getLaunchAppNotification() : null;
    if (launchedBy) await openWhenCalm(() => openRedirect(redirectOf(launchedBy)));
  } catch (error) {
    logger.info('no push service', error);
  }
}

async function keepRegistrationId(): Promise<void> {
  // Stored before the upload, so the id is kept even if the upload fails.
  ConfigGlobal.pushRegistrationId = await push.getRegistrationID();
  logger.info('push registration id', ConfigGlobal.pushRegistrationId);
  const notifications = new NotificationController();
  const device = await notifications.getDevice();
  device.registrationId = ConfigGlobal.pushRegistrationId;
  await notifications.uploadDeviceInfo(device);
}

function showBadge(): void {
  void push.setBadge(ConfigGlobal.homeMenuBadgeCount).catch(logger.error);
}

/** The number on the app's icon is one doctor's. */
function clearBadge(): void {
  void push.setBadge(0).catch((error: unknown) => logger.info('no badge', error));
}

function openNotification(notification: PushNotification): void {
  showBadge();
  openRedirect(redirectOf(notification));
}

function openRedirect(address: string): void {
  logger.info('通知跳转链接：', address);
  if (address) void nav.push('/page_web_view', { title: '', url: address });
}

/** Android hides the sender's own keys in a JSON text of its extras. */
export function redirectOf(notification: PushNotification, onAndroid = isAndroid): string {
  const { extras } = notification;
  if (!extras) return '';
  // An empty or non-text address in the extras falls through to the message's own. Without any
  // extras that one isn't looked at.
  if (!onAndroid) return textOf(extras.redirectUrl) || textOf(notification.redirectUrl);
  try {
    const inner: unknown = JSON.parse(textOf(extras['cn.jpush.android.EXTRA']) || '{}');
    // Valid JSON may still be null or a number, which has no fields to read.
    return isObject(inner) ? textOf(inner.redirectUrl) : '';
  } catch (error) {
    logger.error('unreadable notification', error);
    return '';
  }
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
