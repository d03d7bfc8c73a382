/*
 * Shows department, doctor and pharmacist as three rows, the first two taken from the current user
 * at each render.
 */
import { ConfigGlobal } from '@/core/config';
import { WidgetSmall } from '@/ui_kit';
import './paper.css';

/** Who answers for a prescription. */
export function DoctorCard() {
  // Without a current user, or with either field undefined, the rows get empty text.
  const { deptName = '', doctorName = '' } = ConfigGlobal.currentUser ?? {};
  return (
    <section className="prescription-card paper-doctor">
      {WidgetSmall.layoutRowLeftRightText('科室', deptName)}
      {WidgetSmall.layoutRowLeftRightText('医师', doctorName)}
      {WidgetSmall.layoutRowLeftRightText('药师', '提交后由专业药师审核签名')}
    </section>
  );
}
