import { double, int, list, optional, record, required, text } from '@/core/records';
import { answer } from './envelopes';

export class TaskHomeItemModel extends record(
  {
    taskCode: text,
    taskName: text,
    taskDesc: text,
    /** HTML. */
    taskRule: text,
    rewardAmount: double,
    rewardUnit: text,
  },
  { props: 'all' },
) {}

/** The seven-day sign-in card. The days are in milliseconds, the times of day are [hour, minute]. */
export class TaskHomeSignInModel extends record(
  {
    days: int,
    lastSigninTime: int,
    startDate: int,
    endDate: int,
    startTime: list(int),
    endTime: list(int),
    mcqdAmountDay1: double,
    mcqdAmountDay2: double,
    mcqdAmountDay3: double,
    mcqdAmountDay4: double,
    mcqdAmountDay5: double,
    mcqdAmountDay6: double,
    mcqdAmountDay7: double,
    rewardUnit: text,
  },
  { props: 'all' },
) {}

/** The task centre. `isSignIn`, `displayScores` and `displayReward` are 1 when their card is shown. */
export class TaskHomeBodyModel extends record(
  {
    workTasks: list(TaskHomeItemModel),
    learningTasks: list(TaskHomeItemModel),
    platformTasks: list(TaskHomeItemModel),
    scores: double,
    doctorSigninResp: TaskHomeSignInModel,
    isSignIn: int,
    displayScores: int,
    displayReward: int,
    rewardAmount: double,
  },
  { props: 'all' },
) {}
export class TaskHomeModel extends answer(TaskHomeBodyModel) {}

/** An entry of the reward ledger. */
export class TaskMoneyDetailBodyModel extends record(
  { remark: text, createTime: int, money: double, moneyType: int },
  { props: 'all' },
) {}
export class TaskMoneyDetailListModel extends record(
  { data: list(TaskMoneyDetailBodyModel), total: int },
  { props: 'all' },
) {}
export class TaskMoneyDetailModel extends answer(TaskMoneyDetailListModel) {}

const zero = () => 0;

/** The total task reward. */
export class TaskMoneyTotalModel extends record({
  code: required(int),
  msg: required(text),
  data: optional(double, { readDefault: zero, newDefault: zero }),
}) {}
