/*
 * Makes a chart point from a time in milliseconds and a value, adding the day's label.
 */
import { TimeUtil } from '@/core/utils/TimeUtil';
import type { LineContentData } from './charts/ChartNumbersLine';

export const pointOf = (time: number, value: number): LineContentData => ({ time, day: TimeUtil.getNowTimeFormat7(time), value });
