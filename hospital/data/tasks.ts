/*
 * Builds the starting state of the task centre: task lists, goods, the sign-in calendar and what
 * doctors have earned and exchanged. `createTasks` makes the goods first, because the score
 * history and the orders of doctor 1001 both refer to them by position. Other doctors get an empty
 * member the first time `memberOf` is asked for them. The returned object holds the live map and
 * goods, not copies, so changes made through it last as long as it does.
 */
import dayjs from 'dayjs';
import type { Address } from './addresses';
import { createGoods, type Good } from './goods';
import { newPurse, type Purse } from './wallet';

export interface ScoreRecord {
  remark: string;
  createTime: number;
  /**
   * Spending is not stored as a negative amount; `scoretype` alone tells the direction, so a total
   * has to look at both.
   */
  score: number;
  /** 1 earned, 2 spent. */
  scoretype: number;
}

export interface RewardRecord {
  remark: string;
  createTime: number;
  money: number;
  moneyType: number;
}

export interface MallOrder {
  id: number;
  good: Good;
  productNum: number;
  payScore: number;
  createTime: number;
  address: Pick<Address, 'userName' | 'userPhone' | 'provinceName' | 'cityName' | 'countyName' | 'address'>;
  isReceived: boolean;
}

/** What a doctor has of the task centre. The lists are newest first. */
export interface Member {
  days: number;
  lastSigninTime: number;
  scores: ScoreRecord[];
  rewards: RewardRecord[];
  purse: Purse;
  orders: MallOrder[];
}

/**
 * Goes by calendar day and local time, not by spans of 24 hours: `daysAgo(1)` is yesterday at
 * 09:12:30, whatever the time is now.
 */
const daysAgo = (days: number, time = '09:12:30') => dayjs(`${dayjs().subtract(days, 'day').format('YYYY-MM-DD')}T${time}`).valueOf();

/** What the hospital thanks its doctors for, and with what. */
const task = (taskCode: string, taskName: string, taskDesc: string, rewardAmount: number, rule: string) => ({
  taskCode,
  taskName,
  taskDesc,
  taskRule: rule && `<p>${rule}</p><p>奖励在审核通过后自动发放。</p>`,
  rewardAmount,
  rewardUnit: 'INTEGRAL',
});

/**
 * Each call builds new task objects. A task with an empty rule keeps an empty `taskRule`, without
 * the sentence about the payout.
 */
const createTaskGroups = () => ({
  workTasks: [
    task('ZXWZ', '完成在线问诊', '每完成1次在线问诊奖励20积分', 20, '患者评价后计为完成，<b>每日最多5次</b>。'),
    task('KFCF', '开具电子处方', '每开具1张处方奖励10积分', 10, '处方须经药师审核通过。'),
    task('HZSF', '完成患者随访', '每完成1次随访奖励15积分', 15, '电话随访与线上随访均可。'),
    task('BGJD', '解读检测报告', '每解读1份报告奖励30积分', 30, '解读内容不少于100字。'),
  ],
  learningTasks: [
    task('XXKC', '学习继续教育课程', '完成课程并通过测验奖励50积分', 50, '每门课程仅奖励一次。'),
    task('YDWZ', '阅读临床指南', '', 5, ''),
  ],
  platformTasks: [task('WSZL', '完善个人资料', '资料完整度达到100%奖励100积分', 100, '包括擅长领域、个人简介与头像。')],
});

const createScores = (goods: Good[]): ScoreRecord[] => {
  const earned = ['每日签到', '完成在线问诊', '完成患者随访', '开具电子处方', '解读检测报告'];
  // Both lists have five entries, so a remark keeps its score: index 6 is 完成在线问诊 with 100, seven
  // days ago at 14:26:09. Hours run from 08 to 17, padded to two digits to keep the time in ISO
  // form.
  const records = Array.from({ length: 34 }, (_, index) => ({
    remark: earned[index % earned.length]!,
    createTime: daysAgo(index + 1, `${String(8 + (index % 10)).padStart(2, '0')}:26:09`),
    score: [10, 100, 60, 40, 90][index % 5]!,
    scoretype: 1,
  }));
  records.splice(8, 0, { remark: `兑换${goods[3]!.name}`, createTime: daysAgo(8, '20:15:44'), score: goods[3]!.equivalentValue, scoretype: 2 });
  // Position 21 counts the record inserted just above. With it, index 20 is day 20 at 17:26:09, so
  // 12:40:02 of that day belongs right after it; swapping the two splices would misplace this one.
  records.splice(21, 0, { remark: `兑换${goods[5]!.name}`, createTime: daysAgo(20, '12:40:02'), score: goods[5]!.equivalentValue, scoretype: 2 });
  return records;
};

/**
 * Amounts are matched to remarks by position, so both lists must grow together. The dates fall 4,
 * 21, 38, 55 and 72 days back, newest first.
 */
const createRewards = (): RewardRecord[] =>
  ['优秀科普文章奖励', '季度服务之星', '患者好评奖励', '优秀科普文章奖励', '学术会议分享'].map((remark, index) => ({
    remark,
    createTime: daysAgo(4 + index * 17, '10:00:00'),
    money: [66, 300, 88.5, 66, 200][index]!,
    moneyType: 1,
  }));

/**
 * Only the first address is used, and both orders share that one object. With an empty list their
 * `address` would be undefined, which the `!` hides from the type checker.
 */
export function createTasks([home]: Address[]) {
  const goods = createGoods();
  // `payScore` is copied when the order is made, so it stays as paid even if the good's value
  // changes later.
  const order = (id: number, good: Good, days: number, isReceived: boolean): MallOrder => ({
    id,
    good,
    productNum: 1,
    payScore: good.equivalentValue,
    createTime: daysAgo(days, '20:15:44'),
    address: home!,
    isReceived,
  });
  const members = new Map<number, Member>([
    [
      1001,
      {
        days: 3,
        lastSigninTime: daysAgo(1),
        scores: createScores(goods),
        rewards: createRewards(),
        purse: newPurse(420.5, [12, 300, 1]),
        orders: [order(5002, goods[3]!, 8, false), order(5001, goods[5]!, 20, true)],
      },
    ],
  ]);
  // `endDate` below is the midnight that begins 31 December: it names the last day, not the moment
  // at which the period ends.
  return {
    ...createTaskGroups(),
    goods,
    members,
    // The new member is stored before it is returned. Otherwise a caller's changes to it would be
    // lost, and the next call would start from zero again.
    memberOf(doctorId: number): Member {
      const member = members.get(doctorId) ?? { days: 0, lastSigninTime: 0, scores: [], rewards: [], purse: newPurse(0), orders: [] };
      members.set(doctorId, member);
      return member;
    },
    /** When doctors can sign in: from the first day to the last, and on each day between two times of day. */
    signIn: {
      startDate: dayjs().startOf('year').valueOf(),
      endDate: dayjs().endOf('year').startOf('day').valueOf(),
      startTime: [0, 0],
      endTime: [23, 59],
      rewards: [10, 10, 15, 15, 20, 20, 50],
    },
    /** How long an exchanged good waits until it is sent. */
    packingMs: 60_000,
  };
}
