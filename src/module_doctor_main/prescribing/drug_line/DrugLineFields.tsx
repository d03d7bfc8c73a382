import type { ComponentProps } from 'react';
import { DrugLineRows } from '@/base_business/care/prescriptions/drug_line/DrugLineRows';
import { ToastUtil, WidgetButton } from '@/ui_kit';

interface Props extends ComponentProps<typeof DrugLineRows> {
  /** Called once nothing is missing. */
  onNext: () => void;
}

/** What is prescribed of a drug, on a page of its own. */
export function DrugLineFields({ onNext, ...rows }: Props) {
  const next = () => {
    const { complaint } = rows.form;
    if (complaint) ToastUtil.show(complaint);
    else onNext();
  };
  return (
    <main className="prescription-body">
      <DrugLineRows {...rows} />
      <div className="prescription-submit">{WidgetButton.getBtnOldNormal(next, '下一步')}</div>
    </main>
  );
}
