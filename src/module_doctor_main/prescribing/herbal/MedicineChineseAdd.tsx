import type { MedicineSearchItemModel } from '@/api_repository/models';
import { nav, useRoute } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { HerbalFields } from './HerbalFields';

export interface HerbListArguments {
  medicineDataList?: MedicineSearchItemModel[];
}

/** Puts together the herbs of a template or plan; closes with all of them. */
export function MedicineChineseAdd({ medicineDataList }: HerbListArguments) {
  const route = useRoute<MedicineSearchItemModel[]>();
  return (
    <div className="prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '添加药品', onBackClickCallback: () => nav.back() })}
      <HerbalFields lines={medicineDataList} submitText="保存" onSubmit={route.close} />
    </div>
  );
}
