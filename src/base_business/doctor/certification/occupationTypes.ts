export enum OccupationType {
  chineseHerbal = '1',
  western = '2',
  injection = '3',
  chinesePatent = '4',
}

export const allOccupationTypes = Object.values(OccupationType);

/** The known kinds in a doctor's `occupationType`, such as "1,3". */
export function readOccupationTypes(joined: string | null | undefined): OccupationType[] {
  const codes = (joined ?? '').split(',');
  return allOccupationTypes.filter((type) => codes.includes(type));
}
