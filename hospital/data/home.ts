import { appointment, consulting, inquiry, interpretation } from './orders';

/** An entry of the menus that the hospital offers; groups and sub-groups are entries with a list. */
export interface Menu {
  code: string;
  menuName: string;
  expandIcon?: string;
  list?: Menu[];
}

/** Where the hospital serves the pictures of the menu entries. */
export const menuPictures = '/menu-pictures/';

const entry = (code: string, menuName: string): Menu => ({ code, menuName, expandIcon: `${menuPictures}${code}` });

export const createMenus = (): Menu[] => [
  {
    code: 'SY',
    menuName: '首页',
    list: [
      {
        code: 'JGG',
        menuName: '九宫格',
        list: [
          entry('SFGL', '患者随访'),
          entry('WDYX', '我的药箱'),
          entry('YYSQ', '用药申请'),
          entry('JCFW', '检测服务'),
          entry('BGJD', '报告解读'),
          entry('HZGL', '会诊管理'),
          entry('YYZD', '用药指导'),
          entry('HJZL', '患教资料'),
          entry('ZYTX', '住院提醒'),
          entry('FZTX', '复诊提醒'),
          entry('SQDD', '申请订单'),
          entry('TDGL', '团队管理'),
          entry('YXGL', '营销管理'),
          entry('RWGL', '任务管理'),
          entry('FWSZ', '服务设置'),
        ],
      },
      { code: 'HZFW', menuName: '患者服务', list: [entry('HZBD', '患者报道'), entry('CFFW', '处方服务'), entry('JBGLJH', '疾病管理计划')] },
      { code: 'WDHZ1', menuName: '我的患者', list: [entry('WDHZ', '我的患者')] },
    ],
  },
  { code: 'XSZX', menuName: '学术中心' },
  {
    code: 'GRZX',
    menuName: '个人中心',
    list: [
      { code: 'WDQB', menuName: '我的钱包', list: [entry('QBYE', '钱包余额')] },
      {
        code: 'WDFW',
        menuName: '我的服务',
        list: [entry('GRZY', '个人主页'), entry('EWMMP', '二维码名片'), entry('FWJL', '服务记录'), entry('FWSZ1', '服务设置')],
      },
      {
        code: 'GDGN',
        menuName: '更多功能',
        list: [
          entry('YHKGL', '银行卡管理'),
          entry('DZGL', '地址管理'),
          entry('GYJL', '购药记录'),
          entry('WDYZX', '我的医责险'),
          entry('BZZX', '帮助中心'),
        ],
      },
    ],
  },
];

/** A service that a doctor offers, with his settings for it. */
interface Service {
  id: number;
  /** The type of its orders. */
  businessType: number;
  title: string;
  subtitle: string;
  /** 1 on, anything else off; so are the next two. */
  state: number;
  adviceOpen: number;
  prescriptionOpen: number;
  realPrice: number;
  /** How long one order lasts. */
  serviceTime: string;
  /** 1 hours, 2 minutes. */
  serviceTimeUnit: number;
  brief: string;
}

/** What one doctor finds on the home tab when he comes in. */
export interface Desk {
  onlineState: 'ONLINE' | 'OFFLINE';
  services: Service[];
  /** Waiting work by the code of the menu entry. */
  redCount: Record<string, number>;
  unreadNotices: number;
}

const usual = { state: 1, adviceOpen: 1, prescriptionOpen: 1, serviceTimeUnit: 1, brief: '' };

const newDesk = (accountId: number): Desk => ({
  onlineState: 'ONLINE',
  services: [
    { ...usual, businessType: inquiry, title: '在线问诊', subtitle: '通过图文、语音与患者沟通病情', realPrice: 50, serviceTime: '48' },
    { ...usual, businessType: appointment, title: '视频问诊', subtitle: '按预约时间与患者视频', realPrice: 120, serviceTime: '20', serviceTimeUnit: 2 },
    { ...usual, businessType: consulting, title: '在线咨询', subtitle: '解答患者的健康问题', realPrice: 30, serviceTime: '24', state: 0, adviceOpen: 0 },
    { ...usual, businessType: interpretation, title: '报告解读', subtitle: '为患者解读检查检验报告', realPrice: 39.9, serviceTime: '24' },
  ].map((service) => ({ id: accountId * 10 + service.businessType, ...service })),
  redCount: {},
  unreadNotices: 0,
});

/** By account id; a doctor without one starts with an empty desk. */
export class Desks extends Map<number, Desk> {
  constructor() {
    super([[1001, { ...newDesk(1001), unreadNotices: 5 }]]);
  }

  of(accountId: number): Desk {
    const desk = this.get(accountId) ?? newDesk(accountId);
    this.set(accountId, desk);
    return desk;
  }
}

/** What the app stores for phones announce; none means that every doctor has the newest app. */
export interface AppVersion {
  version: string;
  updateLog: string;
  resourceUrl: string;
  isForceUpdate: number;
}
