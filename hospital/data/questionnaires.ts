/*
 * Makes up the anxiety and depression questionnaires of a patient, with score, verdict and all
 * answers. Answers are chosen first, and the score, the level and the marked options all follow
 * from them, so they agree with each other. Nothing is kept between calls.
 */
import { createChance } from './chance';
import type { Patient } from './patients';

const day = 24 * 60 * 60 * 1000;

const anxiety = 1;
const depression = 2;

const choices = ['没有或很少', '有时', '经常', '几乎总是'];

/** By the number of the questionnaire. */
const questions: Record<number, string[]> = {
  [anxiety]: [
    '近一周，我比平常容易紧张或着急',
    '我会无缘无故地感到担心',
    '我觉得心跳得很快',
    '我因为胃痛或消化不良而苦恼',
    '我入睡困难，或者睡得不安稳',
    '我很难安静地坐着',
    '我担心会有不好的事情发生',
    '我手脚发抖或出汗',
  ],
  [depression]: [
    '近一周，我觉得闷闷不乐、情绪低沉',
    '我对以前喜欢的事情提不起兴趣',
    '我夜里睡眠不好，或者醒得很早',
    '我吃得比平常少',
    '我无缘无故地感到疲乏',
    '我觉得做事情比以前困难',
    '我觉得自己没有什么价值',
    '我对将来不抱希望',
  ],
};

/**
 * Must stay in ascending order, as the first `upTo` that isn't exceeded decides; the last has to
 * be 100 so that each score finds a level.
 */
const levels = [
  { upTo: 49, result: '正常', detail: '您目前的情绪状态良好。\n请保持规律作息和适量运动，继续关注自己的感受。' },
  { upTo: 59, result: '轻度', detail: '您近期的情绪有轻度波动。\n建议多与家人朋友交流，每天安排半小时户外活动。\n两周后可以再测评一次。' },
  { upTo: 69, result: '中度', detail: '您近期的情绪困扰已影响到日常生活。\n建议向医生说明具体情况，必要时到心理门诊进一步评估。' },
  { upTo: 100, result: '重度', detail: '您近期的情绪困扰较为明显。\n请尽快到心理门诊就诊，并让家人陪伴。' },
];

/** The questionnaires that a patient filled in, the newest first, each with his answers. */
export function questionnairesOf({ patientId }: Patient) {
  const { between } = createChance(patientId * 3);
  // The first patients have some; of the others every third does.
  const count = patientId < 40_010 ? 3 : patientId % 3 === 0 ? between(1, 4) : 0;
  return Array.from({ length: count }, (_, index) => {
    // Anxiety and depression take turns, beginning with anxiety for the newest.
    const questionnaireId = index % 2 === 0 ? anxiety : depression;
    // One mood for the whole questionnaire: each answer is this choice or the next, so the answers
    // fit together.
    const mood = between(0, 2);
    // The steps of 30 days exceed the spread of 2 to 20, so times never overlap and the newest
    // stays first.
    const createTime = Date.now() - (index * 30 + between(2, 20)) * day;
    // The last digit is the index, which leaves room for ten per patient: 40001 has 400010, 400011
    // and 400012.
    const id = patientId * 10 + index;
    const chosen = questions[questionnaireId]!.map(() => Math.min(3, mood + between(0, 1)));
    // Choices count 1 to 4, the same as `score` in the options, so the range is 25 to 100. Five
    // answers of 2 and three of 3 make 19 of 32, or 59, which is still 轻度.
    const totalScore = Math.round((chosen.reduce((sum, choice) => sum + choice + 1, 0) / (chosen.length * choices.length)) * 100);
    const level = levels.findIndex(({ upTo }) => totalScore <= upTo);
    const name = questionnaireId === anxiety ? '焦虑' : '抑郁';
    return {
      test: {
        id,
        level,
        questionnaireId,
        result: level === 0 ? `无${name}症状` : `${levels[level]!.result}${name}`,
        detail: levels[level]!.detail,
        illustrate: '说明：本测评反映近一周的感受，结果供医生参考，不能代替诊断。',
        createTime,
        totalScore,
        questionUserRefId: id,
      },
      answers: questions[questionnaireId]!.map((content, place) => ({
        id: questionnaireId * 100 + place,
        content,
        createTime,
        questionnaireId,
        sorted: place,
        options: choices.map((choice, score) => ({
          id: (questionnaireId * 100 + place) * 10 + score,
          questionId: questionnaireId * 100 + place,
          createTime,
          score: score + 1,
          option: 'ABCD'.charAt(score),
          sorted: score,
          content: choice,
          selected: chosen[place] === score ? 1 : 0,
          active: true,
        })),
      })),
    };
  });
}
