/*
 * Shows the chosen patient's name in a row that opens the patient picker. The choice lives in the
 * list, not here; as an observer the row redraws when `list.patient` changes.
 */
import { observer } from 'mobx-react-lite';
import type { PatientEntity } from '@/api_repository/models';
import { nav } from '@/core/navigation';
import { CommonListItem } from '@/ui_kit/lists/CommonListItem';
import type { RecordsOfPatient } from './RecordsOfPatient';
import './PatientFilter.css';

/** Above a list: whose records it shows. Coming back without a choice shows everybody's again. */
export const PatientFilter = observer(function PatientFilter<T extends object>({ list }: { list: RecordsOfPatient<T> }) {
  // Waits until the picker closes. `show` then restarts the list, even if the same patient was
  // picked again.
  const choose = async () => list.show(await nav.push<PatientEntity>('/patientListWithSelectPage'));
  return (
    <div className="patient-filter">
      {CommonListItem.listItemWithSelect(list.patient?.patientName ?? '请选择', '受检人', {
        onTap: () => void choose(),
        showRedDot: false,
        redDotWidth: 0,
        rightPadding: 4,
        textAlignment: 'right',
      })}
    </div>
  );
});
