/*
 * Keeps the announcements of the platform and remembers which accounts have read them. The texts
 * are stored with ages in days, which become real times when the collection is created, so the
 * news looks equally fresh on whatever day that happens. Creation goes through the same publishing
 * and reading methods that serve later announcements.
 */
import dayjs from 'dayjs';

/** News from the platform to all its doctors, as the API names the fields. */
export interface Announcement {
  id: number;
  title: string;
  /** HTML. */
  content: string;
  createTime: number;
  publishTime: number;
  invalidTime: number;
  publisher: string;
}

/** Newest first. */
const published: [daysAgo: number, time: string, validDays: number, publisher: string, title: string, content: string][] = [
  [0, '08:30', 30, '平台运营中心', '冬春季呼吸道疾病线上接诊安排', '<p>近期呼吸道感染患者增多，请各位医生尽量保持在线状态，并在30分钟内回复患者。</p><p>对持续高热、呼吸困难或意识改变的患者，请立即建议线下就诊，并在病历中注明。</p>'],
  [1, '17:05', 60, '药事管理部', '线上处方审核规则调整通知', '<p>为保障用药安全，即日起降压药、降糖药的单张处方用量不超过<b>12周</b>。</p><p>超出用量的处方将由药师退回，退回原因可在“处方服务”中查看。</p>'],
  [3, '10:00', 90, '医生服务部', '团队管理功能上线', '<p>您可以邀请其他医生加入团队，共同管理患者。</p><ul><li>首页进入“团队管理”，点击“新增成员”；</li><li>对方同意后，即可查看其患者列表。</li></ul>'],
  [6, '09:20', 14, '平台运营中心', '系统升级维护公告', '<p>平台将于本周日凌晨1:00至4:00进行升级维护，期间无法开具处方和接听视频。</p><p>请提前与患者沟通，合理安排问诊时间。</p>'],
  [12, '15:40', 180, '药事管理部', '二甲双胍缓释片说明书修订提示', '<p>国家药品监督管理局发布公告，对二甲双胍缓释片说明书的【注意事项】进行修订。</p><p>长期用药的患者建议定期监测维生素B12水平，肾功能不全者请按肾小球滤过率调整剂量。</p>'],
  [20, '11:15', 7, '医生服务部', '医生节线上义诊报名', '<p>义诊活动现已开放报名，每位医生可选择一个时段，时长不少于1小时。</p><p>报名截止后，名单将统一公布。</p>'],
  [33, '14:00', 365, '医生服务部', '电子签名使用说明', '<p>开具处方、签署病历前请先完成电子签名授权，授权有效期内无需重复输入密码。</p>'],
  [47, '16:30', 365, '平台运营中心', '患者隐私保护提醒', '<p>请勿截屏或转发患者的病历、检查报告和联系方式。</p><p>对外交流病例时，请隐去姓名、证件号码等个人信息。</p>'],
  [61, '09:00', 20, '平台运营中心', '国庆假期问诊服务安排', '<p>假期期间平台正常服务，客服在线时间为9:00至18:00。</p>'],
  [80, '13:25', 365, '药事管理部', '冷链药品配送范围扩大', '<p>胰岛素等冷链药品的配送范围已扩大至全省，预计次日送达。</p>'],
  [102, '10:45', 365, '医生服务部', '问诊服务质量评价标准', '<p>服务质量由回复时效、患者评价和病历完整度三部分组成，每月更新一次。</p>'],
  [131, '09:30', 30, '平台运营中心', '提现到账时间调整', '<p>自下月起，提现申请将在3个工作日内到账，节假日顺延。</p>'],
];

export class Announcements {
  /** Newest first. */
  readonly all: Announcement[] = [];
  /**
   * Keyed by the announcement object and not by its id, so a copy of an announcement counts as
   * unread.
   */
  readonly #readers = new Map<Announcement, Set<number>>();

  find(id: unknown): Announcement | undefined {
    // The id may come as text: "812" finds 812. What isn't a number becomes NaN, which equals no
    // id, so the result is undefined.
    return this.all.find((one) => one.id === Number(id));
  }

  /**
   * Given fields win over the defaults, as they are spread last. The default id counts on from the
   * length of the list, 801 for the first, so removing entries would make ids repeat.
   */
  publish(given: Pick<Announcement, 'title'> & Partial<Announcement>): Announcement {
    const publishTime = given.publishTime ?? Date.now();
    const announcement = {
      ...{ id: 801 + this.all.length, content: '', publisher: '平台运营中心', createTime: publishTime, publishTime },
      ...{ invalidTime: dayjs(publishTime).add(1, 'month').valueOf(), ...given },
    };
    this.all.unshift(announcement);
    return announcement;
  }

  read(announcement: Announcement, accountId: number): void {
    // Reading twice changes nothing, as the accounts are in a set.
    this.#readers.set(announcement, (this.#readers.get(announcement) ?? new Set()).add(accountId));
  }

  /**
   * Expired news doesn't count. Right after creation account 1002 has 9 of the 12 unread, as three
   * have expired; account 1001 has 4.
   */
  unreadBy(accountId: number): Announcement[] {
    return this.all.filter((one) => one.invalidTime > Date.now() && !this.#readers.get(one)?.has(accountId));
  }
}

export function createAnnouncements(): Announcements {
  const announcements = new Announcements();
  // Publishing puts each one in front, so the oldest must go first for the list to end up newest
  // first. The oldest gets id 801, today's 812.
  for (const [daysAgo, time, validDays, publisher, title, content] of published.toReversed()) {
    const day = dayjs().subtract(daysAgo, 'day');
    // What is out today came before this moment, at whatever hour the hospital opens.
    const publishTime = Math.min(dayjs(`${day.format('YYYY-MM-DD')} ${time}`).valueOf(), Date.now());
    // Counted from the day of publishing to the end of the last day: published 20 days ago and
    // valid for 7, it ran out 13 days ago.
    const invalidTime = day.add(validDays, 'day').endOf('day').valueOf();
    const announcement = announcements.publish({ title, content, publisher, publishTime, invalidTime });
    if (daysAgo > 7) for (const doctor of oldHands) announcements.read(announcement, doctor);
  }
  return announcements;
}

/** Accounts of those who have worked here for long. */
const oldHands = [1001, 1005, 1006, 1007];
