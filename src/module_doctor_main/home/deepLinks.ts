/*
 * Passes the link that launched the app, and those that arrive while it runs, to one handler. That
 * handler turns the query into parameters, and SchemaHelper answers with the data for an
 * appointment page or a message for a toast. A flag of the module has the launch link handled
 * once, however often following starts.
 */
import { SchemaHelper } from '@/module_doctor_main/home/SchemaHelper';
import { logger } from '@/core/log/logger';
import { nav, openWhenCalm } from '@/core/navigation';
import { queryOf } from '@/core/utils/queryOf';
import { launchLink, onLink } from '@/platform/links';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';

const launchDelayMs = 2000;
let isLaunchLinkHandled = false;

/** Opens what links into the app name, the one that started it included. Returns how to stop. */
export function followDeepLinks(): () => void {
  if (!isLaunchLinkHandled) {
    isLaunchLinkHandled = true;
    void openLaunchLink();
  }
  return onLink(openLink);
}

async function openLaunchLink(): Promise<void> {
  try {
    const link = await launchLink();
    if (link) setTimeout(() => void openWhenCalm(() => openLink(link)), launchDelayMs);
    else logger.info('no initial uri');
  } catch (error) {
    logger.error('failed to get initial uri', error);
  }
}

function openLink(link: string): void {
  const query = queryOf(link);
  // Values are kept as lists, so that a repeated key loses nothing: a=1&a=2 becomes a: ['1', '2'].
  const parameters = Object.fromEntries([...query.keys()].map((key) => [key, query.getAll(key)]));
  SchemaHelper.openApp(parameters, ({ data, msg }) => {
    if (data) void nav.push('PageAppointmentDetail', { orderItemEntity: data });
    else ToastUtil.show(msg);
  });
}
