/*
 * The second tab of the profile form: the kinds of occupation to tick, and the papers. Here the
 * identity card can be changed and is marked as required, as the controller demands both of its
 * pictures before it submits.
 */
import { observer } from 'mobx-react-lite';
import { OccupationTypeWidget } from '@/base_business/doctor/certification/OccupationTypeWidget';
import type { DoctorController } from '../DoctorController';
import { PaperCards } from '../PaperCards';

/** What the doctor may prescribe, and the papers that say so. */
export const DoctorWorkInfo = observer(function DoctorWorkInfo({ controller }: { controller: DoctorController }) {
  return (
    <div className="page-cards">
      <OccupationTypeWidget types={controller.choices.occupationTypes} onChanged={(type, isTicked) => controller.tick(type, isTicked)} />
      <PaperCards controller={controller} idCard={{ editable: true, isRequired: true }} />
    </div>
  );
});
