import { CheckBoxWithValue } from '@/ui_kit/choices/checkBoxes';
import { WidgetImage } from '@/ui_kit';
import { OccupationType } from './occupationTypes';
import './OccupationTypeWidget.css';

const kinds = [
  { type: OccupationType.chineseHerbal, label: '中草药处方' },
  { type: OccupationType.western, label: '西药处方' },
  { type: OccupationType.injection, label: '注射液处方' },
  { type: OccupationType.chinesePatent, label: '中成药处方' },
];

interface Props {
  types: OccupationType[];
  onChanged: (type: OccupationType, isTicked: boolean) => void;
}

/** The kinds of prescription that a doctor asks to write. */
export function OccupationTypeWidget({ types, onChanged }: Props) {
  return (
    <fieldset className="occupation-types">
      <legend>
        {WidgetImage.asset('images/page_certify_require_warning.png')}
        可开处方类型
      </legend>
      <div className="occupation-types-kinds">
        {kinds.map(({ type, label }) => (
          <label key={type}>
            <CheckBoxWithValue value={types.includes(type)} onChanged={(isTicked) => onChanged(type, isTicked)} />
            {label}
          </label>
        ))}
      </div>
    </fieldset>
  );
}
