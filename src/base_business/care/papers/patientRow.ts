/*
 * Makes one `LetterHead` row of a patient's name, sex and age; an undefined sex counts as 1, 男.
 */
import { sexText } from '../patients/sexText';
import type { Entry } from './LetterHead';

export const patientRow = (name: string | undefined, sex = 1, age: number | undefined): Entry[] => [
  ['姓名', name],
  ['性别', sexText(sex)],
  ['年龄', age],
];
