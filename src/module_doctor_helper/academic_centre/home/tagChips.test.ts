/*
 * Checks that leading tags are kept up to fourteen characters in total, separators not counted.
 */
import { expect, test } from 'vitest';
import { tagChips } from './tagChips';

test.each([
  [undefined, []],
  ['高血压|多学科联合诊疗规范指南|专', ['高血压', '多学科联合诊疗规范指南']],
  ['一二三四五六七八九十一二三四|五', ['一二三四五六七八九十一二三四']],
  ['一二三四五六七八九十一二三四五|六', []],
])('%s has room for %j', (tags, shown) => expect(tagChips(tags)).toEqual(shown));
