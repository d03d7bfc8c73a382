/** As many characters as a row has room for. */
const room = 14;

/** The first tags of a text like "高血压|用药", for as long as there is room. */
export function tagChips(tags = ''): string[] {
  const all = tags.split('|');
  let length = 0;
  const end = all.findIndex((tag) => (length += tag.length) > room);
  return (end < 0 ? all : all.slice(0, end)).filter(Boolean);
}
