/** Only the end of the number, and nothing of one that is all end. */
export const maskCardNumber = (number: string): string => `**** **** **** ${number.length < 4 ? '****' : number.slice(-4)}`;

export const groupCardNumber = (number: string): string => number.match(/.{1,4}/g)?.join(' ') ?? '';
