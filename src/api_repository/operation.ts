import { HttpFailure, type Body, type HttpRequest } from '@/core/http/HttpClient';
import type { Parameter } from '@/core/http/encoding';
import { HttpManagerClient } from '@/core/http/HttpManagerClient';
import { httpAddress } from '@/core/settings';
import { isObject } from '@/core/records/fields';
import type { Json } from '@/core/records';

/**
 * The doctor API as data. An operation says its verb, its path as the server names it, its arguments in the order in
 * which they are passed, and the record that reads the answer:
 *
 *     history: get('/chat/history', [int('pageNo'), fixed('pageSize', 20), int('roomId')], HistoryModel),
 *     doctorServerAdi: post('/server/doctorServerAdi', [int('orderId')], CommonBaseResponse, { as: 'form' }),
 *
 * and `service` turns a table of them into typed methods. Keys travel in the order of the list. An argument goes where
 * its verb expects it (GET: query, others: body) unless `inQuery` or `inPath` says otherwise; a name that ends in "?"
 * may be passed null.
 */
type Place = 'query' | 'path' | 'body' | 'host' | 'whole';

interface Argument<T = unknown, K extends string = string> {
  key: K;
  place?: Place;
  fixed?: { value: Parameter };
  /** Stands for several arguments that are passed together by their names. */
  together?: readonly Argument[];
  /** Only for the compiler: the type that a caller passes. */
  type?: T;
}

type Fixed = Argument & { fixed: { value: Parameter } };

type BareName<K extends string> = K extends `${infer Name}?` ? Name : K;
type Nullable<K extends string, T> = K extends `${string}?` ? T | null | undefined : T;

const named =
  <T>() =>
  <K extends string>(key: K): Argument<Nullable<K, T>, BareName<K>> => ({ key: key.replace(/\?$/, '') as BareName<K> });

export const int = named<number>();
export const double = named<number>();
export const text = named<string>();
export const ints = named<number[]>();
export const texts = named<string[]>();
export const file = named<File>();
/** An argument of any other type: `value<AddressBean>()('address')`. Records are written by their own `toJson`. */
export const value = named;

/** A value that the operation itself supplies. */
export const fixed = (key: string, fixedValue: Parameter): Fixed => ({ key, fixed: { value: fixedValue } });
export const inQuery = <A extends Argument>(argument: A): A => ({ ...argument, place: 'query' });
/** The value is appended to the path. */
export const inPath = <A extends Argument>(argument: A): A => ({ ...argument, place: 'path' });
/** The service domain in front of the path, for the operations that are asked at a host of the caller's. */
export const host: Argument<string, 'host'> = { key: 'host', place: 'host' };
/** One argument is the whole body: a record, or a JSON text that is sent unchanged. */
export const whole = <T>(): Argument<T> => ({ key: 'body', place: 'whole' });

type TypeOf<A> = A extends Argument<infer T> ? T : never;
type CanBeLeftOut<A> = undefined extends TypeOf<A> ? true : false;
type Named<A extends readonly Argument[]> = {
  [Each in A[number] as Each extends Fixed ? never
  : CanBeLeftOut<Each> extends true ? never
  : Each['key']]: TypeOf<Each>;
} & {
  [Each in A[number] as Each extends Fixed ? never
  : CanBeLeftOut<Each> extends true ? Each['key']
  : never]?: TypeOf<Each>;
};

/**
 * For operations with several ids or many texts: they are passed as one object, where two of them can't be swapped.
 *
 *     send: post('/send', byName([int('orderId'), int('patientId')]), BaseModel)    // api.send({ orderId, patientId })
 */
export const byName = <const A extends readonly Argument[]>(together: A): readonly [Argument<Named<A>>] => [{ key: '', together }];

interface Options {
  as?: 'json' | 'form' | 'multipart';
  /** Leave out the keys without a value. */
  dropNulls?: boolean;
}

