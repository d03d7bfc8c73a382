/*
 * Holds consultations between doctors about a patient and works out how each stands for a given
 * doctor. No status is stored: `statusFor` derives it on request from the cancel reason, the
 * guests' answers, the summaries and the clock, so two doctors can see the same meeting
 * differently. `Meetings` keeps the list and `call` adds to it. `createMeetings` fills it with
 * samples around today, chosen to cover the various statuses.
 */
import dayjs from 'dayjs';
import { sampleFilm } from './films';
import type { Patients } from './patients';

/**
 * One guest's answer, WAIT until he has given one. REFUSE and CANCEL both take him out of the
 * meeting, but `statusFor` tells them apart.
 */
type Answer = 'WAIT' | 'ACCEPT' | 'REFUSE' | 'CANCEL';
type Status = 'WAITING' | 'PROCESSING' | 'WAIT_WRITE' | 'DONE' | 'CANCLED_YQ' | 'CANCLED_SY' | 'REFUSE';

/** A doctor who is invited to a meeting. */
export interface Guest {
  accountId: number;
  answer: Answer;
  /** Why he refused or withdrew. */
  reason: string;
  /** When he came in. */
  signTime: number | null;
  /**
   * His written opinion; an empty one counts as not yet written.
   */
  proposal: string;
}

/** What a doctor fills in to call a meeting. */
export interface Application {
  title: string;
  patientId: number;
  patientName: string;
  patientPhone: string;
  briefCase: string;
  /** Addresses joined by ",", like the next. */
  briefCaseFiles: string;
  result: string;
  resultFiles: string;
  diagnosis: string;
  objective: string;
  hzType: 'ONLINE' | 'OFFLINE';
  urgency: 'URGENCY' | 'ORDINARY';
}

/** Doctors who talk about a patient of one of them. */
export interface Meeting extends Application {
  id: number;
  /** The account of the doctor who called it. */
  sponsorId: number;
  startTime: number;
  endTime: number;
  createTime: number;
  /** When it last changed. */
  statusTime: number;
  guests: Guest[];
  /** Given when the sponsor has called it off. */
  cancelReason: string;
  /**
   * Set explicitly, not derived from `endTime`: a meeting past its end stays PROCESSING until this
   * is true.
   */
  isOver: boolean;
  /** The sponsor's summary, on which the advice document is written. */
  proposal: string;
  videoUrl: string;
}

/**
 * The two cancelled states read the same to a doctor; they differ in whether the sponsor called
 * the meeting off or guests dropped out.
 */
export const descriptions: Record<Status, string> = {
  WAITING: '待会诊',
  PROCESSING: '会诊中',
  WAIT_WRITE: '待填写',
  DONE: '已完成',
  CANCLED_YQ: '已取消',
  CANCLED_SY: '已取消',
  REFUSE: '会诊驳回',
};

export const meetingFiles = '/meeting-files/';

const isGone = ({ answer }: Guest) => answer === 'REFUSE' || answer === 'CANCEL';

/** How a meeting stands for one of its doctors. */
export function statusFor(meeting: Meeting, accountId: number): Status {
  const { cancelReason, guests, isOver, proposal, startTime } = meeting;
  // The reason doubles as the flag, so calling a meeting off needs a text that isn't empty. It
  // comes first because it holds for everyone, whatever they answered.
  if (cancelReason) return 'CANCLED_YQ';
  // Undefined for the sponsor, unless he is among the guests; the checks below then fall back to
  // the meeting as a whole.
  const guest = guests.find((one) => one.accountId === accountId);
  // Must come before the next check, or a sole guest who refused would see a cancelled meeting,
  // not his own refusal.
  if (guest?.answer === 'REFUSE') return 'REFUSE';
  // `every` is also true for an empty list, so a meeting without guests counts as cancelled.
  if (guest?.answer === 'CANCEL' || guests.every(isGone)) return 'CANCLED_SY';
  if (isOver) {
    // A guest owes an opinion if he accepted; one who left the invitation unanswered has nothing
    // to write and sees DONE. For the sponsor, the meeting's own summary decides.
    const hasWritten = guest ? guest.answer !== 'ACCEPT' || guest.proposal : proposal;
    return hasWritten ? 'DONE' : 'WAIT_WRITE';
  }
  // A guest coming in early starts the meeting before its time.
  return startTime <= Date.now() || guests.some(({ signTime }) => signTime) ? 'PROCESSING' : 'WAITING';
}

/** The meeting still needs that doctor. */
export const isOpenFor = (meeting: Meeting, accountId: number): boolean =>
  ['WAITING', 'PROCESSING', 'WAIT_WRITE'].includes(statusFor(meeting, accountId));

export const newGuest = (accountId: number): Guest => ({ accountId, answer: 'WAIT', reason: '', signTime: null, proposal: '' });

export class Meetings {
  readonly all: Meeting[] = [];
  /** How soon colleagues who aren't signed in themselves do their part; tests that look at a moment in between set it to Infinity. */
  colleaguesActAfterMs = 20_000;

