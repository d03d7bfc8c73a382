import { observer } from 'mobx-react-lite';
import type { MedicineSearchItemModel } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { PrescriptionType } from '@/base_business/enumerations';
import { DrugLineForm } from '@/base_business/care/prescriptions/drug_line/DrugLineForm';
import { usageOf } from '@/base_business/care/prescriptions/drug_line/usages';
import { nav } from '@/core/navigation';
import { KeyboardConfig, NvrAppBar } from '@/ui_kit';
import { DrugLineFields } from './DrugLineFields';

export interface MedicineAddArguments {
  /** The line to change; none for a new one. */
  medicineSearchItemModel?: MedicineSearchItemModel;
  /** The kind of the prescription, which a new line has to be of. */
  prescriptionType?: PrescriptionType;
  /** The line's draft. */
  draftOf: string;
}

/** Fills in one drug for a prescription or a template; closes with its line. */
export const MedicineAdd = observer(function MedicineAdd({
  medicineSearchItemModel: line,
  prescriptionType = PrescriptionType.western_medicine,
  draftOf,
}: MedicineAddArguments) {
  const { form, leave, finish } = useDraft({ of: draftOf, create: () => new DrugLineForm(line) });
  const { drug } = form;
  const drugType: PrescriptionType = drug ? DoctorHelper.getMedicineType(drug) : 0;
  const usage = usageOf(drug ? drugType || PrescriptionType.western_medicine : prescriptionType);

  const search = async () => {
    const searched = searchable(drugType || prescriptionType);
    const found = await nav.push<MedicineSearchItemModel>('/page_medicine_search', searched);
    if (!found) return;
    form.choose(found, found.pouchPackingQuantity);
    form.set({ method: '' });
  };

  const next = () => {
    finish(form.line);
  };

  return (
    <div className="page prescription-page">
      {NvrAppBar.getTitleAppBarNormal({ title: '添加药品', onBackClickCallback: leave })}
      <DrugLineFields form={form} usage={usage} onSearch={() => void search()} onNext={next} />
      {KeyboardConfig.buildDoneForIOSConfig()}
    </div>
  );
});

/** Anything else is sought among the patent drugs. */
const searchable = (type: PrescriptionType): PrescriptionType =>
  type === PrescriptionType.western_medicine || type === PrescriptionType.injection_medicine ? type : PrescriptionType.western_chinese_medicine;
