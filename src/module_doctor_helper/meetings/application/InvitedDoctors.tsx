/*
 * Shows the names of the invited doctors and hands the tapped doctor object itself to onRemove,
 * which the form needs because it removes by identity. An empty list draws nothing.
 */
import type { SearchDoctorListItemModel } from '@/api_repository/models';
import { WidgetSmall } from '@/ui_kit';

interface Props {
  doctors: readonly SearchDoctorListItemModel[];
  onRemove: (doctor: SearchDoctorListItemModel) => void;
}

export function InvitedDoctors({ doctors, onRemove }: Props) {
  if (doctors.length === 0) return null;
  return (
    <div className="invited-doctors">
      {doctors.map((doctor) => (
        <div key={doctor.doctorAccountId}>
          {WidgetSmall.iconRedDotWidgetText(() => onRemove(doctor), <span className="invited-doctor">{doctor.doctorName}</span>)}
        </div>
      ))}
    </div>
  );
}
