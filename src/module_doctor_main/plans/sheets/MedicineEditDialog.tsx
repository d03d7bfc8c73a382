import { MedicineSearchItemModel } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { PrescriptionType } from '@/base_business/enumerations';
import { DrugLineForm } from '@/base_business/care/prescriptions/drug_line/DrugLineForm';
import { DrugLineRows } from '@/base_business/care/prescriptions/drug_line/DrugLineRows';
import { usageOf } from '@/base_business/care/prescriptions/drug_line/usages';
import { drugName } from '@/base_business/care/prescriptions/drugTexts';
import { BottomSheet, ToastUtil, WidgetButton } from '@/ui_kit';
import './sheets.css';

interface Props {
  line: MedicineSearchItemModel;
  /** The line's draft. */
  draftOf: string;
}

/** Asks how a drug of a plan is taken; closes with the line as the doctor wants it. */
export function MedicineEditDialog({ line, draftOf }: Props) {
  const { form, finish } = useDraft({ of: draftOf, create: () => new DrugLineForm(withDose(line)) });
  const confirm = () => {
    const complaint = form.usageComplaint || (Number(form.days.text) > 0 ? '' : '请输入准确的服药周期');
    if (complaint) return ToastUtil.show(complaint);
    finish(form.line);
  };
  return (
    <BottomSheet title="药品用法用量">
      <div className="plan-dose goes-on">
        <DrugLineRows form={form} usage={usageOf(DoctorHelper.getMedicineType(line))} name={drugName(line, '（）')} />
      </div>
      <footer className="plan-dose-confirm">{WidgetButton.getBtnOldNormal(confirm, '确认')}</footer>
    </BottomSheet>
  );
}

/** A line of a template may come without a dose: one tablet, or what its pack holds. */
function withDose(line: MedicineSearchItemModel): MedicineSearchItemModel {
  const { perDosage, pouchPackingQuantity = 1 } = line;
  if (perDosage && !(Number(perDosage) <= 0)) return line;
  const usual = DoctorHelper.getMedicineType(line) === Number(PrescriptionType.western_medicine) ? 1 : Math.max(1, pouchPackingQuantity);
  return new MedicineSearchItemModel({ ...line, perDosage: String(usual) });
}
