/*
 * Shows the patients of a plan and lets the doctor change them unless the card is fixed. The
 * KeyedList belongs to the caller and is changed in place: a swipe removes one entry by its key,
 * the picker replaces the whole content. As an observer, the card follows those changes.
 */
import { observer } from 'mobx-react-lite';
import type { PatientEntity } from '@/api_repository/models';
import { withoutPapers } from '@/base_business/care/patients/withoutPapers';
import type { KeyedList } from '@/core/list';
import { nav } from '@/core/navigation';
import { SwipeRow, SwipeRows, WidgetImage } from '@/ui_kit';
import { CardTitle } from './CardTitle';
import './form-parts.css';

interface Props {
  patients: KeyedList<PatientEntity>;
  /** Only to be read. */
  isFixed?: boolean;
  /** Whether another patient may take the place of all others. */
  mayTurnTo?: (patient: PatientEntity) => Promise<boolean>;
}

/** For whom something is planned: chosen from the doctor's patients, taken away by a swipe. */
export const PatientsCard = observer(function PatientsCard({ patients, isFixed = false, mayTurnTo }: Props) {
  return (
    <section className="follow-up-card">
      <CardTitle title="患者信息">
        {!isFixed && (
          <button type="button" className="choose-patients" onClick={() => choosePatients(patients, mayTurnTo)}>
            {WidgetImage.asset('images/visit_add_patient.png')}
            随诊患者
          </button>
        )}
      </CardTitle>
      {patients.length > 0 && (
        <SwipeRows className="chosen-patients">
          {patients.entries.map(({ key, value }) =>
            isFixed ? (
              <ChosenPatient key={key} patient={value} />
            ) : (
              <SwipeRow key={key} actions={[{ key: 'delete', text: '删除', color: '#fff', onClick: () => patients.remove(key) }]}>
                <ChosenPatient patient={value} />
              </SwipeRow>
            ),
          )}
        </SwipeRows>
      )}
    </section>
  );
});

const ChosenPatient = ({ patient: { patientName, sex, age = 0 } }: { patient: PatientEntity }) => (
  <p className="chosen-patient">
    <span>{patientName}</span>
    {sex === 1 ? '男' : '女'}
    <span>{age}</span>
  </p>
);

/**
 * The picker starts with the present patients. Its callback may use the picker constant because it
 * runs only after openNamed has returned.
 */
function choosePatients(patients: KeyedList<PatientEntity>, mayTurnTo: Props['mayTurnTo']): void {
  const picker = nav.openNamed('/patientListWithMultiSelectPage', {
    patients: patients.values,
    afterSelectEntity: async (chosen: PatientEntity[]) => {
      picker.close();
      // Tells whether a chosen patient is already on the list, compared by id because the objects
      // may differ.
      const stays = ({ patientId }: PatientEntity) => patients.values.some((former) => former.patientId === patientId);
      const [first] = chosen;
      // The question is asked only when nobody stays. With A on the list, choosing A and B passes
      // unasked, while choosing B alone asks for B, and a refusal leaves A in place. An empty
      // choice has no first patient and clears the list without a question; an empty list counts
      // as nobody staying.
      if (mayTurnTo && first && !chosen.some(stays) && !(await mayTurnTo(first))) return;
      patients.reset(chosen.map(withoutPapers));
    },
  });
}
