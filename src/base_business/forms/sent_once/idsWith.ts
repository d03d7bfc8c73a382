/** The ids of the records that hold all these values, for finding what an earlier try has made. */
export function idsWith<R extends { id?: number }>(records: readonly R[] = [], values: Partial<R>): number[] {
  const keys = Object.keys(values) as (keyof R)[];
  return records.filter((record) => keys.every((key) => record[key] === values[key])).map(({ id = 0 }) => id);
}
