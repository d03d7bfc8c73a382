export interface Phrase {
  id: number;
  title: string;
  /** 10 comes with every account, 11 is one that the doctor added. */
  type: number;
}

/** What doctors often say in a chat. */
export function createPhrases() {
  const system = ['您好，我是您的接诊医生，请描述一下您的症状。', '请上传近期的检查报告，以便我了解病情。', '请按时服药，如有不适及时就诊。'];
  const own: Phrase[] = [
    { id: 1, title: '请问您目前在服用哪些药物？', type: 10 },
    { id: 2, title: '早晚各量一次血压，连续记录一周后发给我。', type: 11 },
  ];
  return {
    system: system.map((title, index): Phrase => ({ id: 101 + index, title, type: 0 })),
    /** By the doctor's id; everybody starts with the same ones. */
    own: new Map<number, Phrase[]>(),
    startWith: (): Phrase[] => own.map((phrase) => ({ ...phrase })),
    /** Words that no chat passes on. */
    sensitiveWords: ['加微信', '私下转账'],
  };
}
