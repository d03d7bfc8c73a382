import { RegExpUtil } from '@/core/utils/RegExpUtil';

export enum Sex {
  male = 1,
  female = 2,
}

const rule = /^[1-9]\d{5}[1-9]\d{3}(0[1-9]|1[0-2])([0-2]\d|3[01])\d{3}[\dXx]$/;

export const isIdNumber = (text: string): boolean => rule.test(text);

/** The sex that an identity-card number states; nothing for a text that is no such number. */
export function sexOfIdNumber(text: string): Sex | undefined {
  if (!isIdNumber(text)) return undefined;
  return RegExpUtil.isBoyByIdCard(text) ? Sex.male : Sex.female;
}
