/*
 * Shows the drug lines of a prescription or template and lets them be edited, removed and added.
 * Editing and adding both go through the page at /page_medicine_add, which answers with a line or
 * with nothing; only an answer changes the shared KeyedList, and as an observer the component then
 * renders again. Each line is edited under a draft derived from draftOf, so the parent's draft
 * name reaches down to the lines.
 */
import { observer } from 'mobx-react-lite';
import type { MedicineSearchItemModel } from '@/api_repository/models';
import { PrescriptionType } from '@/base_business/enumerations';
import { operationEvents, type OperationEvent } from '@/base_business/doctor/operation_log/operationEvents';
import { AddDrugButton } from '@/base_business/care/prescriptions/AddDrugButton';
import { DrugLineCard } from '@/base_business/care/prescriptions/DrugLineCard';
import { isSameDrug } from '@/base_business/care/prescriptions/isSameDrug';
import { draftOfLine, forgetLine } from '@/base_business/care/prescriptions/drug_line/lineDrafts';
import { usageWordOf } from '@/base_business/care/prescriptions/drug_line/usages';
import type { Keyed, KeyedList } from '@/core/list';
import { nav } from '@/core/navigation';
import { wholeNumber } from '@/core/utils/wholeNumber';
import { SwipeRow, SwipeRows, ToastUtil } from '@/ui_kit';

interface Props {
  lines: KeyedList<MedicineSearchItemModel>;
  /** The draft that the lines belong to. */
  draftOf: string;
  categoryCode?: string;
  note?: (event: OperationEvent) => void;
  isTemplate?: boolean;
}

/**
 * The toast in add spells this number out, so the two have to change together.
 */
const mostDrugs = 5;
const events = operationEvents.herbs;

/** The western, patent or injected drugs of a prescription or template. */
export const DrugLines = observer(function DrugLines({ lines, draftOf, categoryCode, note = () => undefined, isTemplate = false }: Props) {
  // A missing code, or one that wholeNumber can't read, counts as western medicine.
  const prescriptionType: PrescriptionType = wholeNumber(categoryCode) ?? PrescriptionType.western_medicine;
  const usageWord = prescriptionType === PrescriptionType.injection_medicine ? '用药' : '服药';

  const edit = async ({ key, value }: Keyed<MedicineSearchItemModel>) => {
    note(events.tab);
    // The line's draft name is worked out from the line as it is now and its neighbours, before
    // the page can change it.
    const args = { medicineSearchItemModel: value, prescriptionType, draftOf: draftOfLine(draftOf, value, lines.values) };
    const changed = await nav.push<MedicineSearchItemModel>('/page_medicine_add', args);
    // The changed line takes the place of the old one under the same key.
    if (changed) lines.replace(key, changed);
  };
  const remove = ({ key, value }: Keyed<MedicineSearchItemModel>) => {
    // With one line left nothing is removed, and its draft is kept too.
    if (lines.length === 1) {
      ToastUtil.show('请至少保留一个药品');
      return;
    }
    lines.remove(key);
    // Otherwise the draft of the removed line would stay behind.
    forgetLine(draftOf, value);
    note(events.name);
  };
  const add = async () => {
    note(events.dose);
    // Checked before the page opens, so nobody fills in a sixth drug in vain.
    if (lines.length >= mostDrugs) {
      ToastUtil.show('最多添加5个药品');
      return;
    }
    const added = await nav.push<MedicineSearchItemModel>('/page_medicine_add', { prescriptionType, draftOf: `${draftOf}/new line` });
    if (!added) return;
    // The check on length matters: every() is true for an empty list, and an empty template would
    // refuse its first drug.
    const isOfOtherKind = lines.length > 0 && lines.values.every((line) => line.categoryCode !== added.categoryCode);
    // A drug that is already listed is refused first, in prescriptions too; the kind is compared
    // for templates only.
    if (lines.values.some((line) => isSameDrug(line, added))) ToastUtil.show('添加药品已存在');
    else if (isTemplate && isOfOtherKind) ToastUtil.show('请选择同一种药品分类的药品！');
    else lines.add(added);
  };

  return (
    <>
      <SwipeRows className="drug-lines">
        {lines.entries.map((entry) => (
          <SwipeRow key={entry.key} actions={[{ key: 'delete', text: '删除', color: '#fff', onClick: () => remove(entry) }]}>
            <DrugLineCard line={entry.value} usageWord={isTemplate ? usageWordOf(entry.value) : usageWord} onTap={() => void edit(entry)} />
          </SwipeRow>
        ))}
      </SwipeRows>
      <AddDrugButton onTap={() => void add()} />
    </>
  );
});
