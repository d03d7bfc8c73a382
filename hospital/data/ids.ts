let last = 100_000;

/** An id for a new record. Who looks for what he has just sent must not take it for one that was deleted. */
export const newId = (): number => ++last;
