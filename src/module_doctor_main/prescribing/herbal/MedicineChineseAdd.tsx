import type { MedicineSearchItemModel } from '@/api_repository/models';
import { useResumable } from '@/base_business/drafts/useResumable';
import { nav, useRoute } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { writtenText } from '../editor/writtenText';
import { HerbalFields } from './HerbalFields';
import { HerbalForm } from './HerbalForm';

export interface HerbListArguments {
  medicineDataList?: MedicineSearchItemModel[];
  /** Names what the herbs are for, where the doctor is to go on with them after his sign-in has expired. */
  draftOf?: string;
}

/** Puts together the herbs of a template or plan; closes with all of them. */
export function MedicineChineseAdd({ medicineDataList, draftOf }: HerbListArguments) {
  const route = useRoute<MedicineSearchItemModel[]>();
  const version = draftOf && `herbs of ${draftOf} ${writtenText([], medicineDataList)}`;
  const form = useResumable(version, () => new HerbalForm(medicineDataList));
  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '添加药品', onBackClickCallback: () => nav.back() })}
      <HerbalFields form={form} submitText="保存" onSubmit={route.close} />
    </div>
  );
}
