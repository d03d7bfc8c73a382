import { twoDigits } from '@/core/utils/twoDigits';

export type ServiceType = 'appointment' | 'inquiry';

const hourSeconds = 3600;

/** Whole minutes: the seconds are left out, never rounded into them. */
export function remainingText(service: ServiceType, seconds: number): string {
  const hours = Math.floor(seconds / hourSeconds);
  const minutes = `${twoDigits(Math.floor((seconds % hourSeconds) / 60))}分`;
  if (service === 'inquiry') return `医生已接诊，剩余问诊时间${hours}小时${minutes}`;
  const time = hours > 24 ? `${Math.floor(hours / 24)}天${hours % 24}小时` : `${hours}小时`;
  return `${time}${minutes}后开始`;
}
