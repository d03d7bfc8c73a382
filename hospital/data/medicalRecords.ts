/*
 * Keeps the medical records of orders and takes them through the states saved, waiting for
 * signature and signed. `write` finds or begins the record of an order, `sign` completes it, and
 * both end in `tell`, which copies the record's id and state onto the order and then informs the
 * listeners. The class works on the very array of orders it is given, so those order objects
 * change along with the records. At the end, three sample records are made, one in each state.
 */
import type { Order } from './orders';

/**
 * These numbers also appear as `caseHistoryState` on the orders and as keys of `cards`, so they
 * must change together.
 */
export const saved = 0;
export const toSign = 1;
export const signed = 2;

export interface TemplateField {
  id: number;
  fieldName: string;
  fieldType: 'TEXT' | 'NUMBER';
  lengthLimit: number;
  /** 1: must be filled in. */
  require: number;
  /**
   * Null until something has been filled in.
   */
  value: string | null;
}

export interface Template {
  templateFields: TemplateField[];
  groupTitle: string;
}

/** What a doctor writes into a record. */
export interface Contents {
  chiefComplained: string;
  presentHistory: string;
  ownIllHistory: string;
  allergyHistory: string;
  suggest: string;
  diagnose: string;
  other: string;
  diagnoseId: string;
  heartRate: string;
  systolicPressure: string;
  diastolicPressure: string;
  /** Only where the department writes its records on a template of its own. */
  template?: Template;
}

export interface MedicalRecord extends Contents {
  id: number;
  serialNo: string;
  serviceOrderId: number;
  doctorAccountId: number;
  patientId: number;
  state: number;
  signTime?: number;
}

/**
 * Fields are required unless 0 is passed, as for the second one of the template below.
 */
const field = (id: number, fieldName: string, fieldType: TemplateField['fieldType'], lengthLimit: number, require = 1): TemplateField => ({
  ...{ id, fieldName, fieldType, lengthLimit, require },
  value: null,
});

/** All medical records of the hospital, at most one for each order, which carries its id and state. */
export class MedicalRecords {
  readonly all: MedicalRecord[] = [];
  /** By department; the others write their records on the common form. */
  readonly templates: Record<string, Template> = {
    内分泌科: {
      groupTitle: '专科检查',
      templateFields: [
        field(1, '空腹血糖（mmol/L)', 'NUMBER', 5),
        field(2, '糖化血红蛋白（%)', 'NUMBER', 5, 0),
        field(3, '足部检查', 'TEXT', 100),
        field(4, '医嘱', 'TEXT', 100),
      ],
    },
  };
  readonly #listeners = new Set<(record: MedicalRecord) => void>();
  /**
   * Raised before use, so the first record gets 901 and the serial number BL901.
   */
  #lastId = 900;

  constructor(private readonly orders: Order[]) {}

  find(id: unknown): MedicalRecord | undefined {
    // The conversion lets an id arrive as text, such as "901"; text that isn't a number becomes
    // `NaN` and matches nothing.
    return this.all.find((record) => record.id === Number(id));
  }

  of(orderId: number): MedicalRecord | undefined {
    return this.all.find((record) => record.serviceOrderId === orderId);
  }

  signedOf(patientId: number): MedicalRecord[] {
    return this.all.filter((record) => record.patientId === patientId && record.state === signed);
  }

  /** Puts down what the doctor has written; `toSign` hands it to his signature. */
  write(order: Order, contents: Contents, state = saved): MedicalRecord {
    // Looking for an existing record first is what keeps it to one for each order.
    const record = this.of(order.id) ?? this.begin(order, contents);
    // Overwrites the contents and the state together. A `template` left out of `contents` keeps
    // its former value, while a state left out becomes `saved`, whatever it was before.
    return this.tell(Object.assign(record, contents, { state }));
  }

  sign(record: MedicalRecord, signTime = Date.now()): MedicalRecord {
    return this.tell(Object.assign(record, { state: signed, signTime }));
  }

