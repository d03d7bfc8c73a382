import type { PictureSource } from '@/platform/pictures';
import type { DoctorForm } from './DoctorForm';
import { DoctorInfoDemo } from './DoctorInfoDemo';

/** Shows what a good portrait is, then takes or picks one. */
export function pickAvatar(form: DoctorForm): void {
  const pickFrom = (source: PictureSource) => () => {
    sheet.close();
    void form.pickPicture('avatar', source);
  };
  const sheet = DoctorInfoDemo.showAvatarDemoDialog(pickFrom('camera'), pickFrom('gallery'));
}
