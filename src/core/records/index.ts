export { parseJson, stringifyJson, orderedEntries, type Json, type JsonObject } from './json';
export { anything, bool, double, int, list, mapOf, number, optional, rawObject, RecordError, required, text } from './fields';
export { record, sameValue, type Fields } from './record';
