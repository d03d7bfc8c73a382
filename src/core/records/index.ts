export { parseJson, stringifyJson, orderedEntries, type Json, type JsonObject } from './json';
export { type Field, type Lazy, anything, bool, double, int, list, mapOf, number, optional, rawList, rawObject, RecordError, required, text } from './fields';
export { record, sameValue, type Fields } from './record';
