import { withoutGuide, type Drug } from './drugs';
import type { Order } from './orders';

export const drafted = 0;
export const toSign = 1;
export const inReview = 3;
export const rejected = 4;
export const issued = 5;

export interface Diagnosis {
  diseaseCode: string;
  diseaseDesc: string;
}

/** What a doctor prescribes of a drug. On herbs `perDosage` is the number of doses, and all but the first two agree. */
export interface Line extends Omit<Drug, 'indication' | 'caution'> {
  drugAmount: number;
  specialUsage?: string;
  medicationCycle?: number;
  boilUsage?: number;
  boilCode?: string;
  boilName?: string;
}

export interface Prescription {
  id: number;
  orderNo: string;
  /** The category of all its drugs. */
  rpTypeCode: string;
  doctorAccountId: number;
  /** 0 for one that came without a consultation. */
  serviceOrderId: number;
  patientId: number;
  createTime: number;
  status: number;
  diagnosisIcdList: Diagnosis[];
  list: Line[];
  description?: string;
  refusedReason?: string;
  pharmacistName?: string;
  /** For one that belongs to a disease-management plan. */
  plan?: {
    /** The platform's plan that it was made from; 0 for the doctor's own. */
    planId: number;
    serveStatus: 'ENABLE' | 'DISABLE';
    isSent: boolean;
  };
}

export type Given = Pick<Prescription, 'doctorAccountId' | 'serviceOrderId' | 'patientId' | 'list'> & Partial<Prescription>;

export const pharmacistName = '韩素问';

/**
 * All prescriptions of the hospital. Whoever wants to know what becomes of one listens: its room shows each new state as a
 * card, its order carries the newest one.
 */
export class Prescriptions {
  readonly all: Prescription[] = [];
  readonly #listeners = new Set<(prescription: Prescription) => void>();
  #lastId = 8000;
  /** How long the pharmacist takes; `Infinity` leaves the decision to `issue` and `reject`. */
  reviewAfterMs = 20_000;

  find(id: unknown): Prescription | undefined {
    return this.all.find((prescription) => prescription.id === Number(id));
  }

  of(serviceOrderId: number): Prescription[] {
    return this.all.filter((prescription) => prescription.serviceOrderId === serviceOrderId);
  }

  /** A draft of the doctor's, unless a status is given. */
  create(given: Given): Prescription {
    const id = ++this.#lastId;
    const prescription: Prescription = {
      id,
      orderNo: `RP${id}`,
      rpTypeCode: given.list[0]?.categoryCode ?? '001',
      createTime: Date.now(),
      status: drafted,
      diagnosisIcdList: [],
      ...given,
    };
    this.all.push(prescription);
    return this.tell(prescription);
  }

  change(prescription: Prescription, changes: Pick<Prescription, 'list' | 'diagnosisIcdList'>): Prescription {
    return this.tell(Object.assign(prescription, changes));
  }

  /** Hands it to the doctor's signature. */
  submit(prescription: Prescription): Prescription {
    return this.tell(Object.assign(prescription, { status: toSign, refusedReason: undefined }));
  }

  sign(prescription: Prescription): Prescription {
    this.tell(Object.assign(prescription, { status: inReview }));
    const review = () => prescription.status === inReview && this.issue(prescription);
    if (this.reviewAfterMs !== Infinity) setTimeout(review, this.reviewAfterMs).unref();
    return prescription;
  }

  /** The pharmacist's yes. */
  issue(prescription: Prescription): Prescription {
    return this.tell(Object.assign(prescription, { status: issued, pharmacistName }));
  }

  /** The pharmacist's no. */
  reject(prescription: Prescription, refusedReason: string): Prescription {
    return this.tell(Object.assign(prescription, { status: rejected, refusedReason, pharmacistName }));
  }

  onChange(listener: (prescription: Prescription) => void): void {
    this.#listeners.add(listener);
  }

