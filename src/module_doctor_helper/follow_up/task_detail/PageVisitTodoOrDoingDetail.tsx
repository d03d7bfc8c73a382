/*
 * Loads a follow-up task afresh and offers what can be done with it now. Only the id is taken from
 * the task the page is opened with; the sections, the phone form and the buttons all work on the
 * loaded answer. When the doctor returns from a conversation, VisitButtons calls back and the same
 * cubit loads again.
 */
import { visitApi } from '@/api_repository';
import type { RecentListBean } from '@/api_repository/models';
import { AnswerCubit } from '@/base_business/page_parts/answers/AnswerCubit';
import { AnswerView } from '@/base_business/page_parts/answers/AnswerView';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { useOwned } from '@/core/bloc';
import { NvrAppBar } from '@/ui_kit';
import { isDue, isNear } from '../task_list/VisitStatus';
import { PhoneVisitForm } from './PhoneVisitForm';
import { VisitButtons } from './VisitButtons';
import { VisitDetailItem } from './VisitDetailItem';
import '../follow-up.css';

/** A follow-up that waits or goes on: as it stands now, and all ways to make it. */
export function PageVisitTodoOrDoingDetail({ task: { id = 0 } }: { task: RecentListBean }) {
  const visit = useOwned(() => new AnswerCubit(() => visitApi.visitTaskDetail(id)));
  // Both checks apply to a waiting task: at 0 days or overdue it gets form and buttons, at 2 days
  // only the buttons, at 5 neither.
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '随访任务详情' })}
      <AnswerView cubit={visit}>
        {({ data: task }) =>
          task ? (
            <>
              <main className="page-cards">
                <VisitDetailItem.basicInfo task={task} />
                <VisitDetailItem.dateInfo task={task} />
                <VisitDetailItem.medicineInfo task={task} />
              </main>
              {isDue(task) && <PhoneVisitForm task={task} />}
              {isNear(task) && <VisitButtons task={task} onVisited={() => void visit.load()} />}
            </>
          ) : (
            <PageCommonEmpty />
          )
        }
      </AnswerView>
    </div>
  );
}
