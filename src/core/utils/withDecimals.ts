/** Amounts always show that they can have a fraction: 200.0. */
export const withDecimals = (amount: number): string => (Number.isInteger(amount) ? amount.toFixed(1) : String(amount));
