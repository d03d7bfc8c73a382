/*
 * Shows the questionnaires that the doctor has answered, with the number of submissions, and leads
 * from each to its list of submissions.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { nav } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { QuestionnaireCard } from '../questionnaires/QuestionnaireCard';
import '../marketing.css';

/** The questionnaires that the doctor took part in. */
export function MyMarketingPage() {
  // One request brings the whole list, so the loader ignores the page number and the view is
  // marked isWhole.
  const questionnaires = useRecordList(() => new RecordList(() => new PrescriptionManagerRepository().questionnaireMyList()));
  // The id is pushed as a bare string, since the route for /pageMyMarketingOneQaList wraps it as
  // activeId itself. An object here would end up inside activeId.
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '我的问卷' })}
      <PagedListView list={questionnaires} isWhole>
        {({ id = '', activeName, submitNum = '', startTime, status }) => (
          <QuestionnaireCard
            key={id}
            title={activeName}
            counts={`已提交：${submitNum}份`}
            time={startTime}
            status={status}
            onTap={() => void nav.push('/pageMyMarketingOneQaList', id)}
          />
        )}
      </PagedListView>
    </div>
  );
}
