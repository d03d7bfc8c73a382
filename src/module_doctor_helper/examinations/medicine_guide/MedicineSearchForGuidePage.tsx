import { prescriptionApi } from '@/api_repository';
import { SearchPage } from '@/base_business/page_parts/search/SearchPage';
import { nav } from '@/core/navigation';

/** Headings with their texts, as the drug's leaflet has them. */
type Leaflet = ReadonlyMap<string, string>;

const title = '用药指导';

async function find(text: string) {
  const { code, msg, data } = await prescriptionApi.searchMdDrug(text);
  return { code, msg, data: data?.data };
}

/** Looks drugs up for what they are good for and how they are taken. */
export function MedicineSearchForGuidePage() {
  const open = (content: Leaflet) => void nav.push('/pageCommonRichText', { title, content });
  return (
    <SearchPage<Leaflet> title={title} hint="输入药品拼音或关键词查找" find={find} onChoose={open}>
      {(drug) => {
        const read = (heading: string) => drug.get(heading) ?? '';
        return (
          <span className="found-drug">
            <strong>{`${read('产品名称')}(${read('通用名')})`}</strong>
            <span>规格：{read('包装规格/转换比')}</span>
            <span>生产企业：{read('厂商/生产企业名称（中文）')}</span>
          </span>
        );
      }}
    </SearchPage>
  );
}
