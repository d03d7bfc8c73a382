/** One text for every value that travels in an address or a form. */
export type Parameter = string | number | bigint | boolean | null | undefined | Parameter[] | { [key: string]: Parameter };

/** The server's rule for addresses: blanks as "+", everything else but letters, digits and -_.~ percent-encoded. */
function encodeComponent(text: string): string {
  return encodeURIComponent(text)
    .replace(/[!'()*]/g, (char) => `%${char.charCodeAt(0).toString(16).toUpperCase()}`)
    .replaceAll('%20', '+');
}

/** An absent value gives its bare key, a list repeats the key, an object writes its keys in (encoded) brackets. */
export function encodeParameters(parameters: Record<string, Parameter>): string {
  return Object.entries(parameters)
    .flatMap(([key, value]) => pairs(encodeComponent(key), value))
    .join('&');
}

function pairs(key: string, value: Parameter): string[] {
  if (value === null || value === undefined) return [key];
  if (Array.isArray(value)) return value.flatMap((item) => pairs(key, item));
  if (typeof value === 'object') {
    return Object.entries(value).flatMap(([inner, item]) => pairs(`${key}%5B${encodeComponent(inner)}%5D`, item));
  }
  return [`${key}=${encodeComponent(String(value))}`];
}

/** A complete address stays as it is; a path joins its base with one slash at the joint. */
export function buildAddress(base: string, path: string, query: Record<string, Parameter>): string {
  let address = /^https?:/.test(path) ? path : joinPath(`${base}${path}`);
  const encoded = encodeParameters(query);
  if (encoded) address += `${address.includes('?') ? '&' : '?'}${encoded}`;
  return new URL(address).href;
}

function joinPath(address: string): string {
  if (address.split(':/').length !== 2) return address;
  const start = address.indexOf('://') + 3;
  return address.slice(0, start) + address.slice(start).replaceAll('//', '/');
}
