import './task-list.css';

const names = ['今天', '明天', '后天'];

/** Says of the next three days which one it is; nothing of any other. */
export function ThreeDayCheck({ days = -1 }: { days?: number }) {
  return names[days] && <span className="three-day-check" data-today={days === 0}>{names[days]}</span>;
}
