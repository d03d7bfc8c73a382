import { observer } from 'mobx-react-lite';
import { drugName } from '@/base_business/prescriptions/drugTexts';
import '@/base_business/prescriptions/prescriptions.css';
import { ToastUtil, WidgetButton, WidgetRowColumn } from '@/ui_kit';
import type { DrugLineForm } from './DrugLineForm';
import { choiceRow, daysRow, quantityRow } from './rows';
import type { Usage } from './usages';

interface Props {
  form: DrugLineForm;
  usage: Usage;
  onSearch: () => void;
  /** Called once nothing is missing. */
  onNext: () => void;
  /** Hears which field the doctor has set. */
  onSet?: (field: 'amount' | 'frequency' | 'dose' | 'method') => void;
}

/** What is prescribed of a western, patent or injected drug. */
export const DrugLineFields = observer(function DrugLineFields({ form, usage, onSearch, onNext, onSet }: Props) {
  const { drug, amount, dose, frequency, method } = form;
  const set = (field: 'amount' | 'frequency' | 'dose' | 'method', value: string | number) => {
    form.set({ [field]: value });
    onSet?.(field);
  };
  const next = () => {
    if (form.complaint) ToastUtil.show(form.complaint);
    else onNext();
  };

  return (
    <main className="prescription-body">
      <section className="prescription-card prescription-form">
        {WidgetRowColumn.genCommonRow('药品名', { value: drug && drugName(drug), tip: '请选择', isRightExpand: true, onClick: onSearch })}
        {quantityRow('数量', amount, drug?.packAgeUnit, (count) => set('amount', count))}
      </section>
      <section className="prescription-card prescription-form">
        <h2>用药剂量</h2>
        {choiceRow('频次', frequency, usage.frequencies, (option) => set('frequency', option))}
        {quantityRow('每次剂量', dose, drug?.useUnit, (count) => set('dose', String(count)))}
        {choiceRow(`${usage.word}方法`, method, usage.methods, (option) => set('method', option))}
        {daysRow(`${usage.word}周期`, form.days)}
      </section>
      <div className="prescription-submit">{WidgetButton.getBtnOldNormal(next, '下一步')}</div>
    </main>
  );
});
