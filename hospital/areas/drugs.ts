/*
 * Answers searches in the drug catalogue and tells which processing types suit a set of herbs.
 * Searches filter the shared data.drugs, and the doctor-facing lists pass through shown, which
 * adds a picture address served by the route here. The master data search instead returns a drug
 * guide under Chinese headings.
 */
import { Leaf, Package, Pill, Syringe } from 'lucide-static';
import { match } from 'pinyin-pro';
import { palette, softTile } from '../../src/ui_kit/images/draw';
import { processTypes, withoutGuide, type Drug } from '../data/drugs';
import { cutPage, Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

const pictures: Record<string, [glyph: string, color: string]> = {
  '001': [Pill, palette.blue],
  '002': [Leaf, palette.green],
  '003': [Syringe, palette.cyan],
  '004': [Package, palette.orange],
};

const drugInMasterData = 5;

/**
 * The address depends on the category alone, so drugs of one category share a picture.
 */
export const drugPicture = ({ url }: Hospital, { categoryCode }: Pick<Drug, 'categoryCode'>) => `${url}/drug-pictures/${categoryCode}.svg`;

/** The drug catalogue, and what can be made of herbs. */
export function drugs(hospital: Hospital): void {
  const { api, app, data } = hospital;

  app.get('/drug-pictures/:category.svg', ({ params }, response) => {
    // An unknown category gets the blue pill rather than an error.
    const [glyph, color] = pictures[params.category] ?? [Pill, palette.blue];
    response.type('svg').send(softTile(glyph, color, 80)());
  });

  const shown = (drug: Drug) => ({ ...withoutGuide(drug), images: drugPicture(hospital, drug) });
  const named = (name: unknown) => {
    const word = String(name).trim();
    // Every string includes the empty one, so without the first check a blank name would return
    // the whole catalogue.
    return data.drugs.filter(({ drugName }) => word !== '' && drugName.includes(word));
  };

  api.get('masterData/queryDrugFreqInfo', { keys: ['drugName', 'tenantId', 'categoryCode'] }, ({ values }) =>
    named(values.drugName)
      .filter(({ categoryCode }) => categoryCode === values.categoryCode)
      .map(shown),
  );

  api.get('drugTemplate/list', { keys: ['pageNo', 'pageSize', 'cateCode'] }, ({ values }) => {
    const page = cutPage(data.drugs.filter(({ categoryCode }) => categoryCode === values.cateCode), values);
    return { total: page.total, data: page.data.map(shown) };
  });

  api.get('masterData/searchMdDrug', { keys: ['type', 'value', 'pageSize'] }, ({ values }) => {
    if (Number(values.type) !== drugInMasterData) throw new Refusal(400, '没有这类数据');
    // A blank word finds nothing here too, and herbs (002) are left out of this search.
    const word = String(values.value).trim();
    // "缬沙", "xst" and "xieshatan" all find 缬沙坦胶囊.
    const found = data.drugs.filter(({ categoryCode, drugName }) => word && categoryCode !== '002' && match(drugName, word.toLowerCase(), { continuous: true }));
    return {
      total: found.length,
      data: found.slice(0, Number(values.pageSize)).map((drug) => ({
        产品名称: drug.drugName,
        通用名: drug.genericName,
        '包装规格/转换比': drug.specification,
        '厂商/生产企业名称（中文）': drug.manufacturer,
        适应症: drug.indication,
        用法用量: `${drug.drugUsage}，${drug.frequency}，每次${drug.perDosage}${drug.useUnit}，或遵医嘱。`,
        注意事项: drug.caution,
        贮藏: drug.categoryCode === '003' ? '遮光，2～8℃保存。' : '密封，置阴凉干燥处。',
      })),
    };
  });

  api.get('baseData/queryProcessTypes', { keys: ['codes'] }, ({ values }) => {
    // Dropping empty pieces lets leading, trailing and doubled commas pass.
    const codes = String(values.codes).split(',').filter(Boolean);
    // The part before the underscore names the furthest type a herb allows; its position in
    // processTypes is the herb's reach, or -1 if unknown.
    const reach = codes.map((code) => processTypes.findIndex((type) => type.code === code.split('_')[0]));
    if (reach.includes(-1)) throw new Refusal(400, '加工类型有误');
    // The order of processTypes matters: a herb allows its own type and those before it, so the
    // smallest reach holds for all. GF_MG (3) with KL_DD (1) gives slice(0, 2). The last index in
    // the minimum covers a text of commas alone, which yields all types.
    return values.codes === '' ? [] : processTypes.slice(0, Math.min(...reach, processTypes.length - 1) + 1);
  });
}
