/*
 * Draws a patient's portrait as SVG text from nothing but id, sex and age. `patientPortrait` takes
 * these from the record, and `drawPortrait` turns the id into one number whose remainders choose
 * the colours and shapes. Nothing is random or stored, so the same three values give the same
 * picture.
 */
import { ageOf, type Patient } from '../patients';

const walls = ['#DDEBF7', '#FBE9DC', '#E4F0E2', '#ECE6F6', '#FDF1D3', '#DFF1F1'];
const clothes = ['#5B8DB8', '#C9785D', '#6E9E75', '#8A7BB5', '#D19A45', '#4F9A9A', '#9A5F72'];
const skins = ['#F8CFB0', '#F2C3A0', '#E9B48C'];
const darkHair = ['#3A2C2A', '#2B2A2E', '#4E3A30'];

/**
 * Wants a list that isn't empty and a whole number from 0 up; otherwise the result is undefined in
 * spite of the type.
 */
const pickBy = <T>(choices: T[], number: number): T => choices[number % choices.length]!;

/**
 * The higher age must be tested first. Only below 58 does the number choose the colour.
 */
const hairOf = (age: number, number: number) => {
  if (age >= 68) return '#C9C8C6';
  return age >= 58 ? '#85807D' : pickBy(darkHair, number);
};

const longHair = 'M33 48c-3 20-4 34-9 46h72c-5-12-6-26-9-46C86 24 76 12 60 12S34 24 33 48Z';
const bob = 'M35 48c-3 12-3 20-1 27 8 4 44 4 52 0 2-7 2-15-1-27C84 24 75 12 60 12S36 24 35 48Z';
const fringes = [
  'M38 50c-2-20 7-33 22-33s24 13 22 33c-4-5-7-10-8-17-8 5-20 6-27 3-4 3-7 8-9 14Z',
  'M38 50c-3-21 7-34 22-34s25 13 22 34c-5-7-13-14-22-20-8 6-18 13-22 20Z',
];
const shortHair = [
  'M38 46c-3-18 6-30 22-30s25 12 22 30c-2-3-4-7-4-12-10 2-26 2-35-1-1 5-3 9-5 13Z',
  'M38 46c-4-16 4-28 18-30 16-3 30 9 26 30-2-4-3-8-5-11-9 0-20-3-26-8-3 7-9 11-13 19Z',
];
/**
 * Two rings of radius 6 around the eyes, which `drawPortrait` puts at 52,50 and 68,50; move them
 * together.
 */
const glasses = '<path d="M46 50a6 6 0 1 0 12 0 6 6 0 1 0-12 0ZM62 50a6 6 0 1 0 12 0 6 6 0 1 0-12 0ZM58 50q2-1.500 4 0" fill="none" stroke="#55606A" stroke-width="1.400"/>';

interface Sitter {
  id: number;
  /** 1 male, 2 female. */
  sex: number;
  age: number;
}

export const patientPortrait = (patient: Patient): string => drawPortrait({ id: patient.patientId, sex: patient.sex, age: ageOf(patient) });

/** Sex and age show in the face; the rest tells people apart. */
export function drawPortrait({ id, sex, age }: Sitter): string {
  // The second term is needed because id * 7 alone leaves no remainder by the seven `clothes`, and
  // everybody would wear the first. Id 40001 gives 280007 + 13333 = 293340: the first wall, the
  // sixth clothes and, from 45 years on, glasses.
  const number = id * 7 + Math.floor(id / 3);
  const hair = hairOf(age, number);
  const isMan = sex === 1;
  // Long hair takes an odd number and an age below 50. It is painted before neck and clothes so
  // that it lies behind them.
  const back = isMan ? '' : `<path d="${age < 50 && number % 2 ? longHair : bob}" fill="${hair}"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 120 120">
  <rect width="120" height="120" fill="${pickBy(walls, number)}"/>
  <g transform="translate(0 10)">
    ${back}
    <path d="M50 64h20v22c0 6-4.500 11-10 11s-10-5-10-11Z" fill="#E0A57E"/>
    <path d="M8 122v-6c0-18 12-24 28-28l14-4c2 7 5 11 10 11s8-4 10-11l14 4c16 4 28 10 28 28v6Z" fill="${pickBy(clothes, number)}"/>
    <path d="M40 42c0-14 9-21 20-21s20 7 20 21v7c0 13-9 22-20 22s-20-9-20-22Z" fill="${pickBy(skins, number)}"/>
    <path d="${pickBy(isMan ? shortHair : fringes, number >> 1)}" fill="${hair}"/>
    <path d="M48 44q4-2.500 7.500 0M64.500 44q4-2.500 7.500 0" fill="none" stroke="${hair}" stroke-width="${isMan ? 2.2 : 1.6}" stroke-linecap="round"/>
    <circle cx="52" cy="50" r="2.100" fill="#33404A"/>
    <circle cx="68" cy="50" r="2.100" fill="#33404A"/>
    ${age >= 45 && number % 3 === 0 ? glasses : ''}
    <path d="M55 61q5 4 10 0" fill="none" stroke="#B9604A" stroke-width="1.800" stroke-linecap="round"/>
  </g>
</svg>`;
}