  onChange(listener: (record: MedicalRecord) => void): void {
    this.#listeners.add(listener);
  }

  private begin({ id: serviceOrderId, doctorAccountId, patientId }: Order, contents: Contents): MedicalRecord {
    const id = ++this.#lastId;
    // The ids stand after the spread so that nothing in `contents` can replace them. The new
    // record isn't announced here; `write` does that once the final state is set, so listeners
    // hear of it once.
    const record = { ...contents, id, serialNo: `BL${id}`, serviceOrderId, doctorAccountId, patientId, state: saved };
    this.all.push(record);
    return record;
  }

  private tell(record: MedicalRecord): MedicalRecord {
    const order = this.orders.find(({ id }) => id === record.serviceOrderId);
    // Done before the listeners run, so they find the order already up to date. Without a matching
    // order they are still called.
    if (order) Object.assign(order, { caseHistoryId: record.id, caseHistoryState: record.state });
    // Listeners run at once, in the order they were added; an exception in one reaches the caller
    // and keeps the rest from being told.
    for (const listener of this.#listeners) listener(record);
    return record;
  }
}

/** The signed record on paper; a picture of it lies beside the file, as ".png". */
const recordPaper = ({ id }: MedicalRecord): string => `/papers/record-${id}.pdf`;

/**
 * A new state needs an entry here, or its card goes out without a message type.
 */
const cards: Record<number, number> = { [saved]: 210, [toSign]: 35, [signed]: 40 };

/** The message that tells a room how a record stands. */
export const recordCard = (record: MedicalRecord) => ({
  messageType: cards[record.state]!,
  ...{ caseHistoryId: record.id, diagnose: record.diagnose, suggest: record.suggest },
  ...(record.state === toSign && { signUrl: `/sign/record/${record.id}` }),
  ...(record.state === signed && { url: recordPaper(record) }),
});

export function createMedicalRecords(orders: Order[]): MedicalRecords {
  const records = new MedicalRecords(orders);
  // The `!` relies on orders 3007, 3100 and 3101 being in the list; without one of them, `write`
  // fails when it reads the order's id.
  const orderOf = (id: number) => orders.find((order) => order.id === id)!;
  const common = { presentHistory: '', allergyHistory: '', other: '' };
  records.write(orderOf(3007), {
    chiefComplained: '双下肢水肿三周，傍晚加重，按压有凹陷，夜间需垫高枕头。',
    presentHistory: '三周前受凉后出现下肢水肿，活动后气短。',
    ownIllHistory: '高血压',
    allergyHistory: '青霉素过敏',
    suggest: '低盐饮食，每日称体重，两周后复诊。',
    diagnose: '慢性心力衰竭',
    diagnoseId: 'I50.907',
    other: '',
    ...{ heartRate: '92', systolicPressure: '148', diastolicPressure: '86' },
  });
  const pressure = orderOf(3100);
  // Written first, as `sign` needs an existing record. The signature gets the time the order
  // ended; were that undefined, the current time would be used.
  records.sign(
    records.write(pressure, {
      ...common,
      chiefComplained: '血压控制不理想，早晨偏高，近一周 150/95 左右。',
      ownIllHistory: '高血压，无药物过敏',
      suggest: '按时服药，监测血压。',
      diagnose: '原发性高血压',
      diagnoseId: 'I10.x00',
      ...{ heartRate: '78', systolicPressure: '150', diastolicPressure: '95' },
    }),
    pressure.endTime,
  );
  const lipids = {
    ...common,
    chiefComplained: '复查血脂，低密度脂蛋白 4.2 mmol/L。',
    ownIllHistory: '无',
    suggest: '少油饮食，每周运动五次，三个月后复查。',
    diagnose: '高脂血症',
    diagnoseId: 'E78.500',
    ...{ heartRate: '72', systolicPressure: '128', diastolicPressure: '80' },
  };
  // Left at `toSign`, so that one record is waiting for a signature.
  records.write(orderOf(3101), lipids, toSign);
  return records;
}
