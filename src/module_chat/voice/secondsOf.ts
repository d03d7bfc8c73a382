export const longestSeconds = 60;

/** Whole seconds, of which a begun one counts. */
export const secondsOf = (milliseconds: number): number => Math.min(longestSeconds, Math.ceil(milliseconds / 1000));
