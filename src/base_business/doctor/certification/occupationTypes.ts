/**
 * Names the kinds of prescription by the codes that profiles carry, and reads a joined string of
 * codes back into a list.
 */
export enum OccupationType {
  chineseHerbal = '1',
  western = '2',
  injection = '3',
  chinesePatent = '4',
}

export const occupationNames: Record<OccupationType, string> = {
  [OccupationType.chineseHerbal]: '中草药处方',
  [OccupationType.western]: '西药处方',
  [OccupationType.injection]: '注射液处方',
  [OccupationType.chinesePatent]: '中成药处方',
};

export const allOccupationTypes = Object.values(OccupationType);

/** The known kinds in a doctor's `occupationType`, such as "1,3". */
export function readOccupationTypes(joined: string | null | undefined): OccupationType[] {
  // Codes are matched whole. "3,1,9" gives ['1', '3']: the enum sets the order and an unknown code
  // is dropped; null gives an empty list.
  const codes = (joined ?? '').split(',');
  return allOccupationTypes.filter((type) => codes.includes(type));
}
