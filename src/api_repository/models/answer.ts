import { int, list, record, required, text } from '@/core/records';
import type { Field, Lazy } from '@/core/records/fields';

/* eslint-disable @typescript-eslint/no-explicit-any -- any field type may stand in an answer */

/** What nearly every operation answers with: `class PhraseModel extends answer(list(PhraseData)) {}`. */
export const answer = <D extends Field<any> | Lazy<any>>(data: D) => record({ code: required(int), msg: required(text), data });

/** One page of a list, with the server's count of the whole list. */
export const page = <T>(item: Lazy<T>) => record({ total: required(int), data: list(item) });
