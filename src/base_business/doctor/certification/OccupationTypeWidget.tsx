/*
 * Offers a checkbox for each known kind of prescription and reports every tick to the owner, who
 * holds the list.
 */
import { CheckBoxWithValue } from '@/ui_kit/choices/checkBoxes';
import { WidgetImage } from '@/ui_kit';
import { allOccupationTypes, occupationNames, type OccupationType } from './occupationTypes';
import './OccupationTypeWidget.css';

interface Props {
  types: OccupationType[];
  /**
   * Gets the one kind that was touched and its new state, not the new list; `DoctorForm.tick`
   * takes the same arguments and works out the list.
   */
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
        {allOccupationTypes.map((type) => (
          <label key={type}>
            <CheckBoxWithValue value={types.includes(type)} onChanged={(isTicked) => onChanged(type, isTicked)} />
            {occupationNames[type]}
          </label>
        ))}
      </div>
    </fieldset>
  );
}
