/** A CSS length: a number is in plain pixels, `W()`, `H()`, `S()` and `R()` follow the screen. */
export type Size = number | string;

/** For lengths inside a composed CSS value, where React adds no unit. */
export const length = (size: Size): string => (typeof size === 'number' ? `${size}px` : size);
