/*
 * Describes the answers about the doctor's score: the goods it buys, the orders, the ledger and
 * the totals. An entry record goes into a record whose only field is the list `data`, and `answer`
 * wraps that one, so a list lies one level below the content of its answer. The totals, the order
 * detail and the payment result have no such level.
 */
import { double, int, list, record, text } from '@/core/records';
import { answer } from './envelopes';

/**
 * An empty `productImg` split at "," gives one empty address, not none.
 */
export class TaskOrderListBodyModel extends record(
  {
    id: int,
    productName: text,
    /** Addresses joined by ",". */
    productImg: text,
    createTime: int,
    payScore: int,
    exchangeNum: int,
  },
  { props: 'all' },
) {}
export class TaskOrderListParentModel extends record({ data: list(TaskOrderListBodyModel) }, { props: 'all' }) {}
export class TaskOrderListModel extends answer(TaskOrderListParentModel) {}

/**
 * Here `exchangeNum` is the stock; the field of the same name in an order is not.
 */
export class TaskShoppingMallBodyModel extends record(
  {
    id: int,
    name: text,
    /** The stock. */
    exchangeNum: int,
    /** The price in score. */
    equivalentValue: int,
    /** Addresses joined by ",". */
    images: text,
    /** HTML. */
    brief: text,
  },
  { props: 'all' },
) {}

/**
 * These amounts can have fractions while prices are whole: a balance of 12.5 rounded to 13 would
 * seem to cover a price of 13.
 */
export class TaskScoreTotalBodyModel extends record({ scoreIncome: double, scoreExpend: double, score: double }) {}
export class TaskScoreTotalModel extends answer(TaskScoreTotalBodyModel) {}

export class TaskScoreDetailBodyModel extends record(
  {
    remark: text,
    createTime: int,
    score: double,
    /** 1: income; others: expense. */
    scoretype: int,
  },
  { props: 'all' },
) {}
export class TaskScoreDetailListModel extends record({ data: list(TaskScoreDetailBodyModel) }, { props: 'all' }) {}
export class TaskScoreDetailModel extends answer(TaskScoreDetailListModel) {}

export class TaskShoppingMallBodyParentModel extends record(
  { data: list(TaskShoppingMallBodyModel) },
  { props: 'all' },
) {}
export class TaskShoppingMallModel extends answer(TaskShoppingMallBodyParentModel) {}

/** What the doctor bought with the score. */
export class TaskOrderDetailBodyModel extends record(
  {
    areaInfo: text,
    address: text,
    deliveryName: text,
    deliveryPhone: text,
    productName: text,
    /** Addresses joined by ",". */
    productImg: text,
    /** HTML. */
    projectDesc: text,
    payScore: int,
    productNum: int,
  },
  { props: 'all' },
) {}
export class TaskOrderDetailModel extends answer(TaskOrderDetailBodyModel) {}

/** The score that is left after an exchange. */
export class TaskGoodPayBodyModel extends record({ score: double }, { props: 'all' }) {}
export class TaskGoodPayModel extends answer(TaskGoodPayBodyModel) {}
