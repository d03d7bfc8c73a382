import { observer } from 'mobx-react-lite';
import { WidgetRowColumn } from '@/ui_kit';
import { drugName } from '../drugTexts';
import '../prescriptions.css';
import type { DrugLineForm } from './DrugLineForm';
import { choiceRow, daysRow, quantityRow } from './rows';
import type { Usage } from './usages';

interface Props {
  form: DrugLineForm;
  usage: Usage;
  /** How the drug is called here. */
  name?: string;
  /** Lets the doctor choose the drug; without it the drug is settled. */
  onSearch?: () => void;
  /** Hears which field the doctor has set. */
  onSet?: (field: 'amount' | 'frequency' | 'dose' | 'method') => void;
}

/** How much is prescribed of a western, patent or injected drug, and how it is taken. */
export const DrugLineRows = observer(function DrugLineRows({ form, usage, name = form.drug && drugName(form.drug, '（）'), onSearch, onSet }: Props) {
  const { drug, amount, dose, frequency, method } = form;
  const set = (field: 'amount' | 'frequency' | 'dose' | 'method', value: string | number) => {
    form.set({ [field]: value });
    onSet?.(field);
  };
  return (
    <>
      <section className="prescription-card prescription-form">
        {WidgetRowColumn.genCommonRow('药品名', {
          value: name,
          tip: '请选择',
          onClick: onSearch,
          numberUnitWidget: onSearch ? undefined : <span className="drug-line-end" />,
        })}
        {quantityRow('数量', amount, drug?.packAgeUnit, (count) => set('amount', count))}
      </section>
      <section className="prescription-card prescription-form">
        <h2>用药剂量</h2>
        {choiceRow('频次', frequency, usage.frequencies, (option) => set('frequency', option))}
        {quantityRow('每次剂量', dose, drug?.useUnit, (count) => set('dose', String(count)))}
        {choiceRow(`${usage.word}方法`, method, usage.methods, (option) => set('method', option))}
        {daysRow(`${usage.word}周期`, form.days)}
      </section>
    </>
  );
});
