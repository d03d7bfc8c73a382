import { logger } from '@/core/log/logger';
import { stringifyJson } from '@/core/records';
import { escapeHtml, imageTag } from './html';
import { publishPictures, type DeltaOperation } from './publishPictures';

export class QuillTool {
  /**
   * The document as HTML for a message to patients, and the address of the first picture that came from the phone ('' when
   * none did). Other formats are written from what `publishPictures` gives.
   */
  static async convertDeltaToString(document: readonly DeltaOperation[]): Promise<[html: string, firstPicture: string] | undefined> {
    logger.info('json:', stringifyJson(document));
    const published = await publishPictures(document);
    if (!published) return undefined;
    const html = published.parts.map((part) => ('text' in part ? `<p>${escapeHtml(part.text)}</p>` : imageTag(part.image)));
    return [html.join(''), published.firstPicture];
  }
}
