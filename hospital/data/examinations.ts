/*
 * Keeps a catalogue of medical tests and the orders placed for them, and fills both with sample
 * data on construction. An order enters through buy() or the constructor's helper; both end in the
 * private order(), which gives it an id, an order number and its defaults. report() then puts the
 * result at the front of the reports array and marks the order as reported. That array belongs to
 * whoever constructs the class, so new results show up there too.
 */
import type { Order } from './orders';
import type { Patients } from './patients';
import type { Report } from './reports';

const hour = 60 * 60 * 1000;
const day = 24 * hour;

interface Category {
  code: string;
  name: string;
  /** Its parts, by name. */
  parts: string[];
}

/** A part's code is its category's with the part's number behind it: "101". */
const categories: Category[] = [
  { code: '1', name: '心脑血管', parts: ['心功能', '血脂代谢', '凝血'] },
  { code: '2', name: '糖尿病', parts: ['血糖监测', '并发症筛查'] },
  { code: '3', name: '基因检测', parts: ['用药指导', '遗传风险'] },
  { code: '4', name: '消化系统', parts: [] },
  { code: '5', name: '居家监测', parts: [] },
  { code: '6', name: '女性健康', parts: [] },
];

/**
 * Counts parts from 1 although the index starts at 0: category "1" with index 2 gives "103". The
 * scheme holds for nine parts, as index 9 would give "1010".
 */
export const partCode = ({ code }: Pick<Category, 'code'>, index: number): string => `${code}0${index + 1}`;

export interface Product {
  id: number;
  name: string;
  cateCode: string;
  price: number;
  /** The doctor may change the price by so much. */
  priceDownLimit?: number;
  /**
   * A price of 128 with 20 down and 30 up may lie between 108 and 158, and a limit of 0 rules out
   * that direction. buy() stores the price it gets, so the range has to be applied before the
   * call.
   */
  priceUpLimit?: number;
  photo: string;
  tells: string;
}

type Shelf = [name: string, cateCode: string, photo: string, price: number, down?: number, up?: number][];

/**
 * A row's place makes its product id, counted from 301, and the constructor orders products by
 * such ids, so a new row belongs at the end. A one-digit code puts the product in the category
 * itself and not in one of its parts.
 */
const shelf: Shelf = [
  ['心功能三项（居家采样检测套餐）', '101', 'test', 128, 20, 30],
  ['24 小时动态心电图', '101', 'heart', 199],
  ['高敏肌钙蛋白与 NT-proBNP 联合检测', '101', 'test', 268.5, 30, 0],
  ['血脂七项', '102', 'test', 89, 9, 11],
  ['同型半胱氨酸', '102', 'test', 76],
  ['凝血四项', '103', 'test', 65],
  ['动态血压监测（24 小时）', '1', 'pressure', 168, 18, 32],
  ['糖化血红蛋白', '201', 'test', 58],
  ['持续葡萄糖监测 14 天', '201', 'pressure', 399, 50, 0],
  ['糖尿病肾病早期筛查', '202', 'test', 138],
  ['氯吡格雷用药基因检测', '301', 'gene', 580, 80, 20],
  ['华法林剂量基因检测', '301', 'gene', 620],
  ['高血压个体化用药指导基因检测（七类药物，十五个位点，附医师解读）', '301', 'gene', 1280, 200, 0],
  ['家族性高胆固醇血症基因检测', '302', 'gene', 1980],
  ['碳 13 呼气试验', '4', 'test', 120],
  ['胃功能三项', '4', 'test', 158],
  ['家庭睡眠呼吸监测', '5', 'heart', 260, 20, 40],
  ['居家心电贴片（7 天）', '5', 'heart', 458],
  ['HPV 分型检测（自采样）', '6', 'test', 299],
  ['甲状腺功能五项', '6', 'test', 136],
];

export const waiting = 3;
export const reported = 4;

/** A patient's order of a product, at the price that his doctor had set. */
export interface Examination {
  id: number;
  doctorAccountId: number;
  patientId: number;
  product: Product;
  unitPrice: number;
  state: number;
  createTime: number;
  orderNo: string;
  applyFormUrl?: string;
  referrer?: { name: string; phone: string };
  /** Gets the report by post instead of e-mail. */
  isPosted: boolean;
  reportId?: number;
}

