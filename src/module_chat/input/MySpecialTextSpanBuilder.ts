import { IMConst } from '../room/IMConst';

/** A piece of a text that shows as something else. `text` is what stands for it in the message. */
export type SpecialSpan =
  | { kind: 'emoji'; text: string; asset: string }
  | { kind: 'image'; text: string; src: string; width: number; height: number }
  | { kind: 'at'; text: string }
  | { kind: 'dollar'; text: string };

const codes = Object.keys(IMConst.imEmojis).map((code) => code.replace(/[[\]]/g, '\\$&'));
const special = new RegExp(`(${codes.join('|')}|<img[^]*?/>|@[^ ]* |\\$[^$]*\\$)`);

/** Tells what the doctor's text looks like while he writes it. The text itself stays as it is. */
export class MySpecialTextSpanBuilder {
  /** Plain pieces come as strings. */
  static build(text: string): (string | SpecialSpan)[] {
    return text
      .split(special)
      .map((piece, index) => (index % 2 ? spanOf(piece) : piece))
      .filter((piece) => piece !== '');
  }
}

function spanOf(text: string): string | SpecialSpan {
  const asset = IMConst.imEmojis[text];
  if (asset) return { kind: 'emoji', text, asset };
  if (text.startsWith('@')) return { kind: 'at', text };
  if (text.startsWith('$')) return { kind: 'dollar', text };
  const image = new DOMParser().parseFromString(text, 'text/html').querySelector('img');
  const src = image?.getAttribute('src');
  if (!src) return text;
  const size = fit(Number.parseFloat(image!.getAttribute('width') ?? ''), Number.parseFloat(image!.getAttribute('height') ?? ''));
  return { kind: 'image', text, src, ...size };
}

const longSide = 80;
const shortSide = 60;

/** In design units; a square when the tag doesn't say how large the picture is. */
function fit(width: number, height: number): { width: number; height: number } {
  if (!(width > 0 && height > 0)) return { width: longSide, height: longSide };
  const ratio = height / width;
  if (ratio >= longSide / shortSide) return { width: shortSide, height: longSide };
  if (ratio <= shortSide / longSide) return { width: longSide, height: shortSide };
  const factor = longSide / Math.max(width, height);
  return { width: width * factor, height: height * factor };
}
