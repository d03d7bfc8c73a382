/**
 * Holds sample activities for doctors and records which questionnaires they have filled in. Fixed
 * tables and a list of topics are expanded into questionnaires and four lists of tasks, with times
 * counted back from the moment of creation. `submissions` is the changing state: `canSubmit`
 * counts its entries against a questionnaire's limit, and `submit` adds to it. The constructor
 * uses `submit` as well, to give one doctor a past.
 */
const hour = 60 * 60 * 1000;
const day = 24 * hour;

/** "PROCESSING", "PAUSED", "NOT_START" or "FINISHED". */
type Status = 'PROCESSING' | 'PAUSED' | 'NOT_START' | 'FINISHED';

interface Questionnaire {
  id: string;
  activeName: string;
  createTime: number;
  status: Status;
  /**
   * How many times one doctor may fill it in, counted per account.
   */
  personCommitLimit: number;
  /** HTML. */
  description: string;
}

/** A questionnaire that a doctor has filled in; its id is also the filled form's. */
interface Submission {
  id: string;
  activeId: string;
  /** The account of the doctor. */
  doctorId: number;
  submitTime: number;
}

interface Task {
  id: number;
  name: string;
  /** 0 unpublished, 1 not started, 2 running, 3 ended, 4 invalid; of a collection 1 not started, 2 running, 3 ended, 4 expired. */
  status: number;
  createTime: number;
  photo: string;
}

/**
 * The position matters: it gives the id (`survey1` for the first) and the age, and the constructor
 * picks entries by index.
 */
const surveys: [name: string, status: Status, limit: number, description?: string][] = [
  ['心血管门诊线上随访体验调研', 'PROCESSING', 3, '<p>本问卷约需 <b>3 分钟</b>，您的意见将用于改进随访流程。</p>'],
  ['SGLT2 抑制剂在心衰患者中的临床应用现况', 'PROCESSING', 1, '<p>面向心血管内科、内分泌科医生。</p><p>提交后可在“我的问卷”中查看。</p>'],
  ['基层医院高血压分级诊疗需求调查', 'PAUSED', 1],
  ['互联网医院处方流转满意度', 'NOT_START', 1, '<p>下月一日开放填写。</p>'],
  ['抗凝门诊建设情况调查', 'FINISHED', 2],
  ['冠心病患者长期用药依从性医生问卷', 'PROCESSING', 5],
  ['动态血压监测使用情况', 'FINISHED', 1],
  ['医生继续教育偏好调查', 'PROCESSING', 1],
  ['远程会诊平台功能需求征集', 'FINISHED', 1],
  ['心脏康复项目开展情况', 'PROCESSING', 1],
  ['他汀类药物不良反应处理经验', 'FINISHED', 1],
  ['患者教育资料使用反馈', 'PROCESSING', 2],
];

/**
 * Statuses and photos repeat when there are more names than values: with four statuses, the fifth
 * task has the first status again. The first task was created two hours ago and each further one
 * nine days earlier.
 */
const tasksOf = (firstId: number, statuses: number[], photos: string[], names: string[]): Task[] =>
  names.map((name, index) => ({
    id: firstId + index,
    name,
    status: statuses[index % statuses.length]!,
    createTime: Date.now() - index * 9 * day - 2 * hour,
    photo: photos[index % photos.length]!,
  }));

const topics = ['高血压', '心力衰竭', '心房颤动', '血脂管理', '冠心病介入', '心肌病', '肺动脉高压', '抗凝治疗', '心电图判读', '心脏康复', '晕厥', '感染性心内膜炎'];

/** What the platform asks of doctors beside their patients: questionnaires, quizzes, contests, cases and meetings. */
export class Marketing {
  /** As the app shows them, one tab each. */
  tabs = [
    { taskId: 13, name: '问卷调研' },
    { taskId: 2, name: '线上答题' },
    { taskId: 4, name: '知识竞赛' },
    { taskId: 10008, name: '病例征集' },
    { taskId: 10005, name: '学术会议' },
  ];
  readonly questionnaires: Questionnaire[] = surveys.map(([activeName, status, personCommitLimit, description = ''], index) => ({
    ...{ id: `survey${index + 1}`, activeName, status, personCommitLimit, description },
    createTime: Date.now() - index * 11 * day - 5 * hour,
  }));
  readonly submissions: Submission[] = [];
  readonly quizzes = tasksOf(501, [2, 2, 1, 3, 3, 4], ['test', 'heart', 'pressure'], topics.map((topic) => `${topic}每周一练`));
  readonly contests = tasksOf(601, [2, 1, 3, 3], ['heart', 'gene'], topics.slice(0, 5).map((topic) => `“仁心杯”${topic}知识竞赛`));
  readonly collections = tasksOf(701, [2, 1, 3, 4], ['heart', 'drugs', 'test'], topics.slice(0, 6).map((topic) => `${topic}优秀病例征集活动`));
  /**
   * Twelve lectures and five discussions, with ids 801 to 817. The single status makes them all
   * not started.
   */
  readonly meetings = tasksOf(801, [1], ['heart', 'pressure', 'drugs', 'gene'], [
    ...topics.map((topic) => `${topic}规范化诊疗专家讲座`),
    ...topics.slice(0, 5).map((topic) => `${topic}临床研究年度回顾与疑难病例多学科讨论`),
  ]);
  /** Meetings that can't be watched any more. */
  readonly closedMeetings = new Set([804]);

  constructor() {
    // Indexes into `surveys`. The first questionnaire allows three submissions, so this doctor has
    // two left; the fifth has used up its two and the seventh its one, and both are finished
    // anyway.
    const past: [survey: number, ageInDays: number][] = [[0, 1], [4, 30], [4, 41], [6, 60]];
    for (const [survey, age] of past) this.submit(this.questionnaires[survey]!.id, 1001, Date.now() - age * day);
  }

  submissionsOf(doctorId: number, activeId?: string): Submission[] {
    // Without an `activeId`, or with an empty one, this returns whatever the doctor has submitted.
    // Entries come in the order they were added, which needn't be the order of their times.
    return this.submissions.filter((one) => one.doctorId === doctorId && (!activeId || one.activeId === activeId));
  }

  canSubmit({ id, status, personCommitLimit }: Questionnaire, doctorId: number): boolean {
    // Both conditions are needed: a paused questionnaire stays shut even for a doctor who hasn't
    // reached the limit.
    return status === 'PROCESSING' && this.submissionsOf(doctorId, id).length < personCommitLimit;
  }

  /**
   * Records without looking at status or limit, which lets the constructor fill in finished
   * questionnaires; `canSubmit` is the check to make beforehand.
   */
  submit(activeId: string, doctorId: number, submitTime = Date.now()): Submission {
    // Numbering by length keeps ids unique as long as nothing is taken out of the list.
    const submission = { id: `fill${this.submissions.length + 1}`, activeId, doctorId, submitTime };
    this.submissions.push(submission);
    return submission;
  }
}
