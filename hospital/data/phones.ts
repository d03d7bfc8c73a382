/** Which phone each account's messages go to, and whether the doctor wants them; by account id. */
export function createPhones() {
  return {
    devices: new Map<number, Record<string, unknown>>(),
    silenced: new Set<number>(),
  };
}
