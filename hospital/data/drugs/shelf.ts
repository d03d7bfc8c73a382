import { createChance } from '../chance';

/** Drugs for the same complaints. */
export interface Shelf {
  indication: string;
  caution: string;
  drugs: string;
}

/** A drug as the catalogue lists it, with what a doctor usually prescribes of it. */
export interface Drug {
  drugId: number;
  drugName: string;
  genericName: string;
  /** "001" western, "002" herbs, "003" injection, "004" patent medicine. */
  categoryCode: string;
  specification: string;
  manufacturer: string;
  hisDrugCode: string;
  /** Of one dose; of a herb's amount. */
  useUnit: string;
  packAgeUnit: string;
  pouchPackingQuantity: number;
  /** In cents; herbs by the kilogram. */
  price: number;
  /** In percent. */
  rewardRatio: number;
  salesTaxRate: number;
  drugUsage?: string;
  frequency?: string;
  perDosage?: string;
  processingCode?: string;
  indication: string;
  caution: string;
}

/** The drug without what only the guide for patients tells. */
export function withoutGuide(drug: Drug): Omit<Drug, 'indication' | 'caution'> {
  const { indication: _indication, caution: _caution, ...rest } = drug;
  return rest;
}

const makers: Record<string, string[]> = {
  '001': ['浙江瓯海制药有限公司', '江苏润禾药业股份有限公司', '山东齐云制药有限公司', '上海浦泽药业有限公司', '四川蓉安制药有限公司', '广东粤康药业有限公司'],
  '002': ['安徽亳州百草堂饮片有限公司', '浙江磐安药材有限公司', '甘肃陇原中药饮片有限公司'],
  '003': ['河北燕北制药有限公司', '江苏润禾药业股份有限公司', '湖北江汉生物制药有限公司'],
  '004': ['杭州青岐堂药业有限公司', '吉林长白参茸制药有限公司', '贵州黔灵苗药有限公司', '北京和济堂制药有限公司', '广西桂岭药业有限公司'],
};

const forms = /(缓释|控释|肠溶|分散|咀嚼|口服)?(氯化钠注射液|注射液|胶囊|胶丸|滴丸|颗粒|溶液|糖浆|片|丸|散|液|饮|膏|水|浆)$/;
const times = { pills: ['每日一次', '每日两次', '每日三次'], injections: ['qd', 'bid', 'tid'] };
/** What a doctor counts out of a whole bottle. */
const fromBottle = { 丸: '8', ml: '10' };
/** Insulin is given by the unit, not by the pen. */
const insulin = { useUnit: '单位', pouchPackingQuantity: 4, perDosage: '4' };
const wholes: Record<string, string> = { 袋: '盒', 瓶: '瓶' };

export const shelved = (categoryCode: string, id: number, maker: (all: string[]) => string) => ({
  drugId: Number(categoryCode) * 10_000 + id,
  categoryCode,
  hisDrugCode: `YP${categoryCode}${String(id).padStart(4, '0')}`,
  manufacturer: maker(makers[categoryCode]!),
  pouchPackingQuantity: 1,
});

/** Every pack of every drug of these shelves. */
export function unpack(categoryCode: string, shelves: Shelf[]): Drug[] {
  const { between, pick } = createChance(Number(categoryCode));
  const isInjected = categoryCode === '003';
  const drugs: Drug[] = [];
  for (const { indication, caution, drugs: lines } of shelves) {
    for (const line of lines.trim().split('\n')) {
      const [drugName, packs, price, timesADay, how] = line.trim().split(' ') as [string, string, string, string, string];
      const manufacturer = pick(makers[categoryCode]!);
      const loose = isInjected ? undefined : (/^\d+(丸|ml)×1瓶/.exec(packs)?.[1] as keyof typeof fromBottle | undefined);
      for (const [index, specification] of packs.split('/').entries()) {
        const [, count, piece] = /×(\d+)(.)$/.exec(specification)!;
        const firstCount = Number(/×(\d+)/.exec(packs)![1]);
        drugs.push({
          ...shelved(categoryCode, drugs.length + 1, () => manufacturer),
          drugName,
          genericName: drugName.replace(/^注射用/, '').replace(forms, '') || drugName,
          specification,
          useUnit: loose ?? piece!,
          packAgeUnit: Number(count) === 1 ? piece! : (wholes[piece!] ?? '盒'),
          price: Math.round(Number(price) * 100 * (index === 0 ? 1 : Math.max(0.7, Number(count) / firstCount) * 0.96)),
          rewardRatio: between(4, 20),
          salesTaxRate: 13,
          drugUsage: isInjected ? how : `${how}服药`,
          frequency: times[isInjected ? 'injections' : 'pills'][Number(timesADay) - 1]!,
          perDosage: loose ? fromBottle[loose] : '1',
          indication,
          caution,
          ...(specification.endsWith('单位×1支') && insulin),
        });
      }
    }
  }
  return drugs;
}
