import { cutTag } from '@/ui_kit/choices/cutTag';

/** Tags are stored with commas between them. */
export const readTags = (tags = ''): string[] => tags.split(',').filter(Boolean);

const mostCharacters = 14;

/** As many as an article's row has room for, at least one. */
export function tagsForRow(tags: string): string[] {
  const shown: string[] = [];
  let length = 0;
  for (const tag of readTags(tags)) {
    if (shown.length > 0 && length + tag.length > mostCharacters) break;
    shown.push(tag);
    length += cutTag(tag).length;
  }
  return shown;
}
