export { parseJson, stringifyJson, type Json, type JsonObject } from './json';
export { type Field, type Lazy, bool, double, int, list, mapOf, number, optional, rawList, required, text } from './fields';
export { record } from './record';
