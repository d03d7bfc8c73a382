/*
 * Lists quizzes page by page and draws each as an ExamCard with the span of time in which it runs.
 * A tap opens the quiz on the web, and its return triggers a refresh whatever the result.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import type { MarkingOnlineQuestionListBodyItemModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { openTask } from '../openTask';
import { ExamCard } from './ExamCard';

/** Quizzes. */
export function MarketingOnlineQuestionPage() {
  const quizzes = useRecordList(() => new RecordList((page) => new PrescriptionManagerRepository().onlineQuestionList(page)));
  // Waiting for the page to close matters: a refresh started earlier would fetch the quiz as it
  // was before the doctor answered.
  const open = async ({ examPageName, redirectSaasUrl }: MarkingOnlineQuestionListBodyItemModel) => {
    await openTask(examPageName, redirectSaasUrl);
    void quizzes.refresh();
  };
  // Both times go through one formatter and are joined as "start ~ end". The default in the
  // callback replaces an undefined time with 0, so there are two dates in any case.
  return (
    <PagedListView list={quizzes}>
      {(quiz) => (
        <ExamCard
          key={quiz.id}
          name={quiz.examPageName}
          status={quiz.status}
          grey="#999999"
          time={
            <time style={{ color: 'var(--text-soft)' }}>
              {[quiz.startTime, quiz.endTime].map((time = 0) => TimeUtil.getNowTimeFormat10(time)).join(' ~ ')}
            </time>
          }
          picture={quiz.imgUrl}
          onTap={() => void open(quiz)}
        />
      )}
    </PagedListView>
  );
}
