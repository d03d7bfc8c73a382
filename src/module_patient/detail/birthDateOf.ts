/** The day that an 18-digit identity number holds, as 1985-03-12; "-" for a number without one. */
export function birthDateOf(idCardNum: string | undefined): string {
  if (idCardNum === undefined) return '';
  const [, ...day] = /^.{6}((?:19|20)\d\d)(0[1-9]|1[0-2])([0-3]\d)/.exec(idCardNum) ?? [];
  return day.join('-') || '-';
}
