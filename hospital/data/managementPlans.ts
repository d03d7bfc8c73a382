/*
 * Turns a text table into treatment plans, one for each line. A line is split at "|", its illness
 * is looked up among the diagnoses to get the code, and its last column becomes prescription
 * lines. Herbal plans hand that column whole to `recipe`, while the others go drug by drug through
 * `lineOf` and then `supply`, which works out the number of packs.
 */
import type { Drug } from './drugs';
import { lineOf, recipe, type Diagnosis, type Line } from './prescriptions';

/** What the platform offers for an illness: drugs, and the services that go with them. */
export interface ManagementPlan {
  id: number;
  diseaseCode: string;
  diseaseName: string;
  name: string;
  therapy: string;
  /** In days. */
  managementCycle: number;
  /** In cents, as `sfee`, the doctor's share. */
  msFee: number;
  sfee: number;
  tenantId: number;
  serve: { type: string; typeDesc: string; status: string; statusDesc: string; fee: number }[];
  diseaseRespList: Diagnosis[];
  drugTemplateRespList: Line[];
  drugCateCode: string;
}

/** Category, illness, therapy, days, the doctor's yuan, drugs. */
const offered = `
  001|原发性高血压|单药起始|30|20|苯磺酸氨氯地平片
  001|原发性高血压|联合降压|90|50|缬沙坦胶囊、硝苯地平控释片
  001|高血压2级|小剂量利尿剂联合|90|50|厄贝沙坦片、吲达帕胺缓释片
  001|冠状动脉粥样硬化性心脏病|二级预防|90|60|阿司匹林肠溶片、阿托伐他汀钙片、酒石酸美托洛尔片
  001|慢性心力衰竭|规范化药物治疗|90|80|沙库巴曲缬沙坦钠片、琥珀酸美托洛尔缓释片、螺内酯片、达格列净片
  001|心房颤动|抗凝与心室率控制|30|60|利伐沙班片、富马酸比索洛尔片
  001|高脂血症|他汀治疗|90|30|瑞舒伐他汀钙片
  001|2型糖尿病|口服降糖|90|50|盐酸二甲双胍片、阿卡波糖片
  001|2型糖尿病|二联治疗|90|50|盐酸二甲双胍缓释片、磷酸西格列汀片
  001|慢性胃炎|抑酸护胃|28|20|奥美拉唑肠溶胶囊、铝碳酸镁咀嚼片
  001|过敏性鼻炎|抗过敏|14|15|氯雷他定片、孟鲁司特钠片
  001|2型糖尿病性周围神经病变|营养神经|60|30|甲钴胺片
  004|胸痹心痛病|活血化瘀|30|30|复方丹参滴丸、通心络胶囊
  004|心悸病|益气养阴|30|30|稳心颗粒、参松养心胶囊
  004|不寐病|养心安神|28|20|百乐眠胶囊
  002|不寐病|酸枣仁汤加减|14|30|酸枣仁 15 茯苓 12 川芎 6 百合 9 甘草 6
  002|胸痹心痛病|化瘀通络|14|40|丹参 30 川芎 9 红花 9 赤芍 12 桂枝 6 甘草 6
  002|感冒病|疏风清热|5|15|金银花 15 连翘 15 薄荷 6 后下 荆芥 9 桔梗 6 甘草 6
  003|2型糖尿病性周围神经病变|营养神经|14|20|甲钴胺注射液、维生素B1注射液`;

const services = { TWWZ: '图文问诊', YYTX: '用药提醒', HJKP: '患教科普', ZHSF: '智慧随访' };

/**
 * A frequency missing here makes the amount in `supply` come out as `NaN`, so a new drug in the
 * table may need its frequency added.
 */
const timesADay: Record<string, number> = { 每日一次: 1, 每日两次: 2, 每日三次: 3, qd: 1, bid: 2 };

/** As many packs as last for so many days. */
function supply(line: Line, days: number): Line {
  // Units in a pack: "180丸×1瓶" gives 180 from the bottle, "5mg×28片" gives 28 from the box. A
  // specification that fits neither form throws here.
  const [, inBottle, inBox] = /^(\d+)(?:丸|ml)×1瓶|×(\d+)/.exec(line.specification)!;
  const needed = days * timesADay[line.frequency!]! * Number(line.perDosage);
  // Rounded up, so the supply covers the whole cycle: 30 days, once a day, one tablet, from boxes
  // of 28, makes 2 boxes.
  return { ...line, medicationCycle: days, drugAmount: Math.ceil(needed / Number(inBottle ?? inBox)) };
}

export const createManagementPlans = (drugs: Drug[], diagnoses: { id: string; name: string }[]): ManagementPlan[] =>
  offered
    .trim()
    .split('\n')
    .map((line, index) => {
      // The cast checks nothing, so a table line must have its six columns in this order. Ids
      // follow the position in the table (701 for the first line), so a line inserted in the
      // middle shifts those after it.
      const [drugCateCode, diseaseName, therapy, days, yuan, names] = line.trim().split('|') as [string, string, string, string, string, string];
      // The illness must be spelled exactly as in `diagnoses`; an unknown one stops the creation
      // of the whole list.
      const diseaseCode = diagnoses.find(({ name }) => name === diseaseName)!.id;
      // Herbal recipes list name and grams separated by spaces, not drug names joined by "、". The
      // fee column is in yuan for both kinds: 20 becomes an `sfee` of 2000 cents and an `msFee` of
      // 4000.
      const isHerbal = drugCateCode === '002';
      return {
        id: 701 + index,
        diseaseCode,
        diseaseName,
        name: `${diseaseName}${therapy}方案`,
        therapy,
        managementCycle: Number(days),
        msFee: Number(yuan) * 200,
        sfee: Number(yuan) * 100,
        tenantId: 1,
        serve: Object.entries(services).map(([type, typeDesc]) => ({ type, typeDesc, status: 'ENABLE', statusDesc: '已启用', fee: 0 })),
        diseaseRespList: [{ diseaseCode, diseaseDesc: diseaseName }],
        drugTemplateRespList: isHerbal ? recipe(drugs, names, Number(days)) : names.split('、').map((name) => supply(lineOf(drugs, name), Number(days))),
        drugCateCode,
      };
    });
