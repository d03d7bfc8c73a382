import { escapeHtml, imageTag } from '@/base_business/files/rich_text/html';
import type { PublishedPart } from '@/base_business/files/rich_text/publishPictures';

/** As the patient's side reads it: text without styles, pictures where they stand, and every line break as a tag. */
export const interpretationHtml = (parts: readonly PublishedPart[]): string =>
  parts
    .map((part) => ('text' in part ? escapeHtml(part.text) : imageTag(part.image, '/>')))
    .join('')
    .replaceAll('\n', '<br/>');
