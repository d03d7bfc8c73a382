import { isObject, lazily, RecordError, type Field, type Lazy } from './fields';
import type { Json, JsonObject } from './json';

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- any record and field type may stand here
type Declaration = Record<string, Field<any> | Lazy<any>>;

type ValueOf<F> =
  F extends Field<infer T> ? T
  : F extends { read(value: Json, path: string): infer T } ? T
  : F extends new (...args: never[]) => infer T ? T
  : F extends () => infer R ? ValueOf<R>
  : never;

type RequiredKeys<D> = { [K in keyof D]: D[K] extends Field<unknown, true> ? K : never }[keyof D];

type Fields<D> = { [K in RequiredKeys<D>]: ValueOf<D[K]> } & {
  [K in Exclude<keyof D, RequiredKeys<D>>]?: ValueOf<D[K]> | undefined;
};

type GivenKeys<D> = { [K in RequiredKeys<D>]: D[K] extends { newDefault: () => unknown } ? never : K }[RequiredKeys<D>];

/** What a caller passes to make a record: the fields, of which those with a default may be missing. */
type Values<D> = Pick<Fields<D>, GivenKeys<D>> & Partial<Fields<D>>;

interface RecordMethods {
  /** A new object with the keys in the order of the declaration. */
  toJson(): JsonObject;
  /** Same class and same values in the fields of the property list; only the very same record where none is given. */
  equals(other: unknown): boolean;
}

interface RecordBase<D> {
  new (values: Values<D>): Fields<D> & RecordMethods;
  fromJson<T>(this: new (values: Values<D>) => T, json: Json, path?: string): T;
}

interface Options<D> {
  /** The fields that make two records equal; without them each record equals only itself. */
  props?: 'all' | (keyof D & string)[];
  /** Write no key for an absent value, in the whole record. */
  onlyPresent?: boolean;
}

/**
 * The one declaration of a record: its type, its reader, its writer and its equality.
 *
 *     export class PhraseModel extends record({ code: required(int), msg: required(text), data: list(PhraseData) }) {}
 *
 * A field that names just its type is optional. Reading is strict: one wrong value fails the whole record, and the
 * message says where it stood.
 */
export function record<D extends Declaration>(declaration: D, options: Options<D> = {}): RecordBase<D> {
  const fields = Object.entries(declaration).map(([key, entry]) => {
    const field: Field<unknown> =
      'required' in entry ? (entry as Field<unknown>) : { type: lazily(entry as Lazy<unknown>), required: false };
    return { key, onlyPresent: options.onlyPresent ?? false, ...field };
  });

  const props = options.props === 'all' ? Object.keys(declaration) : options.props;

  class Base {
    constructor(values: Record<string, unknown> = {}) {
      const self = this as Record<string, unknown>;
      for (const field of fields) self[field.key] = values[field.key] ?? field.newDefault?.();
    }

    static fromJson(this: typeof Base, json: Json, path = this.name): Base {
      if (!isObject(json)) throw new RecordError(path, 'object', json);
      const result = Object.create(this.prototype as object) as Record<string, unknown>;
      for (const { key, type, required, readDefault } of fields) {
        const value = json[key];
        if (value !== undefined && value !== null) result[key] = type.read(value, `${path}.${key}`);
        else if (required) throw new RecordError(`${path}.${key}`, 'a value', value);
        else result[key] = readDefault?.();
      }
      return result as unknown as Base;
    }

    toJson(): JsonObject {
      const self = this as Record<string, unknown>;
      const json: Record<string, unknown> = {};
      for (const { key, type, onlyPresent } of fields) {
        const value = self[key] ?? null;
        if (value !== null) json[key] = type.write(value);
        else if (!onlyPresent) json[key] = null;
      }
      return json as JsonObject;
    }

    equals(other: unknown): boolean {
      if (this === other) return true;
      if (!props || !(other instanceof Base) || other.constructor !== this.constructor) return false;
      return props.every((key) => sameValue(this[key as never], other[key as never]));
    }
  }
  return Base as unknown as RecordBase<D>;
}

/** Lists and maps by content, records by their own rule, everything else by identity; null counts as absent. */
function sameValue(a: unknown, b: unknown): boolean {
  if (Object.is(a ?? null, b ?? null)) return true;
  if (typeof a !== 'object' || typeof b !== 'object' || !a || !b) return false;
  if (Array.isArray(a)) return Array.isArray(b) && a.length === b.length && a.every((item, i) => sameValue(item, b[i]));
  if (a instanceof Map) {
    return b instanceof Map && a.size === b.size && [...a].every(([key, item]) => b.has(key) && sameValue(item, b.get(key)));
  }
  if ('equals' in a && typeof a.equals === 'function') return (a.equals as (other: unknown) => boolean)(b);
  if (Object.getPrototypeOf(a) !== Object.prototype || Object.getPrototypeOf(b) !== Object.prototype) return false;
  const keys = Object.keys(a);
  return keys.length === Object.keys(b).length && keys.every((key) => key in b && sameValue(a[key as never], b[key as never]));
}
