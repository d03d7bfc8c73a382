/**
 * JSON as the server means it. Its ids are 64-bit integers and some of its objects are ordered by keys that look like
 * numbers; a plain JSON.parse changes the first and reorders the second. Such texts are rare, so only they pay for the
 * careful road: integers that a double can't hold become bigints, and the order of the keys is remembered.
 */
export type Json = null | boolean | number | bigint | string | Json[] | JsonObject;
export type JsonObject = { [key: string]: Json };

const keyOrder = new WeakMap<object, string[]>();

/** A number stands at the start, or after one of these; the digits of an identity number stand in quotes. */
const unsafeNumber = /(?:^|[[:,])\s*-?\d{16}/;
const numericKey = /"\d+"\s*:/;
const token = /"(?:[^"\\]|\\.)*"(\s*:)?|-?\d+(?:\.\d+)?(?:[eE][+-]?\d+)?/g;

/** Stands before every key and before the digits of a large integer. */
const markInText = '\\u0000';
const markedInteger = /^\0-?\d{16,}$/;

export function parseJson(text: string): Json {
  if (!unsafeNumber.test(text) && !numericKey.test(text)) return JSON.parse(text) as Json;
  const marked = text.replace(token, (found, colon: string | undefined) => {
    if (colon !== undefined) return `"${markInText}${found.slice(1)}`;
    if (found.startsWith('"')) return found;
    return /^-?\d{16,}$/.test(found) && !Number.isSafeInteger(Number(found)) ? `"${markInText}${found}"` : found;
  });
  return unmark(JSON.parse(marked) as Json);
}

function unmark(value: Json): Json {
  if (typeof value === 'string') return markedInteger.test(value) ? BigInt(value.slice(1)) : value;
  if (Array.isArray(value)) return value.map(unmark);
  if (value === null || typeof value !== 'object') return value;
  const entries = Object.entries(value).map(([key, inner]) => [key.slice(1), unmark(inner)] as const);
  return orderedObject(entries);
}

/** An object that `orderedEntries` and `stringifyJson` give back in the order of these entries. */
export function orderedObject(entries: (readonly [string, Json])[]): JsonObject {
  const object = Object.fromEntries(entries);
  keyOrder.set(object, [...new Set(entries.map(([key]) => key))]);
  return object;
}

/** The object's entries in the order in which the server wrote them. */
export function orderedEntries(object: JsonObject): [string, Json][] {
  const keys = keyOrder.get(object) ?? Object.keys(object);
  return keys.map((key) => [key, object[key] as Json]);
}

/** Writes what `parseJson` reads: bigints as plain digits, records by their `toJson`, keys in their order. */
export function stringifyJson(value: unknown): string {
  return write(value) ?? 'null';
}

function write(value: unknown): string | undefined {
  if (typeof value === 'bigint') return value.toString();
  if (value === null || typeof value !== 'object') return JSON.stringify(value);
  if (Array.isArray(value)) return `[${value.map((item) => write(item) ?? 'null').join(',')}]`;
  if ('toJson' in value && typeof value.toJson === 'function') return write((value.toJson as () => unknown)());
  if ('toJSON' in value) return JSON.stringify(value);
  return writeEntries(orderedEntries(value as JsonObject));
}

function writeEntries(entries: [string, unknown][]): string {
  const parts: string[] = [];
  for (const [key, inner] of entries) {
    const text = write(inner);
    if (text !== undefined) parts.push(`${JSON.stringify(key)}:${text}`);
  }
  return `{${parts.join(',')}}`;
}
