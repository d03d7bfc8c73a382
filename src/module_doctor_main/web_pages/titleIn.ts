const key = 'name=';

/** The name that an address gives its page; the first value after the "?" is never one. */
export function titleIn(url: string): string | undefined {
  const name = url.split('&').findLast((piece) => piece.startsWith(key))?.slice(key.length);
  try {
    return name && decodeURIComponent(name);
  } catch {
    return name;
  }
}
