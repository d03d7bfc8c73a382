/** Picks that look random and are the same in every hospital, so that what one test finds the next one finds too. */
export function createChance(seed: number) {
  let state = seed;
  /** From 0 up to 1. */
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  /** A whole number, both ends included. */
  const between = (first: number, last: number) => first + Math.floor(next() * (last - first + 1));
  const pick = <T>(all: ArrayLike<T>): T => all[between(0, all.length - 1)]!;
  return { between, pick };
}
