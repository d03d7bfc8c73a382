import { Decimal } from 'decimal.js';

/** For money. Wide enough for any two sums to be added without rounding. */
export const Exact = Decimal.clone({ precision: 60 });

/** Amounts are doubles, but 0.1 + 0.2 has to be 0.30. */
export class NumberUtil {
  /** The number as a doctor writes it: 12, not 12.0. */
  static removeZeros(value: number): string {
    return new Exact(value).toFixed();
  }

  static addStr(a: number, b: number): string {
    return new Exact(a).plus(b).toNumber().toFixed(2);
  }

  static subtractStr(a: number, b: number): string {
    return new Exact(a).minus(b).toNumber().toFixed(2);
  }
}
