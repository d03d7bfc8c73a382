/*
 * Searches diagnoses by the text entered and shows each hit by name; SearchPage supplies the field
 * and the list.
 */
import { prescriptionApi } from '@/api_repository';
import type { IllnessSearchItemModel } from '@/api_repository/models';
import { SearchPage } from '@/base_business/page_parts/search/SearchPage';

export function IllnessSearchPage() {
  return (
    <SearchPage<IllnessSearchItemModel> title="选择诊断" hint="输入诊断名称" find={(text) => prescriptionApi.searchIllnessInfo(text)}>
      {({ name }) => <span className="found-illness">{name}</span>}
    </SearchPage>
  );
}
