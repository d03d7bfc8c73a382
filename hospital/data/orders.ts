import { ageOf, type Patients } from './patients';

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

export const appointment = 1;
export const inquiry = 2;
/** The patient asks for drugs that he knows. */
export const medicationRequest = 5;
export const interpretation = 6;
export const consulting = 7;

/** An order as the hospital keeps it; the API's order record names its fields the same way. */
export interface Order {
  id: number;
  /** The account of the doctor who was asked. */
  doctorAccountId: number;
  doctorName: string;
  patientId: number;
  patientAccountId: number;
  patientName: string;
  /** 1 male, 2 female. */
  patientSex: number;
  patientAge: number;
  patientPhone: string;
  /** 1 video appointment, 2 inquiry, 5 medication request, 6 report interpretation, 7 online consulting. */
  orderType: number;
  /** 2 new or booked, 3 in service, 4 finished, 5 to 8 cancelled, 9 awaiting confirmation, 10 rejected. */
  state: number;
  createTime: number;
  updateTime: number;
  diseaseDesc: string;
  /** What the patient of a medication request has. */
  disease?: string;
  imageUrls: string;
  /** The chat of this order. */
  roomId: number;
  serialNo: string;
  acceptTime?: number;
  /** When the service ends by itself. */
  expectServiceEndTime?: number;
  endTime?: number;
  reserveStartTime?: number;
  reserveEndTime?: number;
  endReasonType?: number;
  endReasonDesc?: string;
  caseHistoryId?: number;
  /** 1 waits for the doctor's signature, 2 signed. */
  caseHistoryState?: number;
  prescriptionOrderId?: number;
  prescriptionPdf?: string;
  prescriptionStatus?: number;
  pharmacistName?: string;
  /** What was ordered where it isn't a talk, and the report that it is about. */
  doctorProductName?: string;
  reportId?: number;
  orderAmount?: number;
  /** 1 once the doctor has interpreted the report, before that 0. */
  isUploadReportInt?: number;
}

type Given = Pick<Order, 'id' | 'patientName' | 'orderType' | 'state' | 'diseaseDesc'> & Partial<Order>;

/** It waits for the doctor's first answer. */
export const isNew = ({ orderType, state }: Order): boolean => state === (orderType === appointment ? 9 : 2);

/** The doctor and the patient talk in its room; the other orders are about a piece of work. */
export const isTalk = ({ orderType }: Order): boolean => [appointment, inquiry, consulting].includes(orderType);

const complaints = ['血压控制不理想，早晨偏高。', '复查血脂后想咨询用药。', '夜间偶有胸闷，休息后缓解。', '长期服用阿司匹林，近期胃部不适。'];

/** An order of the first doctor, with all that follows from what is given. */
export function newOrder(patients: Patients, given: Given): Order {
  const createTime = given.createTime ?? Date.now() - 2 * hour;
  const patient = patients.named(given.patientName);
  const isAccepted = given.state === 3 || given.state === 4;
  return {
    doctorAccountId: 1001,
    doctorName: '林若溪',
    patientId: patient.patientId,
    patientAccountId: patient.patientAccountId,
    patientSex: patient.sex,
    patientAge: ageOf(patient),
    patientPhone: patient.phone,
    createTime,
    updateTime: createTime,
    imageUrls: '',
    roomId: given.id + 5000,
    serialNo: `NO${createTime}${given.id}`,
    ...(isAccepted && { acceptTime: createTime + 10 * minute, expectServiceEndTime: createTime + 2 * day }),
    ...(given.orderType === appointment && { reserveStartTime: createTime + day, reserveEndTime: createTime + day + 30 * minute }),
    ...given,
  };
}

