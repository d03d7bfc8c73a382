/*
 * Shows a patient's self-assessments as a timeline. PatientTestCubit loads them by patient id, and
 * each test becomes an event for HistoryCard, labelled by its questionnaire. Pressing an event
 * passes the whole test to the detail route, not just its id, because the result, score and
 * analysis shown there are read from it.
 */
import type { PatientEntity } from '@/api_repository/models';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { AnswerView } from '@/base_business/page_parts/answers/AnswerView';
import { HistoryCard } from '../HistoryCard';
import { PatientTestCubit } from '../patientCubits';
import { isAnxietyTest } from './isAnxietyTest';

const marks = ['images/test_line_first.png', 'images/test_line_other.png'] as const;
const anxiety = { name: '焦虑自评', color: '#8169D8' };
const depression = { name: '抑郁自评', color: 'var(--orange)' };

export function PatientTabTestArchives({ patient }: { patient: PatientEntity }) {
  const cubit = useOwned(() => new PatientTestCubit(patient.patientId ?? 0));
  return (
    <AnswerView cubit={cubit} waiting={<PageCommonEmpty />}>
      {({ data }) => {
        const tests = data?.data ?? [];
        if (tests.length === 0) return <PageCommonEmpty />;
        // A missing creation time becomes 0. Whatever isAnxietyTest turns down is labelled as
        // depression, so a questionnaire with a new id would be too.
        const events = tests.map((test) => ({
          id: test.id,
          kind: isAnxietyTest(test) ? anxiety : depression,
          time: test.createTime ?? 0,
          text: test.detail,
          onTap: () => void nav.push('/patientTestDetail', { testResult: test }),
        }));
        return <HistoryCard events={events} marks={marks} />;
      }}
    </AnswerView>
  );
}
