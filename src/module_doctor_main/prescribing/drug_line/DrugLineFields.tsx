import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { drugName } from '@/base_business/prescriptions/drugTexts';
import '@/base_business/prescriptions/prescriptions.css';
import { digitsOnly, ShoppingSelectNumberWidget, TextInput, ToastUtil, WidgetButton, WidgetDialog, WidgetRowColumn } from '@/ui_kit';
import type { DrugLineForm } from './DrugLineForm';
import type { Usage } from './usages';
import './drug-line.css';

const mostOfOne = 9999;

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
  const choose = (field: 'frequency' | 'method', options: readonly string[]) => () =>
    WidgetDialog.genBottomSelectDialog([...options], { selected: form[field], onChanged: (option) => set(field, option) });
  const next = () => {
    if (form.complaint) ToastUtil.show(form.complaint);
    else onNext();
  };

  return (
    <main className="prescription-body">
      <section className="prescription-card prescription-form">
        {WidgetRowColumn.genCommonRow('药品名', { value: drug && drugName(drug), tip: '请选择', isRightExpand: true, onClick: onSearch })}
        {WidgetRowColumn.genCommonRow('数量', {
          numberWidget: (
            <ShoppingSelectNumberWidget number={amount} maxNumber={mostOfOne} isRetake onChanged={(count) => set('amount', count)} />
          ),
          numberUnitWidget: unit(drug?.packAgeUnit),
        })}
      </section>
      <section className="prescription-card prescription-form">
        <h2>用药剂量</h2>
        {WidgetRowColumn.genCommonRow('频次', { value: frequency, tip: '请选择', onClick: choose('frequency', usage.frequencies) })}
        {WidgetRowColumn.genCommonRow('每次剂量', {
          numberWidget: (
            <ShoppingSelectNumberWidget
              label="每次剂量"
              number={Number(dose) || 0}
              text={dose}
              maxNumber={mostOfOne}
              isRetake
              onChanged={(count) => set('dose', String(count))}
            />
          ),
          numberUnitWidget: unit(drug?.useUnit),
        })}
        {WidgetRowColumn.genCommonRow(`${usage.word}方法`, { value: method, tip: '请选择', onClick: choose('method', usage.methods) })}
        {WidgetRowColumn.genCommonRow(`${usage.word}周期`, {
          numberWidget: (
            <TextInput
              className="drug-line-days"
              controller={form.days}
              inputFormatters={[digitsOnly]}
              inputMode="numeric"
              maxLength={3}
              placeholder="请输入"
              aria-label={`${usage.word}周期`}
            />
          ),
          numberUnitWidget: unit('天'),
        })}
      </section>
      <div className="prescription-submit">{WidgetButton.getBtnOldNormal(next, '下一步')}</div>
    </main>
  );
});

const unit = (text = ''): ReactNode => <span className="drug-line-unit">{text}</span>;
