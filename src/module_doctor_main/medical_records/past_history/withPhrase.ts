export const longestHistory = 50;

/** The text with a phrase behind it, cut where the text would grow too long. */
export function withPhrase(text: string, phrase: string): string {
  if (!text) return phrase;
  return `${text},${phrase}`.slice(0, Math.max(longestHistory, text.length));
}
