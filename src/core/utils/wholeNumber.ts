/** The number that a text writes in decimal digits, if it is one; ids that a double can't hold stay exact. */
export function wholeNumber(text: string | null | undefined): number | undefined {
  if (!text || !/^[+-]?\d+$/.test(text)) return undefined;
  const value = Number(text);
  return Number.isSafeInteger(value) ? value : (BigInt(text) as unknown as number);
}
