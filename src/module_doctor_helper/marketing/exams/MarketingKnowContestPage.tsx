/*
 * Lists knowledge contests page by page, without a search, and draws each as an ExamCard. A tap
 * opens the contest's web page under the contest's own name, and the list is refreshed once that
 * page closes.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import type { MarkingKnowContestListBodyItemModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { openTask } from '../openTask';
import { ExamCard } from './ExamCard';

/** Knowledge contests. */
export function MarketingKnowContestPage() {
  const contests = useRecordList(() => new RecordList((page) => new PrescriptionManagerRepository().knowContestList(page)));
  const open = async ({ examPaperName, redirectSaasUrl }: MarkingKnowContestListBodyItemModel) => {
    await openTask(examPaperName, redirectSaasUrl);
    // Follows whatever openTask returns, whereas the case collections refresh just for the result
    // 1. A contest that was merely viewed thus costs a request too.
    void contests.refresh();
  };
  // A contest without a creation time is formatted from 0, so the card still shows a date.
  return (
    <PagedListView list={contests}>
      {(contest) => (
        <ExamCard
          key={contest.id}
          name={contest.examPaperName}
          status={contest.status}
          grey="#666666"
          time={<time style={{ whiteSpace: 'nowrap' }}>{TimeUtil.getNowTimeFormat2(contest.createTime ?? 0)}</time>}
          picture={contest.imgUrl}
          onTap={() => void open(contest)}
        />
      )}
    </PagedListView>
  );
}