  private tell(prescription: Prescription): Prescription {
    for (const listener of this.#listeners) listener(prescription);
    return prescription;
  }
}

/** What the cards of a room tell of a prescription. */
export const cardContent = ({ id, orderNo, rpTypeCode, diagnosisIcdList, list }: Prescription) => ({
  rpId: id,
  orderNo,
  type: Number(rpTypeCode),
  signUrl: `/sign/prescription/${id}`,
  diagnosisList: diagnosisIcdList.map(({ diseaseDesc }) => diseaseDesc),
  drugList: list.slice(0, 3),
  drugCount: list.length,
});

/** A line with the drug's usual dose. */
export function lineOf(drugs: Drug[], drugName: string, changes: Partial<Line> = {}): Line {
  const drug = drugs.find((one) => one.drugName === drugName);
  if (!drug) throw new Error(`no such drug: ${drugName}`);
  return { ...withoutGuide(drug), drugAmount: 1, medicationCycle: 14, ...changes };
}

/** Herbs as in "黄芪 30 附子 9 先煎": amounts in grams, and how a herb wants to be treated. */
export function recipe(drugs: Drug[], herbs: string, doses = 7): Line[] {
  const whole = { perDosage: String(doses), boilUsage: 1, drugUsage: '水煎内服', frequency: '每日两次', boilCode: 'YP_ZJ', boilName: '自煎', medicationCycle: doses };
  return [...herbs.matchAll(/(\S+) (\d+)(?: ([^\s\d]+)(?= |$)(?! \d))?/g)].map(([, name, amount, specialUsage = '']) =>
    lineOf(drugs, name!, { drugAmount: Number(amount), specialUsage, ...whole }),
  );
}

const diagnosis = (diseaseCode: string, diseaseDesc: string): Diagnosis => ({ diseaseCode, diseaseDesc });
const failure = diagnosis('I50.907', '慢性心力衰竭');
const pressure = diagnosis('I10.x00', '原发性高血压');

export function createPrescriptions(orders: Order[], drugs: Drug[]): Prescriptions {
  const prescriptions = new Prescriptions();
  const line = (name: string, drugAmount = 1) => lineOf(drugs, name, { drugAmount });
  const write = (orderId: number, status: number, diagnosisIcdList: Diagnosis[], list: Line[], refusedReason?: string) => {
    const { doctorAccountId, patientId, createTime } = orders.find(({ id }) => id === orderId)!;
    prescriptions.create({ serviceOrderId: orderId, doctorAccountId, patientId, createTime, status, diagnosisIcdList, list, refusedReason });
  };
  const relief = [line('呋塞米片'), line('氯化钾缓释片', 2), line('缬沙坦胶囊', 2), line('螺内酯片')];
  const herbs = '黄芪 30 茯苓 15 附子 9 先煎 白术 12 泽泻 15 桂枝 9 甘草 6';
  write(3007, toSign, [failure, pressure], relief);
  write(3007, drafted, [diagnosis('R60.900', '水肿')], recipe(drugs, herbs));
  write(3007, inReview, [failure], relief.slice(0, 2));
  write(3007, rejected, [failure], relief.slice(1, 3), '氯化钾与缬沙坦合用，请核对血钾。');
  write(3007, issued, [failure], relief.slice(0, 1));
  write(3102, rejected, [diagnosis('BNX010', '胸痹心痛病')], recipe(drugs, '丹参 30 川芎 9 细辛 6 红花 9 甘草 6'), '细辛用量超过 3g，请确认。');
  write(3104, rejected, [diagnosis('E78.500', '高脂血症')], [line('阿托伐他汀钙片', 2), line('瑞舒伐他汀钙片')], '两种他汀类药物重复用药。');
  write(3201, toSign, [pressure], [line('苯磺酸氨氯地平片', 2)]);
  write(3202, toSign, [diagnosis('I25.103', '冠状动脉粥样硬化性心脏病')], [line('阿司匹林肠溶片'), line('利伐沙班片', 4), line('单硝酸异山梨酯缓释片', 2)]);
  write(3203, issued, [failure], relief.slice(0, 2));
  // Patients whose treatment goes on get their drugs again.
  const lasting = [['苯磺酸氨氯地平片'], ['阿托伐他汀钙片', '阿司匹林肠溶片'], ['缬沙坦胶囊', '螺内酯片', '呋塞米片']];
  orders
    .filter(({ id }) => id >= 3105 && id < 3120)
    .forEach(({ doctorAccountId, patientId, createTime }, index) => {
      const list = lasting[index % lasting.length]!.map((name) => line(name, 1 + (index % 2)));
      prescriptions.create({ serviceOrderId: 0, doctorAccountId, patientId, createTime, status: issued, diagnosisIcdList: [pressure], list, pharmacistName });
    });
  return prescriptions;
}

