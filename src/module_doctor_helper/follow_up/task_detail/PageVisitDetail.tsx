/*
 * Lays out a finished follow-up from the task it is given and loads nothing itself. The sections
 * come from VisitDetailItem and each gets the same task; the way the visit was made decides
 * whether the two online ones appear.
 */
import type { RecentListBean } from '@/api_repository/models';
import { NvrAppBar } from '@/ui_kit';
import { VisitDetailItem } from './VisitDetailItem';
import { visitTypes } from './visitTypes';
import '../follow-up.css';

/** A follow-up that is done, with what was recorded. */
export function PageVisitDetail({ task }: { task: RecentListBean }) {
  // With visitType 2 the description and the conversation row are shown; with 1, or with no type,
  // both are left out.
  const wasOnline = task.visitType === visitTypes.online;
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '随访任务详情' })}
      <main className="page-cards">
        <VisitDetailItem.basicInfo task={task} />
        <VisitDetailItem.dateInfo task={task} />
        <VisitDetailItem.medicineInfo task={task} />
        {wasOnline && <VisitDetailItem.tipInfo task={task} />}
        <VisitDetailItem.checkForm task={task} />
        {wasOnline && <VisitDetailItem.conversationHistory task={task} />}
      </main>
    </div>
  );
}
