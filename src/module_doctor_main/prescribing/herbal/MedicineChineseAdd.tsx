import type { MedicineSearchItemModel } from '@/api_repository/models';
import { useOwned } from '@/core/bloc';
import { nav, useRoute } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { HerbalFields } from './HerbalFields';
import { HerbalForm } from './HerbalForm';

export interface HerbListArguments {
  medicineDataList?: MedicineSearchItemModel[];
}

/** Puts together the herbs of a template or plan; closes with all of them. */
export function MedicineChineseAdd({ medicineDataList }: HerbListArguments) {
  const route = useRoute<MedicineSearchItemModel[]>();
  const form = useOwned(() => new HerbalForm(medicineDataList));
  return (
    <div className="prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '添加药品', onBackClickCallback: () => nav.back() })}
      <HerbalFields form={form} submitText="保存" onSubmit={route.close} />
    </div>
  );
}
