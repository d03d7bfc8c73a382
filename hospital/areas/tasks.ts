/*
 * Runs the daily sign-in and shows tasks, score and rewards. The ledger in a member's `scores` is
 * what his score comes from: signing in adds income to it, the mall adds expenses, and scoresOf
 * adds them up whenever a total is needed. Whether a row of sign-in days still holds is likewise
 * decided on reading, from `days` and `lastSigninTime`, so nothing has to reset it at midnight.
 */
import dayjs from 'dayjs';
import type { Member } from '../data/tasks';
import { Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';

/**
 * Rounding to two decimals removes the remainders of binary fractions: 0.1 + 0.2 comes out as 0.3.
 */
const sum = (amounts: number[]) => Number(amounts.reduce((total, amount) => total + amount, 0).toFixed(2));

/** What a member earned and spent in score, and what he has left. */
export function scoresOf({ scores }: Member) {
  const of = (type: number) => sum(scores.filter(({ scoretype }) => scoretype === type).map(({ score }) => score));
  return { scoreIncome: of(1), scoreExpend: of(2), score: of(1) - of(2) };
}

const isToday = (time: number) => dayjs(time).isSame(dayjs(), 'day');

/** The task centre: the daily sign-in, the tasks, and the ledgers of what they bring. */
export function tasks({ api, data }: Hospital): void {
  const { workTasks, learningTasks, platformTasks, signIn } = data.tasks;
  const memberOf = ({ doctor }: Call) => data.tasks.memberOf(doctor.id);
  /** A day without a sign-in ends the row. */
  const daysOf = ({ days, lastSigninTime }: Member) => (isToday(lastSigninTime) || isToday(lastSigninTime + 86_400_000) ? days : 0);

  api.get('doctorTask/home', {}, (call) => {
    const member = memberOf(call);
    // The list of rewards is held back because the app gets it as numbered fields, mcqdAmountDay1
    // for the first; the rest of the settings goes out as it is.
    const { rewards, ...period } = signIn;
    return {
      ...{ workTasks, learningTasks, platformTasks, isSignIn: 1, displayScores: 1, displayReward: 1 },
      scores: scoresOf(member).score,
      rewardAmount: member.purse.balance,
      doctorSigninResp: {
        ...period,
        days: daysOf(member),
        lastSigninTime: member.lastSigninTime,
        ...Object.fromEntries(rewards.map((reward, index) => [`mcqdAmountDay${index + 1}`, reward])),
        rewardUnit: 'INTEGRAL',
      },
    };
  });

  api.post('signin/signIn', { as: 'form' }, (call) => {
    const member = memberOf(call);
    const now = dayjs();
    // Minutes since midnight, so that a setting such as [8, 30] compares as 510. Seconds are
    // ignored, so the closing minute still counts in full.
    const time = now.hour() * 60 + now.minute();
    const minutesOf = ([hour = 0, minute = 0]: number[]) => hour * 60 + minute;
    const isOpenDay = now.isAfter(signIn.startDate) && now.isBefore(dayjs(signIn.endDate).endOf('day'));
    if (!isOpenDay || time < minutesOf(signIn.startTime) || time > minutesOf(signIn.endTime)) throw new Refusal(1, '不在签到时间内');
    if (isToday(member.lastSigninTime)) throw new Refusal(1, '今日已签到');
    // The days already in the row are the index, and the rewards start over after the last: with 7
    // of them, the eighth day gives 7 % 7 = 0, the first reward.
    const score = signIn.rewards[daysOf(member) % signIn.rewards.length]!;
    // daysOf still sees the old lastSigninTime here, because the new values are worked out before
    // they are assigned. After a missed day it gives 0, and the row starts again at 1.
    Object.assign(member, { days: daysOf(member) + 1, lastSigninTime: now.valueOf() });
    member.scores.unshift({ remark: '每日签到', createTime: now.valueOf(), score, scoretype: 1 });
  });

  api.get('scoresFlow/count', {}, (call) => scoresOf(memberOf(call)));

  api.get('scoresFlow/list', { keys: ['pageNo', 'pageSize'] }, (call) => {
    const [pageNo, pageSize] = [Number(call.values.pageNo), Number(call.values.pageSize)];
    // Page 2 with a size of 20 takes the entries 20 to 39; a page past the end is empty.
    return { data: memberOf(call).scores.slice((pageNo - 1) * pageSize, pageNo * pageSize) };
  });

  api.get('rewardFlow/sumAmount', {}, (call) => sum(memberOf(call).rewards.map(({ money }) => money)));

  api.get('rewardFlow/list', {}, (call) => {
    const { rewards } = memberOf(call);
    return { total: rewards.length, data: rewards };
  });
}
