/*
 * Builds the first doctor's four prescription templates, each a diagnosis with ready lines. The
 * lines come from `lineOf` and `recipe`, which look drugs up by name and throw on an unknown one,
 * so each name here must be in `drugs`.
 */
import type { Drug } from './drugs';
import { lineOf, recipe, type Diagnosis, type Line } from './prescriptions';

/** What a doctor often prescribes; the API's template record names its fields the same way. */
export interface PrescriptionTemplate {
  id: number;
  doctorId: number;
  doctorAccountId: number;
  /** The drug category. */
  type: string;
  diseaseRespList: Diagnosis[];
  /**
   * Ordinary drugs come with amount 1 and a cycle of 14; herbs from `recipe` carry grams, as 15
   * for 酸枣仁, and seven doses.
   */
  drugTemplateRespList: Line[];
}

export function createPrescriptionTemplates(drugs: Drug[]): PrescriptionTemplate[] {
  const lines = (...names: string[]) => names.map((name) => lineOf(drugs, name));
  const own = { doctorId: 501, doctorAccountId: 1001 };
  return [
    { ...own, id: 601, type: '001', diseaseRespList: [{ diseaseCode: 'I10.x00', diseaseDesc: '原发性高血压' }], drugTemplateRespList: lines('苯磺酸氨氯地平片', '缬沙坦胶囊') },
    { ...own, id: 602, type: '001', diseaseRespList: [{ diseaseCode: 'I25.103', diseaseDesc: '冠状动脉粥样硬化性心脏病' }], drugTemplateRespList: lines('阿司匹林肠溶片', '阿托伐他汀钙片', '酒石酸美托洛尔片') },
    { ...own, id: 603, type: '004', diseaseRespList: [{ diseaseCode: 'R00.200', diseaseDesc: '心悸' }], drugTemplateRespList: lines('稳心颗粒') },
    { ...own, id: 604, type: '002', diseaseRespList: [{ diseaseCode: 'BNX090', diseaseDesc: '不寐病' }], drugTemplateRespList: recipe(drugs, '酸枣仁 15 茯苓 12 川芎 6 百合 9 甘草 6') },
  ];
}
