/*
 * Shows what the doctor submitted for one questionnaire and opens a filled form in the web view.
 * The id from the route selects the submissions, and each row supplies the two ids that make up
 * the address of its form.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { ConfigGlobal } from '@/core/config';
import { RecordList } from '@/core/list';
import { nav } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { QuestionnaireCard } from '../questionnaires/QuestionnaireCard';
import '../marketing.css';

/** The server's pages expect the double "&&". */
const filledForm = (formId = '', fillId = '') => `${ConfigGlobal.requestFormQuestionBaseUrl}?formSaasId=${formId}&&fillId=${fillId}`;

/** What the doctor has handed in for one questionnaire. */
export function MyMarketingOneQaListPage({ activeId }: { activeId: string }) {
  // The loader takes no page number, as the request returns all submissions at once; isWhole on
  // the view below goes with that.
  const submissions = useRecordList(() => new RecordList(() => new PrescriptionManagerRepository().personQaSubmitList(activeId)));
  // A submission with form 7 and filling 9 opens the base address followed by
  // "?formSaasId=7&&fillId=9".
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '我的提交' })}
      <PagedListView list={submissions} isWhole>
        {({ id, qaSubmitName, submitTime, middleFormId, middleDetailId }) => (
          <QuestionnaireCard
            key={id}
            title={qaSubmitName}
            time={submitTime}
            onTap={() => void nav.push('/page_web_view', { title: '问卷详情', url: filledForm(middleFormId, middleDetailId), closeForce: '1' })}
          />
        )}
      </PagedListView>
    </div>
  );
}