interface Operation<A extends readonly Argument[], R> extends Options {
  method: HttpRequest['method'];
  path: string;
  arguments: A;
  result: ResultClass<R>;
}

interface ResultClass<R> {
  new (...fields: never[]): R;
  fromJson(json: Json): unknown;
}

const verb =
  (method: HttpRequest['method']) =>
  <const A extends readonly Argument[], R>(path: string, args: A, result: ResultClass<R>, options: Options = {}): Operation<A, R> => ({
    method,
    path,
    arguments: args,
    result,
    ...options,
  });

export const get = verb('GET');
export const post = verb('POST');
export const del = verb('DELETE');

type Parameters<A> =
  A extends readonly [infer First, ...infer Rest] ?
    First extends Fixed ? Parameters<Rest>
    : First extends Argument<infer T> ? [argument: T, ...Parameters<Rest>]
    : never
  : [];

type Service<T> = {
  [K in keyof T]: T[K] extends Operation<infer A, infer R> ? (...args: Parameters<A>) => Promise<R> : never;
};

/** A table of operations as an object of typed methods. The base address is read at each call, after start-up set it. */
export function service<T extends Record<string, Operation<readonly Argument[], unknown>>>(
  operations: T,
  baseUrl: () => string = () => HttpManagerClient.clientBaseUrl,
): Service<T> {
  const methods = Object.entries(operations).map(([name, operation]) => [
    name,
    (...args: unknown[]) => send(operation, args, baseUrl()),
  ]);
  return Object.fromEntries(methods) as Service<T>;
}

type Aliases<S, N extends Record<string, keyof S>> = { [K in keyof N]: S[N[K]] };

/**
 * The class through which the screens reach a service: all its operations, and again under the names given here.
 * Extend it for a repository that does more than forward.
 */
export function repository<S extends object, const N extends Record<string, keyof S> = Record<never, never>>(
  operations: S,
  names?: N,
): new () => S & Aliases<S, N> {
  class Repository {}
  const aliases = Object.entries(names ?? {}).map(([name, operation]) => [name, operations[operation]]);
  Object.assign(Repository.prototype, operations, Object.fromEntries(aliases));
  return Repository as new () => S & Aliases<S, N>;
}

async function send<R>(operation: Operation<readonly Argument[], R>, args: unknown[], baseUrl: string): Promise<R> {
  const { method, result, as = 'json' } = operation;
  const query: Record<string, Parameter> = {};
  const bodyKeys: Record<string, unknown> = {};
  let body: Body | undefined;
  let path = operation.path;
  for (const [argument, passed] of passedTo(operation.arguments, args)) {
    const place = argument.place ?? (method === 'GET' ? 'query' : 'body');
    if (place === 'path') path += String(passed);
    else if (place === 'host') path = `${httpAddress(passed as string)}${path}`;
    else if (place === 'whole') body = typeof passed === 'string' ? { type: 'text', value: passed } : { type: 'json', value: passed };
    else if (operation.dropNulls && (passed === null || passed === undefined)) continue;
    else if (place === 'query') query[argument.key] = passed as Parameter;
    else bodyKeys[argument.key] = passed ?? null;
  }
  body ??= { type: as, value: bodyKeys } as Body;
  const response = await HttpManagerClient.clientDio.send({ method, baseUrl, path, query, body });
  if (!isObject(response.data)) throw new HttpFailure('other', response.request, 'the answer is not a JSON object');
  return result.fromJson(response.data) as R;
}

/** Each argument of an operation with the value that it travels with. */
function passedTo(expected: readonly Argument[], args: unknown[]): [Argument, unknown][] {
  const remaining = [...args];
  return expected.flatMap((argument): [Argument, unknown][] => {
    if (argument.fixed) return [[argument, argument.fixed.value]];
    const passed = remaining.shift();
    if (!argument.together) return [[argument, passed]];
    const values = passed as Record<string, unknown>;
    return argument.together.map((one) => [one, one.fixed ? one.fixed.value : values[one.key]]);
  });
}
