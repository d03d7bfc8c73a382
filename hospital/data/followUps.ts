/*
 * Plans follow-up visits and carries them from to do through under way to done. add() creates a
 * task from one of the doctor's follow-up types, start() opens it by phone or online, and finish()
 * closes it. An online visit gets a chat room, through which sendForm() posts a form and later the
 * patient's answer, which finishes the task. createFollowUps() fills the list with sample visits;
 * it needs the patients, drugs and rooms to exist already, because it looks up names and writes
 * messages.
 */
import dayjs from 'dayjs';
import { createChance } from './chance';
import type { Drug } from './drugs';
import type { Patient, Patients } from './patients';
import type { ChatRooms } from './rooms';
import { doctor, patient as fromPatient } from './talks';

/**
 * add() starts a task with this status, start() sets underWay and finish() sets done.
 */
export const toDo = 1;
export const underWay = 2;
const done = 3;
const cancelled = 4;

export const byPhone = 1;
export const online = 2;

/** One visit that a doctor owes a patient. */
export interface FollowUpTask {
  id: number;
  doctorAccountId: number;
  patientId: number;
  planId: number;
  planName: string;
  status: number;
  expectTime: number;
  /** What the patient or the doctor fills in. */
  formId?: number;
  visitType?: number;
  beginTime?: number;
  endTime?: number;
  /** What the patient was told about an online visit. */
  imDesc?: string;
  /** What a reminder said. */
  msmDesc?: string;
  /** The chat of an online visit. */
  roomId?: number;
  drugId?: number;
  drugName?: string;
  drugNum?: number;
  drugPurchaseTime?: number;
}

/** A kind of follow-up of the doctor's own, from which he plans visits. */
export interface FollowUpType {
  id: number;
  doctorAccountId: number;
  name: string;
  createTime: number;
}

export interface FollowUpForm {
  id: number;
  formName: string;
  formSaasId: string;
  /**
   * The key is the question and the list holds the answers to choose from.
   */
  questions: Record<string, string[]>;
}

const firstDoctor = 1001;
const hour = 3_600_000;
const general: FollowUpForm['questions'] = { 症状变化: ['好转', '无变化', '加重'], 按时服药: ['是', '偶尔漏服', '否'], 睡眠情况: ['良好', '一般', '较差'] };

const forms: FollowUpForm[] = [
  { id: 501, formName: '通用随访表', formSaasId: 'SF-TY', questions: general },
  {
    id: 502,
    formName: '高血压患者随访记录表',
    formSaasId: 'SF-GXY',
    questions: {
      家庭血压: ['低于 140/90', '140/90 至 160/100', '高于 160/100'],
      头晕头痛: ['无', '偶尔', '经常'],
      按时服药: ['是', '偶尔漏服', '否'],
      食盐摄入: ['清淡', '适中', '偏咸'],
    },
  },
  {
    id: 503,
    formName: '慢性心力衰竭患者出院后随访表',
    formSaasId: 'SF-XS',
    questions: {
      体重变化: ['稳定', '三天增加 2 公斤以上'],
      下肢水肿: ['无', '傍晚出现', '全天'],
      夜间憋醒: ['无', '偶尔', '经常'],
      活动耐量: ['正常', '上楼气短', '静息气短'],
    },
  },
];

const typeNames = ['高血压患者随访服务', '心衰患者随访服务', '冠心病支架术后随访服务', '房颤抗凝治疗随访服务', '高脂血症患者随访服务'];

/** Due in so many days, who, and the plan's place among the types. */
const waiting: [days: number, patientName: string, type: number][] = [
  [-3, '孙志强', 2],
  [0, '王建国', 0],
  [0, '周雨桐', 0],
  [1, '郑海燕', 3],
  [2, '彭丽', 4],
  [5, '罗成', 1],
  [12, '邓国华', 0],
  [26, '王建国', 0],
];

/** The doctors' follow-ups: what is due, what was done, and from what new ones are planned. */
export class FollowUps {
  readonly tasks: FollowUpTask[] = [];
  /**
   * The place in typeNames gives the id, from 601 to 605, and waiting below refers to the same
   * places. The first type is 90 days old and each later one a day younger.
   */
  readonly types: FollowUpType[] = typeNames.map((name, index) => ({
    id: 601 + index,
    doctorAccountId: firstDoctor,
    name,
    createTime: Date.now() - (90 - index) * 24 * hour,
  }));
  readonly forms = forms;
  #lastId = 100;

  constructor(private readonly rooms: ChatRooms) {}

  of(doctorAccountId: number): FollowUpTask[] {
    return this.tasks.filter((task) => task.doctorAccountId === doctorAccountId);
  }

  find(id: unknown): FollowUpTask | undefined {
    return this.tasks.find((task) => task.id === Number(id));
  }

  /**
   * A task without a form, an unknown form id and a missing task all lead to the first form, so
   * the caller gets a form in every case.
   */
  formOf(task: FollowUpTask | undefined): FollowUpForm {
    return this.forms.find(({ id }) => id === task?.formId) ?? this.forms[0]!;
  }