  /**
   * Accepts an id as text too, such as "7001".
   */
  find(id: unknown): Meeting | undefined {
    return this.all.find((meeting) => meeting.id === Number(id));
  }

  /** All meetings that a doctor has called or is invited to. */
  of(accountId: number): Meeting[] {
    return this.all.filter(({ sponsorId, guests }) => sponsorId === accountId || guests.some((guest) => guest.accountId === accountId));
  }

  call(given: Application & Pick<Meeting, 'sponsorId' | 'startTime' | 'endTime' | 'guests'> & Partial<Meeting>): Meeting {
    const now = Date.now();
    // Counting by length gives 7001, 7002 and so on, and stays unique as long as no meeting is
    // removed.
    const id = 7001 + this.all.length;
    // `given` comes last, so the samples can bring their own `createTime` or `isOver`, while an
    // ordinary call gets the defaults.
    const meeting = { id, createTime: now, statusTime: now, cancelReason: '', isOver: false, proposal: '', videoUrl: '', ...given };
    this.all.push(meeting);
    return meeting;
  }
}

const minute = 60_000;

export function createMeetings(patients: Patients): Meetings {
  const meetings = new Meetings();
  const [lin, gu, xu] = [1001, 1005, 1007] as const;
  // Accounts 1101 to 1111, in the order of the names. A further name needs both the length and the
  // tuple type extended.
  const [fang, han, du, su, he, ye, lu, bai, liang, ouyang, kang] = Array.from({ length: 11 }, (_, index) => 1101 + index) as [
    ...[number, number, number, number, number, number, number, number, number, number, number],
  ];
  // A local clock time so many days from today: `at(1, '09:30')` is tomorrow at half past nine,
  // `at(-1, '10:00')` yesterday at ten.
  const at = (days: number, time: string) => dayjs(`${dayjs().add(days, 'day').format('YYYY-MM-DD')} ${time}`).valueOf();
  const accepted = (accountId: number, proposal = ''): Guest => ({ ...newGuest(accountId), answer: 'ACCEPT', proposal });

  // Fills in what the samples share. `given` overrides those defaults, and the completed guests go
  // last because `given` still carries them without their sign-in times.
  const plan = (patientName: string, startTime: number, given: Partial<Meeting> & Pick<Meeting, 'sponsorId' | 'title' | 'diagnosis' | 'briefCase' | 'guests'>) => {
    const { patientId, phone } = patients.named(patientName);
    // 26 hours before the start, or before now if the start is still to come; otherwise a meeting
    // two days ahead would have been called in the future.
    const createTime = Math.min(startTime, Date.now()) - 26 * 60 * minute;
    // Whoever wrote an opinion must have attended, so he gets a sign-in two minutes after the
    // start.
    const guests = given.guests.map((guest) => ({ ...guest, signTime: guest.proposal ? startTime + 2 * minute : guest.signTime }));
    meetings.call({
      ...{ patientId, patientName, patientPhone: phone, briefCaseFiles: '', result: '', resultFiles: '' },
      objective: '明确诊断，制定下一步治疗方案。',
      ...{ hzType: 'ONLINE', urgency: 'ORDINARY', startTime, endTime: startTime + 60 * minute, createTime },
      statusTime: given.isOver ? startTime + 60 * minute : createTime,
      ...given,
      guests,
    });
  };

  // Tomorrow, with one guest who accepted and one yet to answer: WAITING.
  plan('吴桂芳', at(1, '09:30'), {
    sponsorId: lin,
    title: '难治性心力衰竭的用药调整',
    diagnosis: '慢性心力衰竭、高血压',
    briefCase: '女，71岁。反复气促、双下肢水肿三年，近两周加重，夜间不能平卧。规律服用利尿剂与β受体阻滞剂，效果不佳。',
    briefCaseFiles: `${meetingFiles}出院小结.pdf,${meetingFiles}心电图.png`,
    result: '心脏彩超：左室射血分数 32%，二尖瓣中度反流。NT-proBNP 4820 pg/ml。',
    resultFiles: `${meetingFiles}心脏彩超报告.docx`,
    guests: [accepted(fang), newGuest(han)],
  });
  plan('彭丽', at(2, '15:00'), {
    sponsorId: gu,
    title: '高脂血症合并肌痛是否停用他汀',
    diagnosis: '高脂血症',
    briefCase: '女，44岁。服用他汀类药物六周后出现双侧大腿肌肉酸痛，无发热，无酱油色尿。',
    briefCaseFiles: `${meetingFiles}血脂四项.pdf`,
    result: '肌酸激酶 680 U/L，转氨酶轻度升高。',
    urgency: 'URGENCY',
    guests: [newGuest(lin), accepted(du)],
  });
  // Began ten minutes ago, so it is PROCESSING though nobody has signed in.
  plan('孙志强', Date.now() - 10 * minute, {
    sponsorId: xu,
    title: '支架术后抗血小板方案',
    diagnosis: '冠心病，支架术后',
    briefCase: '男，63岁。冠脉支架术后八个月，拟行结肠息肉切除，需评估双抗停药时机与出血风险。',
    briefCaseFiles: `${meetingFiles}手术记录.pdf`,
    guests: [accepted(lin), accepted(liang)],
  });
  // Over, with one opinion written: that guest sees DONE, while the other and the sponsor, whose
  // summary is empty, see WAIT_WRITE.
  plan('欧阳婉清', at(-1, '10:00'), {
    sponsorId: lin,
    title: '妊娠期高血压的多学科评估',
    diagnosis: '妊娠期高血压',
    briefCase: '女，38岁，孕29周。血压波动于 150/98 mmHg，偶有头痛，尿蛋白（±）。',
    isOver: true,
    guests: [accepted(bai, '建议住院观察，完善24小时尿蛋白定量，拉贝洛尔加量，每周复查胎儿生长。'), accepted(ye)],
  });
  plan('罗成', at(-2, '14:00'), {
    sponsorId: gu,
    title: '心衰患者的康复计划',
    diagnosis: '慢性心力衰竭',
    briefCase: '男，66岁。出院三周，活动耐量下降，步行两百米即感气短。',
    hzType: 'OFFLINE',
    isOver: true,
    guests: [accepted(lin), accepted(kang, '可配合益气活血中药，循序渐进进行八段锦训练。')],
  });
  // Summary and both opinions are there, so it is DONE for all three; also the one sample with a
  // film.
  plan('王建国', at(-4, '16:00'), {
    sponsorId: lin,
    title: '顽固性高血压病因筛查',
    videoUrl: sampleFilm,
    diagnosis: '高血压',
    briefCase: '男，58岁。三联降压药足量使用后血压仍在 165/100 mmHg 左右，夜间打鼾明显。',
    isOver: true,
    proposal: '综合各位专家意见：先行睡眠呼吸监测与肾上腺增强CT，暂加用螺内酯20mg每日一次，两周后复诊。',
    guests: [accepted(he, '打鼾伴日间嗜睡，建议睡眠呼吸监测。'), accepted(ye, '建议排查原发性醛固酮增多症。')],
  });
  plan('郑海燕', at(-6, '11:00'), {
    sponsorId: lin,
    title: '频发室性早搏是否需要射频消融',
    diagnosis: '室性早搏',
    briefCase: '女，52岁。心悸半年，动态心电图示室性早搏 18600 次/24小时。',
    hzType: 'OFFLINE',
    isOver: true,
    proposal: '早搏负荷超过15%，建议转诊行射频消融术。',
    guests: [accepted(fang, '符合消融指征。')],
  });
  // The guest who declined sees REFUSE. For the others it is PROCESSING, since the start has
  // passed and `isOver` isn't set.
  plan('谢文博', at(-8, '09:00'), {
    sponsorId: xu,
    title: '腰痛伴胸闷的鉴别',
    diagnosis: '腰椎间盘突出',
    briefCase: '男，49岁。腰痛两年，近一月活动后胸闷，休息可缓解。',
    guests: [{ ...newGuest(lin), answer: 'REFUSE', reason: '当天门诊已满，无法参加' }, accepted(lu)],
  });
  // Called off by the sponsor, so CANCLED_YQ for everybody, including the guest who had accepted.
  plan('周雨桐', at(-10, '15:30'), {
    sponsorId: lin,
    title: '青年高血压继发因素讨论',
    diagnosis: '高血压',
    briefCase: '女，33岁。体检发现血压升高，无家族史。',
    cancelReason: '患者已到上级医院就诊',
    guests: [accepted(ouyang), newGuest(su)],
  });
  // The sole guest withdrew, which makes it CANCLED_SY for the sponsor as well.
  plan('邓国华', at(-12, '10:30'), {
    sponsorId: lin,
    title: '高血压合并头晕',
    diagnosis: '高血压',
    briefCase: '男，60岁。晨起头晕，转头时加重，血压控制可。',
    guests: [{ ...newGuest(su), answer: 'CANCEL', reason: '临时出差，无法参加' }],
  });
  plan('高敏', at(-15, '14:30'), {
    sponsorId: gu,
    title: '体位性心动过速的诊断',
    diagnosis: '体位性心动过速综合征',
    briefCase: '女，27岁。站立后心率升高三十余次，伴乏力。',
    isOver: true,
    proposal: '诊断明确，增加水盐摄入，穿弹力袜，必要时小剂量β受体阻滞剂。',
    guests: [accepted(lin, '同意诊断，先行非药物治疗。')],
  });
  plan('赵文静', at(-20, '09:30'), {
    sponsorId: lin,
    title: '二尖瓣脱垂随访方案',
    diagnosis: '二尖瓣脱垂',
    briefCase: '女，29岁。体检发现二尖瓣脱垂，无症状，计划妊娠。',
    isOver: true,
    proposal: '轻度反流，可正常妊娠，孕期每三个月复查彩超。',
    guests: [accepted(han, '暂无手术指征。'), accepted(bai, '孕期纳入高危门诊管理。')],
  });
  // The samples have ids 7001 to 7012 in the order of the calls above; one inserted in between
  // would shift those after it.
  return meetings;
}
