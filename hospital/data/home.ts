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
];

/** What one doctor finds on the home tab when he comes in. */
export interface Desk {
  onlineState: 'ONLINE' | 'OFFLINE';
  services: { businessType: number; title: string; state: number; adviceOpen: number }[];
  /** Waiting work by the code of the menu entry. */
  redCount: Record<string, number>;
}

export const newDesk = (): Desk => ({
  onlineState: 'ONLINE',
  services: [
    { businessType: 2, title: '在线问诊', state: 1, adviceOpen: 1 },
    { businessType: 1, title: '视频问诊', state: 1, adviceOpen: 1 },
    { businessType: 7, title: '在线咨询', state: 0, adviceOpen: 0 },
  ],
  redCount: {},
});

/** By account id; a doctor without one starts with an empty desk. */
export function createDesks(): Map<number, Desk> {
  return new Map([[1001, newDesk()]]);
}

/** What the app stores for phones announce; none means that every doctor has the newest app. */
export interface AppVersion {
  version: string;
  updateLog: string;
  resourceUrl: string;
  isForceUpdate: number;
}
