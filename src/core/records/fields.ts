import { orderedEntries, orderedObject, type Json, type JsonObject } from './json';

/** What a field of a record accepts and writes. `read` throws a `RecordError` on a value of another type. */
export interface FieldType<T> {
  read(value: Json, path: string): T;
  write(value: T): unknown;
}

/** A field with its place in the record: required, optional, or optional with a value to fall back on. */
export interface Field<T, Required extends boolean = boolean> {
  type: FieldType<T>;
  required: Required;
  /** Used when the answer has no value. */
  readDefault?: () => T;
  /** Used when the app makes the record without giving a value. */
  newDefault?: () => T;
  /** Left out of `toJson` when absent, instead of written as null. */
  onlyPresent?: boolean;
}

export class RecordError extends Error {
  constructor(path: string, expected: string, value: unknown) {
    super(`${path}: ${expected} expected, got ${value === null ? 'null' : Array.isArray(value) ? 'array' : typeof value}`);
    this.name = 'RecordError';
  }
}

function simple<T>(expected: string, accepts: (value: Json) => boolean): FieldType<T> {
  return {
    read(value, path) {
      if (!accepts(value)) throw new RecordError(path, expected, value);
      return value as T;
    },
    write: (value) => value,
  };
}

/**
 * A signed 64-bit integer. One that a double can't hold exactly is a bigint at run time: it compares, prints and travels
 * like any other, and nothing in the app calculates with such ids.
 */
export const int = simple<number>('integer', (value) => typeof value === 'bigint' || Number.isInteger(value));
/** Any number, held as a double. */
export const double: FieldType<number> = {
  read(value, path) {
    if (typeof value !== 'number' && typeof value !== 'bigint') throw new RecordError(path, 'number', value);
    return Number(value);
  },
  write: (value) => value,
};
/** Any number, as it came. */
export const number = simple<number>('number', (value) => typeof value === 'number' || typeof value === 'bigint');
export const text = simple<string>('text', (value) => typeof value === 'string');
export const bool = simple<boolean>('truth value', (value) => typeof value === 'boolean');
/** A list that passes through unchanged. */
export const rawList = simple<Json[]>('list', Array.isArray);

export function isObject(value: unknown): value is JsonObject {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export function list<T>(element: Lazy<T>): FieldType<T[]> {
  return {
    read(value, path) {
      if (!Array.isArray(value)) throw new RecordError(path, 'list', value);
      const type = resolve(element);
      return value.map((item, index) => type.read(item, `${path}[${index}]`));
    },
    write: (value) => value.map((item) => resolve(element).write(item)),
  };
}

/** An object whose keys are data; a `Map`, so that the server's order survives whatever the keys look like. */
export function mapOf<T>(element: Lazy<T>): FieldType<Map<string, T>> {
  return {
    read(value, path) {
      if (!isObject(value)) throw new RecordError(path, 'object', value);
      const type = resolve(element);
      return new Map(orderedEntries(value).map(([key, item]) => [key, type.read(item, `${path}.${key}`)]));
    },
    write: (value) => orderedObject([...value].map(([key, item]) => [key, resolve(element).write(item) as Json])),
  };
}

/** A record class: anything that reads itself from JSON. */
export interface RecordClass<T> {
  new (...fields: never[]): T;
  fromJson(json: Json, path?: string): unknown;
}

/** A field type, a record class, or a function giving one of them, for records that stand further down. */
export type Lazy<T> = FieldType<T> | RecordClass<T> | (() => FieldType<T> | RecordClass<T>);

function resolve<T>(type: Lazy<T>): FieldType<T> {
  if ('read' in type) return type;
  if ('fromJson' in type) return nested(type);
  return resolve(type());
}

const nestedTypes = new WeakMap<object, FieldType<unknown>>();

function nested<T>(record: RecordClass<T>): FieldType<T> {
  let type = nestedTypes.get(record);
  if (!type) {
    type = {
      read: (value, path) => record.fromJson(value, path),
      write: (value) => (value as { toJson(): unknown }).toJson(),
    };
    nestedTypes.set(record, type);
  }
  return type as FieldType<T>;
}

/** The key must be there with a value of its type; the app itself may leave out a field with a `newDefault`. */
export function required<T>(type: Lazy<T>): Field<T, true>;
export function required<T>(type: Lazy<T>, options: { newDefault: () => T }): Field<T, true> & { newDefault: () => T };
export function required<T>(type: Lazy<T>, options: { newDefault?: () => T } = {}): Field<T, true> {
  return { type: lazily(type), required: true, ...options };
}

interface OptionalOptions<T> {
  readDefault?: () => T;
  newDefault?: () => T;
  onlyPresent?: boolean;
}

/** Only needed for an optional field with a default or one that is written when present; others name their type alone. */
export function optional<T>(type: Lazy<T>, options: OptionalOptions<T> = {}): Field<T, false> {
  return { type: lazily(type), required: false, ...options };
}

export function lazily<T>(type: Lazy<T>): FieldType<T> {
  if ('read' in type) return type;
  return {
    read: (value, path) => resolve(type).read(value, path),
    write: (value) => resolve(type).write(value),
  };
}
