/**
 * Gives the label for a sex code; a missing code, 0 or an unlisted one gives an empty text.
 */
const sexes: Record<number, string> = { [-1]: '未知', 1: '男', 2: '女', 3: '未知', 4: '其他' };

export const sexText = (sex: number | undefined): string => sexes[sex ?? 0] ?? '';
