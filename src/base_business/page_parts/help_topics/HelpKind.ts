/** What a help menu is about, as the server numbers it. */
export enum HelpKind {
  careerGuide = 2,
  handbook = 3,
}

export const helpTitle = (kind: number): string => (kind === Number(HelpKind.careerGuide) ? '执业指南' : '帮助手册');
