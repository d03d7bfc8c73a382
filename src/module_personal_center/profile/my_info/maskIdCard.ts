/** Enough of an ID number to recognise it. A text that is too short for that shows nothing of itself. */
export function maskIdCard(idCard: string): string {
  const stars = '*'.repeat(12);
  return idCard.length < 5 ? stars : `${idCard.slice(0, 3)}${stars}${idCard.slice(-2)}`;
}
