/**
 * For all that is asked again before the last answer is there, such as searches, reloads and polls: lets only the newest
 * request's answer through, and gives nothing for an overtaken one.
 *
 *     const search = newest((text: string) => accountApi.searchHospital(text));
 */
export function newest<A extends unknown[], T>(run: (...args: A) => Promise<T>): (...args: A) => Promise<T | undefined> {
  let latest = 0;
  return async (...args) => {
    const request = ++latest;
    try {
      const result = await run(...args);
      return request === latest ? result : undefined;
    } catch (error) {
      if (request === latest) throw error;
      return undefined;
    }
  };
}
