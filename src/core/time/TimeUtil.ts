/*
 * Answers questions about days and writes instants as texts, with dayjs doing the calendar work.
 * The text methods go through `timeOf`, which turns 0 and negative values into the present moment.
 * The day methods and the questions take their argument literally, so 0 is a moment in 1970 for
 * them. Nothing is kept between calls; the clock is read anew each time.
 */
import dayjs, { type Dayjs } from 'dayjs';

/**
 * 24 × 60 × 60 × 1000.
 */
const dayMillis = 86_400_000;

/** Nothing and less mean now. */
const timeOf = (milliseconds: number): Dayjs => (milliseconds > 0 ? dayjs(milliseconds) : dayjs());
/**
 * Compares calendar dates: 23:00 and 01:00 are two hours apart but on different days.
 */
const isSameDate = (one: Dayjs, other: Dayjs) => one.isSame(other, 'day');

/** Instants are milliseconds since the epoch, dates are those of the phone's time zone. */
export class TimeUtil {
  static currentTimeMillis(): number {
    return Date.now();
  }

  static todayZeroMillis(): number {
    return TimeUtil.dayWithZeroMillis(Date.now());
  }

  static today1159ZeroMillis(): number {
    return TimeUtil.dayWith1159Millis(Date.now());
  }

  static dayWithZeroMillis(milliseconds: number): number {
    // The result is midnight in local time, so it is generally not a multiple of 86,400,000.
    return dayjs(milliseconds).startOf('day').valueOf();
  }

  /** The last whole second of the day, 23:59:59.000. */
  static dayWith1159Millis(milliseconds: number): number {
    // `endOf` gives 23:59:59.999; setting the milliseconds to 0 leaves the whole second.
    return dayjs(milliseconds).endOf('day').millisecond(0).valueOf();
  }

  /** 2024-03-05 08:07:09 */
  static getNowTimeFormat1({ milliseconds = 0 } = {}): string {
    // Called without an argument, both defaults apply: `milliseconds` becomes 0, which means now.
    return timeOf(milliseconds).format('YYYY-MM-DD HH:mm:ss');
  }

  /** 2024-03-05 08:07 */
  static getNowTimeFormat1IgnoreSS(milliseconds: number): string {
    return timeOf(milliseconds).format('YYYY-MM-DD HH:mm');
  }

  /** 2024.03.05 08:07:09 */
  static getNowTimeFormat2(milliseconds: number): string {
    return timeOf(milliseconds).format('YYYY.MM.DD HH:mm:ss');
  }

  /** 2024-03-05 */
  static getNowTimeFormat3(milliseconds: number): string {
    return timeOf(milliseconds).format('YYYY-MM-DD');
  }

  /** 2024.03.05 */
  static getNowTimeFormatAll(milliseconds: number): string {
    return timeOf(milliseconds).format('YYYY.MM.DD');
  }

  /** 03月05日 */
  static getNowTimeFormat7(milliseconds: number): string {
    return timeOf(milliseconds).format('MM月DD日');
  }

  /** 08:07:09 */
  static getNowTimeFormat8(milliseconds: number): string {
    return timeOf(milliseconds).format('HH:mm:ss');
  }

  /** 03/05 08:07 */
  static getNowTimeFormat10(milliseconds: number): string {
    return timeOf(milliseconds).format('MM/DD HH:mm');
  }

  static isTodayNow(milliseconds: number): boolean {
    // Skips `timeOf` on purpose of the result: with it, 0 would count as today.
    return isSameDate(dayjs(milliseconds), dayjs());
  }

  static isYesterday(milliseconds: number): boolean {
    // Takes the date of the moment 24 hours ago and compares it with the given one.
    return isSameDate(dayjs(milliseconds), dayjs(Date.now() - dayMillis));
  }

  /** The seconds since midnight, of whole minutes only. */
  static getNowTime8Seconds(): number {
    // One reading serves both parts, so hour and minute can't come from different moments.
    const now = dayjs();
    // At 08:07:09 this is 8 × 3600 + 7 × 60 = 29220; the 9 seconds are dropped.
    return now.hour() * 3600 + now.minute() * 60;
  }
}
