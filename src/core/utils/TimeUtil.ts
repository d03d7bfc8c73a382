/*
 * Finds the bounds of local days, compares dates and writes instants as texts. Three small helpers
 * do the work and the static methods choose the moment or the pattern for them. Only `format`
 * replaces 0 or less with the present; the day bounds and the questions take such a value as an
 * instant around or before 1970. Each call reads the clock for itself, so two calls around
 * midnight can fall on different days.
 */
import dayjs from 'dayjs';

/** 0 or less stands for now. */
const format = (millis: number, pattern: string) => (millis > 0 ? dayjs(millis) : dayjs()).format(pattern);
/**
 * dayjs cuts the time off in the local zone, so the result is the phone's midnight and not that of
 * UTC.
 */
const startOfDay = (millis: number) => dayjs(millis).startOf('day').valueOf();
/** The last whole second: the server's days end at 23:59:59.000. */
const endOfDay = (millis: number) => dayjs(millis).endOf('day').startOf('second').valueOf();

/** Instants are milliseconds since the epoch, days and texts follow the phone's time zone. */
export class TimeUtil {
  static currentTimeMillis(): number {
    return Date.now();
  }

  static todayZeroMillis(): number {
    // At 00:30:59 this is the midnight half an hour ago.
    return startOfDay(Date.now());
  }

  static today1159ZeroMillis(): number {
    // The end still lies ahead for nearly the whole day, so the result is normally later than now.
    return endOfDay(Date.now());
  }

  static dayWithZeroMillis(millis: number): number {
    return startOfDay(millis);
  }

  static dayWith1159Millis(millis: number): number {
    return endOfDay(millis);
  }

  /** 2024-03-05 08:07:09 */
  static getNowTimeFormat1({ milliseconds = 0 } = {}): string {
    // The double default allows a call with no argument as well as with `{}`; both give 0 and so
    // the present time.
    return format(milliseconds, 'YYYY-MM-DD HH:mm:ss');
  }

  /** 2024-03-05 08:07 */
  static getNowTimeFormat1IgnoreSS(millis: number): string {
    return format(millis, 'YYYY-MM-DD HH:mm');
  }

  /** 2024.03.05 08:07:09 */
  static getNowTimeFormat2(millis: number): string {
    return format(millis, 'YYYY.MM.DD HH:mm:ss');
  }

  /** 2024-03-05 */
  static getNowTimeFormat3(millis: number): string {
    return format(millis, 'YYYY-MM-DD');
  }

  /** 2024.03.05 */
  static getNowTimeFormatAll(millis: number): string {
    return format(millis, 'YYYY.MM.DD');
  }

  /** 03月05日 */
  static getNowTimeFormat7(millis: number): string {
    return format(millis, 'MM月DD日');
  }

  /** 08:07:09 */
  static getNowTimeFormat8(millis: number): string {
    return format(millis, 'HH:mm:ss');
  }

  /** 03/05 08:07 */
  static getNowTimeFormat10(millis: number): string {
    return format(millis, 'MM/DD HH:mm');
  }

  static isTodayNow(millis: number): boolean {
    // With the unit `day`, year, month and day all have to agree, so the same date of another year
    // doesn't count.
    return dayjs(millis).isSame(dayjs(), 'day');
  }

  static isYesterday(millis: number): boolean {
    // 86,400,000 ms are 24 hours. At 00:30 on 5 March this compares with 4 March, so 23:00 on the
    // 4th is yesterday although it is 90 minutes ago.
    return dayjs(millis).isSame(Date.now() - 86_400_000, 'day');
  }

  /** Seconds since midnight, in whole minutes. */
  static getNowTime8Seconds(): number {
    const now = dayjs();
    // 00:30:59 gives 0 × 3600 + 30 × 60 = 1800. The highest value is 86340, at 23:59.
    return now.hour() * 3600 + now.minute() * 60;
  }
}
