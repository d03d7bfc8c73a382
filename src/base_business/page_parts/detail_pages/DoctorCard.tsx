/*
 * Shows a doctor's round portrait beside name, title and hospital. Without a picture address an
 * empty one is passed on, along with a default avatar for errors; an absent title takes up no
 * line.
 */
import { S } from '@/core/screen';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import './detail-cards.css';

interface Doctor {
  doctorPic?: string;
  doctorName?: string;
  technicalName?: string;
  hospitalName?: string;
}

/** Whose order it is. */
export const DoctorCard = ({ doctorPic = '', doctorName, technicalName, hospitalName }: Doctor) => (
  <section className="detail-card doctor-card">
    {WidgetImage.getImageRect('50%', S(48), doctorPic, S(48), { errorPic: 'images/common_default_avatar.png' })}
    <div>
      <strong>{doctorName}</strong>
      {technicalName && <small>{technicalName}</small>}
      <p>{hospitalName}</p>
    </div>
  </section>
);
