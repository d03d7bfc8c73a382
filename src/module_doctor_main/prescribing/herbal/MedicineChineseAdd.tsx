import type { MedicineSearchItemModel } from '@/api_repository/models';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { NvrAppBar } from '@/ui_kit';
import { HerbalFields } from './HerbalFields';
import { HerbalForm } from './HerbalForm';

export interface HerbListArguments {
  medicineDataList?: MedicineSearchItemModel[];
  /** The draft that the herbs are for. */
  draftOf: string;
}

/** Puts together the herbs of a template or plan; closes with all of them. */
export function MedicineChineseAdd({ medicineDataList, draftOf }: HerbListArguments) {
  const { form, leave, finish } = useDraft({ of: `${draftOf}/herbs`, create: () => new HerbalForm(medicineDataList) });
  const save = (herbs: MedicineSearchItemModel[]) => {
    finish(herbs);
  };
  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '添加药品', onBackClickCallback: leave })}
      <HerbalFields form={form} submitText="保存" onSubmit={save} />
    </div>
  );
}
