/*
 * Shows the two sides of the identity card as picture slots that read from and write to the
 * doctor's form. As an observer it redraws when the form's choices are replaced, for example after
 * an upload has ended.
 */
import { observer } from 'mobx-react-lite';
import { WidgetImage } from '@/ui_kit';
import { PictureSlot } from '../../files/image_upload/PictureSlot';
import type { DoctorForm } from './DoctorForm';
import { DoctorInfoDemo } from './DoctorInfoDemo';
import './IdCardPictures.css';

interface Props {
  form: DoctorForm;
  editable: boolean;
  /**
   * Only puts the warning mark before the text; whether both sides are there has to be checked
   * elsewhere, as with `isFilledIn`.
   */
  isRequired?: boolean;
  /** What the card's first side is called. */
  portraitLabel?: string;
}

/** Both sides of the doctor's identity card. */
export const IdCardPictures = observer(function IdCardPictures({ form, editable, isRequired = false, portraitLabel = '拍摄人像面' }: Props) {
  // `as const` keeps the field names as literals, which `pickPicture` needs for its argument. No
  // source is passed to it below, so it uses the gallery. Deleting writes "", the form's value for
  // no picture.
  const sides = [
    { field: 'idpUrl', label: portraitLabel, placeholder: 'images/page_certify_idcard_front.png' },
    { field: 'idnUrl', label: '拍摄国徽面', placeholder: 'images/page_certify_idcard_back.png' },
  ] as const;
  return (
    <>
      <p className="id-card-lead">
        {isRequired && WidgetImage.asset('images/page_certify_require_warning.png', { width: 12 })}
        请您拍摄二代身份证照片
        <button type="button" onClick={() => DoctorInfoDemo.showIdCardDemoDialog()}>
          查看示例
        </button>
      </p>
      <div className="id-card-sides">
        {sides.map(({ field, label, placeholder }) => (
          <PictureSlot
            key={field}
            address={form.choices[field]}
            label={label}
            placeholder={placeholder}
            editable={editable}
            fit="contain"
            onPick={() => void form.pickPicture(field)}
            onDelete={() => form.choose({ [field]: '' })}
          />
        ))}
      </div>
    </>
  );
});
