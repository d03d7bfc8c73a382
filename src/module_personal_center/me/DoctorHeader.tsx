/*
 * Draws the head of the personal page: picture, name, title, hospital and department. It goes by
 * the doctor's data alone: without a name it asks him to complete his details and starts the check
 * that leads there. The profile button depends on the caller, who leaves out the callback to hide
 * it.
 */
import type { UserBaseModel } from '@/api_repository/models';
import { TenantBusinessTypeCheck } from '@/base_business/doctor/tenant_check/TenantBusinessTypeCheck';
import { RegExpUtil } from '@/core/utils/RegExpUtil';
import { WidgetImage } from '@/ui_kit';

interface Props {
  /**
   * Undefined when there is no current user; the header then shows the default picture and the
   * request to complete the details.
   */
  doctor: UserBaseModel | undefined;
  /** Missing while there is no profile to open. */
  onProfile?: () => void;
}

export function DoctorHeader({ doctor, onProfile }: Props) {
  // The avatar defaults to an empty text so that it can be tested as an address; whatever fails
  // that test gives the default picture. Hospital and department get the same default, which keeps
  // the word "undefined" out of the joined line.
  const { avatar = '', doctorName, technicalName, hospitalName = '', deptName = '' } = doctor ?? {};
  return (
    <header className="me-header">
      <span className="me-avatar">
        {RegExpUtil.isUrl(avatar)
          ? WidgetImage.getImageCircle(avatar, '100%')
          : WidgetImage.asset('images/im_patient_default_icon.png', { width: '100%', height: '100%', fit: 'cover' })}
      </span>
      {doctorName ? (
        <div className="me-doctor">
          <p className="me-name">
            <strong>{doctorName}</strong>
            {technicalName && <span>{technicalName}</span>}
          </p>
          <p className="me-hospital">{`${hospitalName} ${deptName}`}</p>
        </div>
      ) : (
        <strong className="me-doctor">
          请完善医生信息，
          <button type="button" onClick={() => void TenantBusinessTypeCheck.checkBusinessTypesAndPushPage()}>
            去完善》
          </button>
        </strong>
      )}
      {onProfile && (
        <button type="button" className="me-profile" onClick={onProfile}>
          个人资料
          {WidgetImage.asset('images/common_to_right_white.png')}
        </button>
      )}
    </header>
  );
}
