import { logger } from '@/core/log/logger';
import { launchUrl } from '@/platform/launchUrl';

/** Hands a number to the phone's dialler. It may be a patient's, so it stays out of the log. */
export function dial(number: string): void {
  try {
    launchUrl(`tel:${number}`);
  } catch {
    logger.info('拨号失败');
  }
}
