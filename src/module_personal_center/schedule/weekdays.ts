/** By `cycleValue`, which counts from 1 for Monday to 7 for Sunday. */
export const weekdays = [1, 2, 3, 4, 5, 6, 7] as const;

/** 周一 */
export const weekdayName = (cycleValue: number): string => `周${'一二三四五六日'.charAt(cycleValue - 1)}`;