export function createOrders(patients: Patients): Order[] {
  const now = Date.now();
  const order = (given: Given) => newOrder(patients, given);
  return [
    order({ id: 3001, patientName: '王建国', orderType: 2, state: 3, diseaseDesc: '高血压五年，近一周晨起头晕，血压 150/95。' }),
    order({ id: 3002, patientName: '李秀英', orderType: 2, state: 3, diseaseDesc: '活动后心慌、气短两周。', createTime: now - 5 * hour }),
    order({
      id: 3003,
      patientName: '陈思远',
      orderType: 1,
      state: 3,
      diseaseDesc: '体检发现心电图 ST 段改变，想请医生看看。',
      reserveStartTime: now - 10 * minute,
      reserveEndTime: now + 20 * minute,
    }),
    order({
      id: 3004,
      patientName: '赵文静',
      orderType: 1,
      state: 2,
      diseaseDesc: '孕前咨询，既往有二尖瓣脱垂。',
      reserveStartTime: now + 26 * hour,
      reserveEndTime: now + 26 * hour + 30 * minute,
    }),
    order({ id: 3005, patientName: '孙志强', orderType: 2, state: 2, diseaseDesc: '支架术后半年，想调整用药。', createTime: now - 15 * minute }),
    order({ id: 3006, patientName: '周雨桐', orderType: 7, state: 3, diseaseDesc: '备孕期间如何控制血压？' }),
    order({
      id: 3007,
      patientName: '吴桂芳',
      orderType: 2,
      state: 4,
      diseaseDesc: '下肢水肿。',
      createTime: now - 9 * day,
      endTime: now - 8 * day,
      prescriptionOrderId: 8005,
      prescriptionStatus: 5,
      prescriptionPdf: '/documents/1.svg?name=处方笺',
    }),
    order({ id: 3008, patientName: '郑海燕', orderType: inquiry, state: 2, diseaseDesc: '早搏，动态心电图报告想请医生解读。', createTime: now - 40 * minute }),
    order({
      id: 3009,
      patientName: '何俊杰',
      orderType: appointment,
      state: 9,
      diseaseDesc: '阵发性心悸三个月，发作时伴有出汗，持续十分钟左右，可自行缓解。外院做过心电图和心脏彩超，均未见明显异常。想请医生看看是否需要做进一步检查，平时生活中又该注意什么。',
      imageUrls: '/documents/1.svg?name=心电图,/documents/2.svg?name=心脏彩超',
      reserveStartTime: now + 3 * hour,
      reserveEndTime: now + 3.5 * hour,
    }),
    order({
      id: 3010,
      patientName: '欧阳婉清',
      orderType: appointment,
      state: 2,
      diseaseDesc: '产后血压偏高，想了解哺乳期用药。',
      createTime: now - day,
      reserveStartTime: now - 5 * minute,
      reserveEndTime: now + 25 * minute,
    }),
    order({ id: 3011, patientName: '罗成', orderType: appointment, state: 4, diseaseDesc: '心衰随访。', createTime: now - 6 * day }),
    order({ id: 3012, patientName: '高敏', orderType: appointment, state: 5, diseaseDesc: '体检发现窦性心律不齐。', createTime: now - 4 * day, endReasonType: 1 }),
    order({
      id: 3013,
      patientName: '谢文博',
      orderType: appointment,
      state: 10,
      diseaseDesc: '腰椎间盘突出，想开止痛药。',
      createTime: now - 5 * day,
      endReasonDesc: '所述病情不属于本科室诊疗范围，建议预约骨科。',
    }),
    order({ id: 3014, patientName: '唐心怡', orderType: consulting, state: 2, diseaseDesc: '父亲高血压，家用血压计怎么选？', createTime: now - 25 * minute }),
    order({ id: 3015, patientName: '邓国华', orderType: consulting, state: 4, diseaseDesc: '冬天运动要注意什么？', createTime: now - 3 * day }),
    order({ id: 3017, patientName: '吴桂芳', orderType: appointment, state: 4, diseaseDesc: '心衰一年复查，带上次的心脏彩超。', createTime: now - 40 * day }),
    order({ id: 3018, patientName: '吴桂芳', orderType: consulting, state: 4, diseaseDesc: '老人冬天能喝参汤吗？', createTime: now - 75 * day }),
    order({ id: 3016, patientName: '彭丽', orderType: consulting, state: 5, diseaseDesc: '鱼油有必要吃吗？', createTime: now - 2 * day, endReasonType: 1 }),
    order({
      id: 3201,
      patientName: '王建国',
      orderType: medicationRequest,
      state: 2,
      disease: '原发性高血压',
      diseaseDesc: '血压平稳，氨氯地平还剩三天的量。',
      createTime: now - 3 * hour,
    }),
    order({
      id: 3202,
      patientName: '李秀英',
      orderType: medicationRequest,
      state: 2,
      disease: '冠状动脉粥样硬化性心脏病，阵发性心房颤动，长期口服抗凝药物，近一个月没有胸痛发作，活动后偶有心慌',
      diseaseDesc: '想继续原来的方案。',
      createTime: now - 20 * hour,
    }),
    order({
      id: 3203,
      patientName: '吴桂芳',
      orderType: medicationRequest,
      state: 4,
      disease: '慢性心力衰竭',
      diseaseDesc: '腿已经不肿了，药快吃完了。',
      createTime: now - 12 * day,
    }),
    ...patients.all.slice(20, 44).map(({ patientName }, index) =>
      order({
        id: 3100 + index,
        patientName,
        orderType: inquiry,
        state: 4,
        diseaseDesc: complaints[index % complaints.length]!,
        createTime: now - (10 + index) * day,
        endTime: now - (9 + index) * day,
      }),
    ),
  ];
}
