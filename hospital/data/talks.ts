/*
 * Holds the scripted messages that fill the consultation rooms at the start, keyed by order id.
 * `createRooms` looks up an order's talk here, puts the intake message before it unless it already
 * opens with type 10 or 3001, and posts it in array order. Times come from the position, 90
 * seconds apart, so the order of the entries is the order of the conversation. Entries with an
 * `rpId` or `caseHistoryId` get the matching card's content merged in, and their own keys win over
 * it.
 */
import { saltArticle } from './articles';
import type { RoomMessage } from './rooms';

/**
 * Only the type is required: `post` fills in sender, receivers and time where they are absent, and
 * sets `messageId` itself even if one is given.
 */
export type Posted = Partial<RoomMessage> & { messageType: number };

/**
 * Senders are roles, not account ids, so the same three numbers serve every room. A message
 * without `from` counts as sent by `system`.
 */
export const patient = 100;
export const doctor = 202;
export const system = 999;

const says = (from: number, text: string): Posted => ({ messageType: 1, from, text });
/**
 * The name travels in a query, so it has to be encoded; a bare "&" or "#" would cut it short.
 */
const paper = (name: string) => `/documents/1.svg?name=${encodeURIComponent(name)}`;
/**
 * Also handed straight to `map`, which passes the index as a second argument, so a second
 * parameter here would receive it. The name enters the path unencoded.
 */
const photo = (name: string) => `/photos/${name}.svg`;

/** A whole consultation with everything that a room can show, so that each of its cards can be looked at. */
const wholeConsultation: Posted[] = [
  {
    messageType: 10,
    from: patient,
    patientDiseaseDesc: '双下肢水肿三周，傍晚加重，有高血压病史十年。',
    urls: ['legs', 'pressure', 'heart', 'drugs'].map(photo),
  },
  { messageType: 902, qaId: 1 },
  says(patient, '医生您好[Happy]最近两条腿都肿，按下去一个坑。'),
  says(doctor, '您好，先把最近的化验单发给我看看[Handshake]'),
  { messageType: 2, from: patient, url: paper('肝肾功能') },
  { messageType: 2, from: doctor, url: photo('food') },
  { messageType: 30, from: patient },
  { messageType: 701, from: doctor, type: 3, callType: 1 },
  { messageType: 701, from: doctor, type: 5, callType: 2, durationSeconds: 3725 },
  { messageType: 601, productId: 301, productName: '心功能三项（居家采样检测套餐）', price: 128, img: photo('test') },
  { messageType: 801, ...saltArticle },
  { messageType: 70, rpId: 8001 },
  { messageType: 230, rpId: 8002 },
  { messageType: 75, rpId: 8003 },
  { messageType: 80, rpId: 8004 },
  { messageType: 90, rpId: 8005 },
  { messageType: 810, rpId: 8005 },
  { messageType: 811, from: patient },
  {
    messageType: 3001,
    from: patient,
    disease: '高血压病',
    diseaseDesc: '长期服用缬沙坦，血压稳定，药快吃完了。',
    imgUrls: [photo('drugs')],
    drugs: [
      { drugName: '缬沙坦胶囊 80mg×14粒', drugAmount: 2 },
      { drugName: '阿司匹林肠溶片 100mg×30片', drugAmount: 1 },
    ],
  },
  { messageType: 3002 },
  { messageType: 210, caseHistoryId: 901 },
  { messageType: 1002, from: doctor, taskId: 7, taskTitle: '心衰患者两周随访' },
  { messageType: 1003, from: patient, taskId: 7 },
  { messageType: 2000, title: '本次服务将于 2 小时后结束' },
  says(patient, '腿肿已经消了，谢谢您。'),
  { messageType: 999 },
  { messageType: 1001, orderId: 3007 },
];

/** What was said in the rooms before the hospital opened, by order. */
export const talks: Record<number, Posted[]> = {
  3001: [
    says(patient, '林医生您好，最近一周早上起来总是头晕。'),
    says(doctor, '您好，早晚各量过血压吗？数值大概多少？'),
    says(patient, '早上 150/95 左右，晚上好一些，135/85。'),
    says(doctor, '现在吃的是什么药？每天几点吃？'),
    says(patient, '氨氯地平，每天晚饭后一片。'),
    { messageType: 701, from: doctor, type: 4, callType: 2, durationSeconds: 385 },
    says(doctor, '建议改到早上起床后服用，先观察三天，每天把血压发给我。'),
    says(patient, '好的，谢谢医生[Happy]'),
  ],
  3002: [says(patient, '医生，我上两层楼就心慌气短，需要做什么检查？'), says(doctor, '您好，之前做过心电图或者心脏彩超吗？')],
  3007: wholeConsultation,
  // A room shows only the newest state of its medical record.
  3100: [{ messageType: 40, caseHistoryId: 902 }],
  3101: [{ messageType: 35, caseHistoryId: 903 }],
};
