/*
 * Lets a doctor pick a herb, set its amount and special usage, add it to the recipe, and describe
 * how the whole is prepared and taken. All values live in the HerbalForm, which the rows read and
 * write; the component adds the search, the log events and the questions before something is
 * removed or left out. The form's lines go to onSubmit, so the parent decides what is sent.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { MedicineSearchItemModel } from '@/api_repository/models';
import { MobClickAgentHelper } from '@/base_business/doctor/operation_log/MobClickAgentHelper';
import { operationEvents, type OperationEvent } from '@/base_business/doctor/operation_log/operationEvents';
import { AddDrugButton } from '@/base_business/care/prescriptions/AddDrugButton';
import { herbText } from '@/base_business/care/prescriptions/drugTexts';
import { RemovableChips } from '@/base_business/care/prescriptions/RemovableChips';
import '@/base_business/care/prescriptions/prescriptions.css';
import { nav } from '@/core/navigation';
import { askFirst, KeyboardConfig, ToastUtil, WidgetButton, WidgetRowColumn } from '@/ui_kit';
import { choiceRow, daysRow, quantityRow } from '@/base_business/care/prescriptions/drug_line/rows';
import { oral } from '@/base_business/care/prescriptions/drug_line/usages';
import { BoilTypeWidget } from './BoilTypeWidget';
import type { HerbalForm } from './HerbalForm';

interface Props {
  form: HerbalForm;
  /**
   * Used for the log alone; without it events are noted under 0.
   */
  serviceOrderId?: number;
  /**
   * Serves as the button's label and also as the verb in the question about a herb not yet added.
   */
  submitText: '提交' | '保存';
  /** Gets the herbs once nothing is missing. */
  onSubmit: (lines: MedicineSearchItemModel[]) => void;
}

const specialUsages = ['先煎', '后下', '包煎', '另煎', '烊化', '泡服', '冲服', '煎汤代水'];
const events = operationEvents.herbs;

/** Puts herbs together one by one, and says how all of them are made and taken. */
export const HerbalFields = observer(function HerbalFields({ form, serviceOrderId = 0, submitText, onSubmit }: Props) {
  const { herbs, herb } = form;
  const note = (event: OperationEvent) => MobClickAgentHelper.onEvent(serviceOrderId, 0, event);
  // Runs on mount and again for another form or order. It calls the helper directly, as note is a
  // new function on each render and would make a dependency that keeps changing.
  useEffect(() => {
    MobClickAgentHelper.onEvent(serviceOrderId, 0, events.tab);
    void form.loadProcessTypes();
  }, [form, serviceOrderId]);

  // Notes the event and then writes the values, for the rows that have an event. The days and the
  // way of processing go to the form without passing through here.
  const set = (event: OperationEvent, values: Parameters<typeof form.set>[0]) => {
    note(event);
    form.set(values);
  };
  const search = async () => {
    note(events.name);
    const found = await nav.push<MedicineSearchItemModel>('/pageMedicineChineseSearch');
    // Only makes it the current herb; it joins the recipe when the add button calls form.add.
    // Coming back without one keeps the earlier choice.
    if (found) form.choose(found);
  };
  // Complaints come first, so the question about a leftover herb is put only when the form could
  // otherwise be submitted. After a yes the lines are read from the form at that moment, without
  // that herb.
  const submit = () => {
    if (form.complaint) ToastUtil.show(form.complaint);
    // It would be missing from the prescription without a word.
    else if (herb) askFirst(`${herb.drugName}尚未添加，确定${submitText}？`, () => onSubmit(form.lines));
    else onSubmit(form.lines);
  };

  return (
    <main className="prescription-body">
      <section className="prescription-card prescription-form">
        {WidgetRowColumn.genCommonRow('药品名', { value: herb?.drugName, tip: '请选择', onClick: () => void search() })}
        {quantityRow('数量', form.amount, herb?.useUnit, (amount) => set(events.name, { amount }))}
        {choiceRow('小用法', form.specialUsage, specialUsages, (specialUsage) => set(events.dose, { specialUsage }))}
      </section>
      <AddDrugButton text="添加" onTap={() => void form.add()} />
      <section className="prescription-card">
        <h2>Rp</h2>
        <RemovableChips chips={herbs.entries} textOf={herbText} onDelete={(key) => askFirst('删除确认', () => void form.remove(key))} />
      </section>
      <section className="prescription-card prescription-form">
        <h2>煎制方法</h2>
        {choiceRow('煎制法', form.decoction, ['遵医嘱'], (decoction) => set(events.processing, { decoction }))}
        {choiceRow('用法', form.usage, ['水煎内服'], (usage) => set(events.usage, { usage }))}
        {choiceRow('频次', form.frequency, oral.frequencies, (frequency) => set(events.frequency, { frequency }))}
        {quantityRow('剂数', form.doses, '副', (doses) => set(events.count, { doses: String(doses) }))}
        {daysRow('服药周期', form.days)}
        <BoilTypeWidget types={form.processTypes} code={form.boilCode} onChosen={(way) => form.process(way)} />
      </section>
      <div className="prescription-submit">{WidgetButton.getBtnOldNormal(submit, submitText)}</div>
      {KeyboardConfig.buildDoneForIOSConfig()}
    </main>
  );
});
