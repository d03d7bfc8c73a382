/*
 * Lists patients in answer to one of two questions: whom a search finds, or who is new. Whether
 * `keyWord` is undefined settles both the kind of query and the title, and the account id settles
 * which request is sent. A tap on a row opens that patient.
 */
import { patientApi } from '@/api_repository';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { WholeList } from '@/core/list';
import { nav } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { openPatient } from '../openPatient';
import { PatientRow } from '../PatientRow';
import { keyOfPatient } from '../SectionedPatients';
import './PatientQueryPage.css';

const byKeyWord = 1;
const newOnes = 2;

interface Props {
  /** Without one the page shows the new patients; an empty one finds everybody. */
  keyWord?: string;
  /** 0 is who is signed in. */
  doctorAccountId?: number;
}

/**
 * Puts a further page on top with each call and drops its handle, so the caller can't wait for a
 * result. Without an argument it shows the new patients.
 */
export const openPatientQuery = (props: Props = {}): void => void nav.openPage(() => <PatientQueryPage {...props} />);

function queryPatients(keyWord: string | undefined, doctorAccountId: number) {
  // Compared with undefined and not tested for truth, because an empty word is still a search and
  // must not turn into the list of new patients.
  const kind = keyWord === undefined ? newOnes : byKeyWord;
  return doctorAccountId === 0 ?
      patientApi.queryPatientList(keyWord, kind)
    : patientApi.queryPatientListByDoctor(doctorAccountId, keyWord, kind);
}

/** The patients that a search finds, or those who are new. */
function PatientQueryPage({ keyWord, doctorAccountId = 0 }: Props) {
  const found = useRecordList(() => new WholeList(() => queryPatients(keyWord, doctorAccountId), keyOfPatient));
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: keyWord === undefined ? '新增患者' : '搜索患者' })}
      <PagedListView list={found} className="patient-query-found">
        {(patient) => <PatientRow key={patient.patientId} patient={patient} hasArrow onTap={() => void openPatient(patient)} />}
      </PagedListView>
    </div>
  );
}
