/*
 * Draws the head of a patient's page: name, phone, sex, age, birth date and an expandable medical
 * history. The birth date is worked out from the identity number, and the button to unbind exists
 * only when a handler is passed.
 */
import type { PatientEntity } from '@/api_repository/models';
import { ExpandableText } from '@/base_business/page_parts/expandable_text/ExpandableText';
import { sexText } from '@/base_business/care/patients/sexText';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { birthDateOf } from './birthDateOf';

interface Props {
  patient: PatientEntity;
  /** None for who may only read. */
  onUnbind?: () => void;
}

export function PatientBaseInfo({ patient, onUnbind }: Props) {
  // The default covers a patient without a recorded history, so that ExpandableText gets a string.
  const { patientName, phone, sex, age, idCardNum, diseaseHistory = '' } = patient;
  // Compared with undefined and not tested for truth, so an infant of age 0 reads "0岁" and not
  // "未知".
  const ageText = age === undefined ? '未知' : `${age}岁`;
  return (
    <section className="patient-info" style={{ backgroundImage: WidgetImage.assetImage('images/patient_base_info_background.png') }}>
      <div className="patient-info-name">
        <h2>{patientName}</h2>
        {onUnbind && (
          <button type="button" onClick={onUnbind}>
            解除关联
          </button>
        )}
      </div>
      <p className="patient-info-person">{`${phone}    ${sexText(sex)}|${ageText}      出生日期：${birthDateOf(idCardNum)}`}</p>
      <p>既往病史：</p>
      <ExpandableText text={diseaseHistory} maxLines={2} />
    </section>
  );
}
