import type { DeltaOperation } from './publishPictures';

/** There is neither a picture nor a letter in the document. */
export const isBlank = (document: readonly DeltaOperation[]): boolean =>
  document.every(({ insert }) => typeof insert === 'string' && !insert.trim());
