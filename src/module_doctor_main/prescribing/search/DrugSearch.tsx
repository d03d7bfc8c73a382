/*
 * Searches the drugs of one category for the current user's tenant and shows name, specification
 * and manufacturer of each hit.
 */
import { prescriptionApi } from '@/api_repository';
import type { MedicineSearchItemModel } from '@/api_repository/models';
import { drugName } from '@/base_business/care/prescriptions/drugTexts';
import { ConfigGlobal } from '@/core/config';
import { SearchPage } from '@/base_business/page_parts/search/SearchPage';

/** The platform's drugs of one category. */
export function DrugSearch({ categoryCode }: { categoryCode: string }) {
  // The tenant id is read at each search and sent as text, '' when there is none.
  const find = (text: string) => prescriptionApi.searchDrugInfo(text, String(ConfigGlobal.currentUser?.tenantId ?? ''), categoryCode);
  // Category '002' is that of herbs, whose hits go without the specification.
  return (
    <SearchPage<MedicineSearchItemModel> title="选择药品" hint="输入药品名称" find={find}>
      {(drug) => (
        <span className="found-drug">
          <strong>{drugName(drug)}</strong>
          {categoryCode !== '002' && <span>规格：{drug.specification}</span>}
          <span>生产企业：{drug.manufacturer}</span>
        </span>
      )}
    </SearchPage>
  );
}
