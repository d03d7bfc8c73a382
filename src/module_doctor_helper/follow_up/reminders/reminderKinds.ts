import { visitApi } from '@/api_repository';

/** What patients are reminded of. The two are alike but for these. */
export const reminderKinds = {
  admission: {
    title: '住院提醒',
    addText: '添加新的入院提醒',
    textSize: 14,
    editor: '/pageHospitalRemindDetail',
    list: visitApi.inHosList,
    add: visitApi.inHosAdd,
  },
  revisit: {
    title: '复诊提醒',
    addText: '添加新的复诊提醒',
    textSize: 12,
    editor: '/pageHospitalVisitDetail',
    list: visitApi.inHosListByType,
    add: visitApi.inHosAddByType,
  },
};

export type ReminderKind = keyof typeof reminderKinds;
