/*
 * Lists a patient's labels under a heading with a button to add one. It only reports the tap; the
 * parent chooses the label and passes the new names.
 */
import { WidgetButton } from '@/ui_kit/buttons/WidgetButton';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';

interface Props {
  names: string[];
  onAdd: () => void;
}

/**
 * The items are keyed by position, since names are plain strings and two could be equal. Without
 * names the list is left out and the heading stays.
 */
export function PatientLabels({ names, onAdd }: Props) {
  return (
    <section className="patient-labels">
      <div className="patient-labels-title">
        <h2>标签</h2>
        <button type="button" onClick={onAdd}>
          {WidgetImage.asset('images/common_add_symbol.png')}
          添加
        </button>
      </div>
      {names.length > 0 && (
        <ul>
          {names.map((name, index) => (
            <li key={index}>{WidgetButton.getBtnIllnessName(name)}</li>
          ))}
        </ul>
      )}
    </section>
  );
}
