/*
 * Checks that a row keeps its first tag however long, and further ones only while they fit.
 */
import { expect, test } from 'vitest';
import { tagsForRow } from './articleTags';

test.each([
  ['', []],
  ['高血压,冠心病,糖尿病', ['高血压', '冠心病', '糖尿病']],
  ['高血压,慢性阻塞性肺疾病急性加重', ['高血压']],
  ['双联抗血小板治疗十二,痛风', ['双联抗血小板治疗十二']],
  ['双联抗血小板治疗十二,痛', ['双联抗血小板治疗十二', '痛']],
  ['冠心病,,', ['冠心病']],
])('of "%s" the row shows %j', (tags, shown) => {
  expect(tagsForRow(tags)).toEqual(shown);
});
