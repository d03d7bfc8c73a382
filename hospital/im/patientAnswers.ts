/** What a patient says to certain words, and otherwise in turn. */
const toWords: [RegExp, string][] = [
  [/血压/, '今天早上量的是 138/88，比前几天好一些。'],
  [/药|服用|剂量/, '好的，我按您说的吃。饭前吃还是饭后吃？'],
  [/检查|化验|心电图|彩超/, '之前在社区医院做过心电图，报告我找到就发给您。'],
  [/您好|你好/, '医生您好！'],
  [/再见|结束/, '谢谢医生，您辛苦了[Flower]'],
];
const inTurn = ['好的，明白了。', '嗯，最近睡眠也不太好，和这个有关系吗？', '谢谢医生，我记下了[Happy]', '好的，那我需要去医院复查吗？'];

export function answerTo(text: string, turn: number): string {
  return toWords.find(([words]) => words.test(text))?.[1] ?? inTurn[turn % inTurn.length]!;
}