  /** Plans a visit of the doctor whose type it is. */
  add({ patientId }: Patient, { id: planId, name: planName, doctorAccountId }: FollowUpType, expectTime: number, formId?: number): FollowUpTask {
    const task: FollowUpTask = { id: ++this.#lastId, doctorAccountId, patientId, planId, planName, status: toDo, expectTime, formId };
    this.tasks.push(task);
    return task;
  }

  /** A visit goes on in the room in which it began. */
  start(task: FollowUpTask, visitType: number, imDesc?: string, beginTime = Date.now()): void {
    // Starting again keeps the first beginning, just as the room is kept below.
    task.beginTime ??= beginTime;
    // The text is merged in when one was passed, so that a later start without it does not erase
    // what the patient was told.
    Object.assign(task, { status: underWay, visitType, ...(imDesc !== undefined && { imDesc }) });
    // The room number follows from the task: 110 gets room 20110. A phone visit gets none.
    if (visitType === online) task.roomId ??= 20_000 + task.id;
  }

  finish(task: FollowUpTask, endTime = Date.now()): void {
    Object.assign(task, { status: done, endTime });
  }

  /** The patient gets the form, and fills it in after a while. */
  sendForm(task: FollowUpTask): void {
    // The task needs a room by now, so it must have been started online.
    const roomId = task.roomId!;
    this.rooms.post(roomId, { messageType: 1002, from: doctor, taskId: task.id, taskTitle: task.planName });
    // Infinity means that no answer comes. It has to be caught here, because setTimeout turns a
    // delay that large into about one millisecond.
    if (this.rooms.answerAfterMs === Infinity) return;
    // The form's answer and the end of the visit belong together. unref() lets the process exit
    // while an answer is still due.
    setTimeout(() => {
      this.rooms.post(roomId, { messageType: 1003, from: fromPatient, taskId: task.id });
      this.finish(task);
    }, this.rooms.answerAfterMs).unref();
  }
}

export function createFollowUps(patients: Patients, drugs: Drug[], rooms: ChatRooms): FollowUps {
  const followUps = new FollowUps(rooms);
  // Due times are local midnights. Adding calendar days instead of 24-hour steps keeps them there
  // when the clocks change.
  const today = dayjs().startOf('day');
  const plan = (patientName: string, type: number, days: number) =>
    followUps.add(patients.named(patientName), followUps.types[type]!, today.add(days, 'day').valueOf());

  for (const [days, patientName, type] of waiting) plan(patientName, type, days);
  // The drug must be in the list, or taking its fields from undefined throws.
  const { drugId, drugName } = drugs.find((drug) => drug.drugName === '阿托伐他汀钙片')!;
  const afterPurchase = { drugId, drugName, drugNum: 2, drugPurchaseTime: today.subtract(26, 'day').valueOf() };
  // Finds the visit planned for 彭丽 with type 4. Bought 26 days ago and due in 2, the visit falls
  // 28 days after the purchase.
  Object.assign(followUps.tasks.find(({ planName }) => planName.startsWith('高脂血症'))!, afterPurchase);

  // Its form stands in her consultation.
  const talkedOver = Object.assign(plan('吴桂芳', 1, -8), { id: 7, planName: '心衰患者两周随访', roomId: 8007 });
  followUps.start(talkedOver, online, '这次随访想了解您的水肿和体重变化。', talkedOver.expectTime + 9 * hour);
  followUps.finish(talkedOver, talkedOver.expectTime + 10 * hour);

  // Stays under way, as nothing finishes it. It must be started before say() is used, since
  // start() gives it the room for the messages.
  const running = plan('李秀英', 0, -1);
  followUps.start(running, online, '您好，想了解一下您最近一周的血压和用药情况。', Date.now() - 3 * hour);
  const say = (from: number, text: string, minutesAgo: number) =>
    rooms.post(running.roomId!, { messageType: 1, from, text, sendTime: Date.now() - minutesAgo * 60_000 });
  // 180 minutes is the three hours since the visit began, so the doctor's opening words carry its
  // starting time; the answer follows eight minutes later.
  say(doctor, running.imDesc!, 180);
  say(fromPatient, '林医生好，这周早上都在 135/85 左右，药每天都吃。', 172);

  const { between, pick } = createChance(23);
  // Leaves out the doctor's first 40 patients, so he needs more than that for pick() to have a
  // choice.
  const others = patients.of(firstDoctor).slice(40);
  for (let index = 0; index < 9; index++) {
    const task = followUps.add(pick(others), pick(followUps.types), today.subtract(index * 4 + between(2, 5), 'day').valueOf());
    // True for index 3 and 7. Those two get no beginning or end; the other seven become phone
    // visits of a quarter of an hour.
    if (index % 4 === 3) {
      task.status = cancelled;
    } else {
      followUps.start(task, byPhone, undefined, task.expectTime + between(9, 16) * hour);
      followUps.finish(task, task.beginTime! + hour / 4);
    }
  }
  return followUps;
}
