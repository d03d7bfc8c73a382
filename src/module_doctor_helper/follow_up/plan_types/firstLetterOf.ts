/** The first character of each letter in the order of pinyin, which has none for I, U and V. */
const firstOfLetter = [...'阿八擦搭讹发嘎哈讥咖垃妈拿哦趴七然撒他挖夕丫匝'];
const letters = 'ABCDEFGHJKLMNOPQRSTWXYZ';

/** Where the order knows another reading than the one that begins the name of a plan, such as 长期 and 调药. */
const otherReadings: Record<string, string> = { 长: 'C', 调: 'T' };

const { compare } = new Intl.Collator('zh-CN-u-co-pinyin');

/** The letter that a name begins with as it is said; what isn't Chinese begins with itself. */
export function firstLetterOf(name: string): string {
  const [first = ''] = name.trim();
  if (!/\p{Script=Han}/u.test(first)) return first.toUpperCase();
  return otherReadings[first] ?? letters[firstOfLetter.findLastIndex((character) => compare(character, first) <= 0)] ?? first;
}
