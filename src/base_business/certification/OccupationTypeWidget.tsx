/*
 * Offers four kinds of prescription as labelled check boxes in one fieldset. It keeps no state of
 * its own: every flag comes from the owner, and a change goes back through the callback that
 * belongs to that flag.
 */
import { CheckBoxWithValue } from '@/ui_kit/choices/checkBoxes';
import { WidgetImage } from '@/ui_kit';
import './OccupationTypeWidget.css';

interface Props {
  isChineseHerbal: boolean;
  isWestern: boolean;
  isInjection: boolean;
  isChinesePatent: boolean;
  /**
   * Each callback receives the box's value as a boolean, so the owner can store it as it comes.
   */
  onChineseHerbalChanged: (value: boolean) => void;
  onWesternChanged: (value: boolean) => void;
  onInjectionChanged: (value: boolean) => void;
  onChinesePatentChanged: (value: boolean) => void;
}

/** The kinds of prescription that a doctor asks to write. */
export function OccupationTypeWidget(props: Props) {
  // The order here is the order on the page. The label doubles as the React key, so no two kinds
  // may share one.
  const kinds = [
    { label: '中草药处方', value: props.isChineseHerbal, onChanged: props.onChineseHerbalChanged },
    { label: '西药处方', value: props.isWestern, onChanged: props.onWesternChanged },
    { label: '注射液处方', value: props.isInjection, onChanged: props.onInjectionChanged },
    { label: '中成药处方', value: props.isChinesePatent, onChanged: props.onChinesePatentChanged },
  ];
  return (
    <fieldset className="occupation-types">
      <legend>
        {WidgetImage.asset('images/page_certify_require_warning.png')}
        可开处方类型
      </legend>
      <div className="occupation-types-kinds">
        {kinds.map(({ label, value, onChanged }) => (
          <label key={label}>
            <CheckBoxWithValue value={value} onChanged={onChanged} />
            {label}
          </label>
        ))}
      </div>
    </fieldset>
  );
}
