const longest = 10;

/** A tag as small as it is shown: a long one is cut. */
export function cutTag(tag: string): string {
  const characters = [...tag];
  return characters.length < longest ? tag : `${characters.slice(0, longest).join('')}...`;
}
