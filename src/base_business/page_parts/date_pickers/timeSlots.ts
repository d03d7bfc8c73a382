import { twoDigits } from '@/core/utils/twoDigits';

/** The 48 half hours of a day: 00:00, 00:30 … 23:30. */
export const timeSlots: readonly string[] = Array.from({ length: 48 }, (_, slot) => `${twoDigits(slot >> 1)}:${slot % 2 ? '30' : '00'}`);

/** The end of the day counts as its last half hour; what is no half hour gives -1. */
export const indexOfSlot = (text: string): number => timeSlots.indexOf(text === '24:00' ? '23:30' : text);

export function spokenSlot(index: number): string {
  const part = index < 24 ? '上午' : index < 36 ? '下午' : '晚上';
  return `${part}${timeSlots[index]}`;
}
