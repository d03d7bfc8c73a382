import { parseJson, type JsonObject } from '@/core/records';
import { isObject } from '@/core/records/fields';

/** The object that a web page's script has sent as JSON. */
export function objectIn(message: string): JsonObject | undefined {
  try {
    const value = parseJson(message);
    return isObject(value) ? value : undefined;
  } catch {
    return undefined;
  }
}

/** A whole number; an id that a double can't hold is a bigint and stays one. */
export const isInteger = (value: unknown): value is number => Number.isInteger(value) || typeof value === 'bigint';
