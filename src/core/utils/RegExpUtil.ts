export class RegExpUtil {
  /** Tells an address on the net from a picture of the app's own; the scheme may be missing before "://". */
  static isUrl(text: string): boolean {
    return /^((https|http|ftp|rtsp|mms)?:\/\/)[^\s]+/.test(text);
  }

  /** The last digit but one of an 18-digit identity card is odd for men. */
  static isBoyByIdCard(idCard: string): boolean {
    return idCard.length === 18 && '13579'.includes(idCard.charAt(16));
  }

  static getPreStringByCount(text: string): string {
    return text.slice(0, 6);
  }
}
