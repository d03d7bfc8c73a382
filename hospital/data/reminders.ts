import dayjs from 'dayjs';
import type { Patients } from './patients';

export const admission = 1;
const revisit = 5;

/** What patients are told at certain times of day, from a day on. */
export interface Reminder {
  id: number;
  doctorAccountId: number;
  /** 1 before a stay in hospital, 5 before a revisit. */
  type: number;
  patientIds: number[];
  /** As in "08:00,20:00". */
  intervalTimes: string;
  startTime: number;
  /** "wx", "sms" or both, joined by ",". */
  way: string;
  remark: string;
  /** 1 on, 0 off. */
  enable: number;
}

export function createReminders(patients: Patients): Reminder[] {
  const reminders: Reminder[] = [];
  const remind = (type: number, names: string[], days: number, intervalTimes: string, way: string, remark: string, enable = 1) => {
    reminders.push({
      id: 701 + reminders.length,
      doctorAccountId: 1001,
      type,
      patientIds: names.map((name) => patients.named(name).patientId),
      intervalTimes,
      startTime: dayjs().startOf('day').add(days, 'day').valueOf(),
      way,
      remark,
      enable,
    });
  };
  remind(admission, ['罗成'], 3, '08:00', 'sms', '请携带身份证和医保卡，上午 9 点前到住院部一楼办理入院。');
  remind(admission, ['孙志强', '郑海燕'], 1, '08:00,20:00', 'wx,sms', '入院前一天晚上 10 点后禁食，降压药照常服用。');
  remind(revisit, ['吴桂芳'], 14, '09:00', 'wx', '心衰复诊，请带上近两周的体重记录。');
  remind(revisit, ['王建国', '邓国华'], -5, '07:30', 'sms', '复诊当天早晨空腹抽血。', 0);
  remind(revisit, ['彭丽'], 20, '08:00,12:30,19:00', 'wx,sms', '复查血脂和肝功能。');
  return reminders;
}
