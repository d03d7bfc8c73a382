/*
 * Shows a doctor's patients in sections and opens one on a tap. `PatientList` does the loading.
 * When `openPatient` learns that a patient has been let go, it puts an event on `patientPageBus`,
 * and that makes this list reload.
 */
import { observer } from 'mobx-react-lite';
import { orderApi } from '@/api_repository';
import { patientPageBus, useRefresh } from '@/base_business/page_parts/refresh/buses';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { askThenOpen } from '@/core/askThenOpen';
import { nav } from '@/core/navigation';
import { openPatient } from '../openPatient';
import { PatientList } from '../PatientList';
import { PatientRow } from '../PatientRow';
import { PatientSections } from '../PatientSections';
import './PatientPage.css';

/** All patients of a doctor: of a colleague, or with 0 of who is signed in. */
export const PatientPage = observer(function PatientPage({ doctorAccountId }: { doctorAccountId: number }) {
  const list = useRecordList(() => new PatientList(doctorAccountId));
  useRefresh(patientPageBus, () => void list.reload());

  // The chat button needs both account 0 and a service order id. The `!!` matters: a bare 0 would
  // be drawn as text in the row.
  return (
    <PatientSections list={list}>
      {(patient) => (
        <PatientRow
          patient={patient}
          withoutAge="未知"
          action={doctorAccountId === 0 && !!patient.serviceOrderId && <ChatButton serviceOrderId={patient.serviceOrderId} />}
          hasArrow
          onTap={() => void openPatient(patient)}
        />
      )}
    </PatientSections>
  );
});

/** Leads into the room of the patient's open consultation. */
function ChatButton({ serviceOrderId }: { serviceOrderId: number }) {
  // The chat page takes the whole order, while the row knows only its id, so the order is fetched
  // first. An answer without data opens nothing.
  const open = () =>
    askThenOpen(
      () => orderApi.getOne(serviceOrderId),
      ({ data }) => data && nav.push('/page_chat', { orderItemEntity: data }),
      { loading: true },
    );
  return (
    <button type="button" className="patient-chat-button" onClick={() => void open()}>
      回到诊室
    </button>
  );
}
