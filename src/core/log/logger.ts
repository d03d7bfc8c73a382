/* eslint-disable no-console -- the one place that prints */
const longestPiece = 10_000;

/** For the developer: prints in development builds only. */
export const logger = {
  debug: (...parts: unknown[]) => import.meta.env.DEV && console.debug(...parts),
  info: (...parts: unknown[]) => import.meta.env.DEV && console.info(...parts),
  warning: (...parts: unknown[]) => import.meta.env.DEV && console.warn(...parts),
  error: (...parts: unknown[]) => import.meta.env.DEV && console.error(...parts),
};

/** Prints in every build; a long text comes in pieces between two marker lines. */
export function printLine(text: string, tag = 'nvr'): void {
  if (text.length <= longestPiece) {
    console.log(`${tag}: ${text}`);
    return;
  }
  console.log(`${tag}: ---- start ----`);
  for (const piece of piecesOf(text, longestPiece)) console.log(`${tag}: ${piece}`);
  console.log(`${tag}: ---- end ----`);
}

function piecesOf(text: string, length: number): string[] {
  const pieces: string[] = [];
  for (let at = 0; at < text.length; at += length) pieces.push(text.slice(at, at + length));
  return pieces;
}

export class PrintUtil {
  /** A text of 800 characters or more is printed in pieces of 800. */
  static v(text: string, { tag = 'nvr' } = {}): void {
    for (const piece of text.length < 800 ? [text] : piecesOf(text, 800)) printLine(piece, tag);
  }
}
