import { int, list, record, required, text, type Field, type Lazy } from '@/core/records';

/** Any answer of the doctor API: what came back stands in `data`, which may be missing unless it is `required(…)`. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- any record and field type may stand here
export function answer<D extends Field<any> | Lazy<any>>(data: D) {
  return record({ code: required(int), msg: required(text), data });
}

/** One page of a longer list, with the number of all its items on the server. */
export function page<T>(item: Lazy<T>) {
  return record({ total: required(int), data: list(item) });
}

/** A page whose list is never missing. */
export function fullPage<T>(item: Lazy<T>) {
  return record({ total: required(int), data: required(list(item)) });
}

const command = { code: required(int), msg: required(text) };

export class BaseModel extends record(command) {}
export class PhraseBase extends record(command) {}
export class CommonBaseResponse extends record(command) {}
export class CommonApiModel extends record(command) {}
export class CommonApiWithDataModel extends answer(text) {}

/** A file as the doctor sees it in a form. */
export class CommonFileModel extends record({ name: required(text), url: required(text) }) {}