type Given = Pick<Examination, 'doctorAccountId' | 'patientId' | 'product'> & Partial<Examination>;

/** What examinations there are, who has ordered them, and the reports that the doctors have uploaded. */
export class Examinations {
  readonly categories = categories;
  /**
   * The text in tells uses the name up to its first full-width bracket: "动态血压监测（24 小时）" is cut to
   * "动态血压监测".
   */
  readonly products: readonly Product[] = shelf.map(([name, cateCode, photo, price, priceDownLimit, priceUpLimit], index) => ({
    id: 301 + index,
    ...{ name, cateCode, photo, price, priceDownLimit, priceUpLimit },
    tells: `${name.replace(/（.*/, '')}帮助医生了解您目前的状况，并据此调整治疗方案。`,
  }));
  readonly orders: Examination[] = [];
  /** How long a patient thinks about what his doctor offers him; `Infinity` lets nobody buy. */
  buyAfterMs = 8000;
  #lastId = 6000;

  constructor(
    patients: Patients,
    private readonly reports: Report[],
  ) {
    const order = (patientName: string, productId: number, daysAgo: number, given: Partial<Examination> = {}) => {
      const { patientId } = patients.named(patientName);
      // Fractions of a day work too: 0.2 days is 4.8 hours, and the extra hour makes the order 5.8
      // hours old.
      const createTime = Date.now() - daysAgo * day - hour;
      return this.order({ doctorAccountId: 1001, patientId, product: this.findProduct(productId)!, createTime, ...given });
    };
    order('王建国', 307, 0.2, { referrer: { name: '沈佳怡', phone: '13700000012' } });
    order('欧阳婉清', 313, 1, { isPosted: true });
    // 7 and 20 share no factor, so these patients get different products, and the ids stay within
    // the shelf's 301 to 320: first 301, 308, 315, then 302.
    patients.all.slice(50, 61).forEach(({ patientName }, index) => order(patientName, 301 + ((index * 7) % 20), index + 3));
    const done = order('何俊杰', 302, 9);
    this.report(done, {
      reportTitle: '24 小时动态心电图报告',
      reportOrg: '杭州仁和医院心电中心',
      reportImgs: ['动态心电图', 'ST 段分析', '心率趋势'].map((name) => `/documents/1.svg?name=${encodeURIComponent(name)}`).join(),
      detectionTime: done.createTime + 2 * day,
      createTime: done.createTime + 3 * day,
    });
  }

  /**
   * Takes an id as text or number. Text that is no number becomes NaN, which equals nothing, so
   * the result is undefined.
   */
  findProduct(id: unknown): Product | undefined {
    return this.products.find((product) => product.id === Number(id));
  }

  find(id: unknown): Examination | undefined {
    return this.orders.find((order) => order.id === Number(id));
  }

  /** The patient of a consultation buys what he was offered there. */
  buy({ doctorAccountId, patientId }: Order, product: Product, unitPrice: number): Examination {
    return this.order({ doctorAccountId, patientId, product, unitPrice });
  }

  /**
   * Meant to be called once per order, because the report's id is the order's id times ten: order
   * 6002 gets report 60020.
   */
  report(order: Examination, content: Partial<Report> & Pick<Report, 'reportTitle' | 'reportOrg' | 'detectionTime'>): void {
    const id = order.id * 10;
    // The newest comes first.
    this.reports.unshift({ id, patientId: order.patientId, productName: order.product.name, createTime: Date.now(), examinationId: order.id, ...content });
    Object.assign(order, { state: reported, reportId: id });
  }

  private order(given: Given): Examination {
    const id = ++this.#lastId;
    const createTime = Date.now();
    // Given values win over the defaults because they come last; a key that is present but
    // undefined would wipe out its default as well.
    const order = { id, unitPrice: given.product.price, state: waiting, createTime, isPosted: false, ...given };
    // Built after the merge, so that a back-dated order has its own createTime in its number.
    const numbered = { orderNo: `JC${order.createTime}${id}`, ...order };
    this.orders.push(numbered);
    return numbered;
  }
}
