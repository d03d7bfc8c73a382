/*
 * Checks how record classes turn JSON into typed fields and back. `Item` and `Answer` cover the
 * field kinds between them, and most cases go through `parseJson`, `fromJson` and `stringifyJson`
 * in that order. The tests settle what a bad value reports, how absent fields are written, which
 * values must survive a round trip, and when two records are equal.
 */
import { expect, test } from 'vitest';
import {
  bool,
  double,
  int,
  list,
  mapOf,
  number,
  optional,
  parseJson,
  rawList,
  record,
  required,
  stringifyJson,
  text,
} from '.';

/**
 * `props` names the fields that `equals` compares, so two items with the same id are equal
 * whatever their names.
 */
class Item extends record({ id: required(int), name: text }, { props: ['id'] }) {}
/**
 * Without `props`, an answer equals nothing but itself.
 */
class Answer extends record({
  code: required(int),
  msg: required(text),
  money: double,
  time: number,
  open: bool,
  names: list(text),
  items: list(Item),
  groups: mapOf(list(Item)),
  raw: rawList,
}) {}

/**
 * `rest` is spliced in behind the two required fields, so it is either empty or starts with a
 * comma.
 */
const read = (rest: string) => Answer.fromJson(parseJson(`{"code":0,"msg":""${rest}}`));

// A required field fails when it is missing or null; an optional one fails on a wrong type. List
// positions count from 0, so the second name is `names[1]`.
test.each([
  ['{}', 'Answer.code'],
  ['{"code":"0","msg":""}', 'Answer.code'],
  ['{"code":0.5,"msg":""}', 'Answer.code'],
  ['{"code":0,"msg":null}', 'Answer.msg'],
  ['{"code":0,"msg":1}', 'Answer.msg'],
  ['{"code":0,"msg":"","open":1}', 'Answer.open'],
  ['{"code":0,"msg":"","money":"1"}', 'Answer.money'],
  ['{"code":0,"msg":"","names":["a",null]}', 'Answer.names[1]'],
  ['{"code":0,"msg":"","names":{}}', 'Answer.names'],
  ['{"code":0,"msg":"","items":[{"id":1},{"name":"b"}]}', 'Answer.items[1].id'],
  ['{"code":0,"msg":"","groups":{"A":null}}', 'Answer.groups.A'],
  ['{"code":0,"msg":"","raw":{}}', 'Answer.raw'],
  ['[]', 'Answer'],
])('%s fails at %s', (json, path) => {
  // `toThrow` looks for a part of the message. The colon pins the end of the path: `Answer: `
  // isn't found in `Answer.code: …`.
  expect(() => Answer.fromJson(parseJson(json))).toThrow(`${path}: `);
});

test('missing and null both leave a field absent, and absent fields are written as null in the declared order', () => {
  const answer = read(',"names":null,"unknown":1');
  // The null was given and the other optional fields were not, yet both kinds are written as null
  // below, and `unknown` is dropped.
  expect(answer.names).toBeUndefined();
  expect(stringifyJson(answer)).toBe(
    '{"code":0,"msg":"","money":null,"time":null,"open":null,"names":null,"items":null,"groups":null,"raw":null}',
  );
});

test('ids beyond 2^53, the order of digit keys and texts full of digits survive reading and writing', () => {
  // The second name is a text that looks like a key with a digit, and the group's id is the lowest
  // signed 64-bit number.
  const rest =
    ',"money":1.5,"time":1700000000000,"open":true,"names":["12345678901234567890","\\"7\\": \\\\"],' +
    '"items":[{"id":9007199254740993,"name":"a"}],' +
    '"groups":{"7":[{"id":-9223372036854775808,"name":null}],"B":[],"2":[]},"raw":[{"9":[1],"1":{"id":9007199254740993}}]';
  const answer = read(rest);
  // This is 2^53 + 1; a double would round it to 9007199254740992.
  expect(String(answer.items?.[0]?.id)).toBe('9007199254740993');
  // A plain object would list the digit keys first and sorted: 2, 7, B.
  expect([...(answer.groups?.keys() ?? [])]).toEqual(['7', 'B', '2']);
  expect(stringifyJson(answer)).toBe(`{"code":0,"msg":""${rest}}`);
});

test('records with a property list compare by it, others only with themselves', () => {
  expect(new Item({ id: 1, name: 'a' }).equals(new Item({ id: 1, name: 'b' }))).toBe(true);
  expect(new Item({ id: 1 }).equals(new Item({ id: 2 }))).toBe(false);
  // Both are read from the same text, but they are two objects.
  expect(read('').equals(read(''))).toBe(false);
});

test('defaults for making a record don’t reach reading, and the other way round', () => {
  class Patient extends record({
    name: required(text),
    sex: required(int, { newDefault: () => 0 }),
    tags: optional(list(text), { readDefault: () => [] }),
    age: optional(int, { newDefault: () => 0, onlyPresent: true }),
  }) {}
  // `tags` has a default for reading only, so a new record writes null for it.
  expect(new Patient({ name: 'a' }).toJson()).toEqual({ name: 'a', sex: 0, tags: null, age: 0 });
  // The default of 0 for `sex` serves new records only, so reading still demands the field.
  expect(() => Patient.fromJson({ name: 'a' })).toThrow('Patient.sex');
  // `age` gets no default here, and `onlyPresent` leaves it out instead of writing null as `tags`
  // did above.
  expect(Patient.fromJson({ name: 'a', sex: 1 }).toJson()).toEqual({ name: 'a', sex: 1, tags: [] });
});
