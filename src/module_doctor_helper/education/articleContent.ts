import { escapeHtml, imageTag } from '@/base_business/files/rich_text/html';
import type { PublishedPart } from '@/base_business/files/rich_text/publishPictures';
import type { DocumentPart } from '@/ui_kit/editor/QuillController';

/**
 * Articles are stored as pieces of HTML: a text in a `<p>` with its line breaks as they are, or a picture. A marker stands
 * behind each piece, and one for each text in front of them all.
 */
const marker = '$KX$';

const withoutMarkers = (content: string): string => content.replaceAll(marker, '');

/** The article as a page shows it. A picture's line ends with the picture, not with an empty line of its own. */
export const htmlOfArticle = (content: string): string => withoutMarkers(content).replace(/(<img[^>]*>)<p>\n/g, '$1<p>');

export function writeArticle(parts: readonly PublishedPart[]): string {
  const pieces: string[] = [];
  let texts = 0;
  for (const part of withWholeTexts(parts)) {
    if ('image' in part) pieces.push(imageTag(part.image));
    else {
      pieces.push(`<p>${escapeHtml(part.text.replace(/\n+$/, '\n'))}</p>`);
      texts++;
    }
  }
  return marker.repeat(texts) + pieces.map((piece) => piece + marker).join('');
}

/** The editor's texts end where the letters change their look, which isn't stored. */
function withWholeTexts(parts: readonly PublishedPart[]): PublishedPart[] {
  const whole: PublishedPart[] = [];
  for (const part of parts) {
    const last = whole.at(-1);
    if (last && 'text' in last && 'text' in part) whole[whole.length - 1] = { text: last.text + part.text };
    else whole.push(part);
  }
  return whole;
}

/** The document for the editor. Other sources write other HTML than this app: of that it takes the texts and pictures. */
export function readArticle(content: string): DocumentPart[] {
  const { body } = new DOMParser().parseFromString(withoutMarkers(content), 'text/html');
  for (const element of body.querySelectorAll('script, style')) element.remove();
  return asLine(insertsIn(body)).map((insert) => ({ insert }));
}

type Insert = DocumentPart['insert'];

const lines = 'p, div, h1, h2, h3, h4, h5, h6, li, tr, blockquote, pre';

function insertsIn(element: Element): Insert[] {
  return [...element.childNodes].flatMap((node): Insert[] => {
    if (node instanceof HTMLImageElement) return [{ image: node.src }];
    if (node instanceof HTMLBRElement) return ['\n'];
    if (node instanceof Element) return node.matches(lines) ? asLine(insertsIn(node)) : insertsIn(node);
    if (!(node instanceof Text)) return [];
    return [element.closest('p, pre') ? node.data : node.data.replace(/\s*\n\s*/g, '')];
  });
}

function asLine(inserts: Insert[]): Insert[] {
  const last = inserts.at(-1);
  return typeof last === 'string' && last.endsWith('\n') ? inserts : [...inserts, '\n'];
}
