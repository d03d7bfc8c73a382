import { W } from '@/core/screen';

/** A number is in units of the design, which grow with the screen; a text is a CSS length as it stands. */
export type Size = number | string;

export const length = (size: Size): string => (typeof size === 'number' ? W(size) : size);

/** For what may be left to the style sheet. */
export const lengthIfGiven = (size: Size | undefined): string | undefined => (size === undefined ? undefined : length(size));
