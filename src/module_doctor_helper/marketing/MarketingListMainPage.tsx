/*
 * Builds the doctor's task page from a list that the server sends: each task becomes a tab, and
 * its id selects the page inside. The cubit loads the tasks and AnswerView follows its progress,
 * while the selected index ties the tabs to the action in the title bar. An empty list gives the
 * common empty page, and so does a single tab whose task id has no page here.
 */
import { useState, type ReactNode } from 'react';
import { PrescriptionManagerRepository } from '@/api_repository';
import { AnswerCubit } from '@/base_business/page_parts/answers/AnswerCubit';
import { AnswerView } from '@/base_business/page_parts/answers/AnswerView';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { useBlocState, useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { TabCaseCollectPage } from './collections/TabCaseCollectPage';
import { MarketingKnowContestPage } from './exams/MarketingKnowContestPage';
import { MarketingOnlineQuestionPage } from './exams/MarketingOnlineQuestionPage';
import { TabSchoolMeetingPage } from './meetings/TabSchoolMeetingPage';
import { MarketingListPage } from './questionnaires/MarketingListPage';
import './marketing.css';

/**
 * Serves both as the key of the questionnaire page and as the test for the title bar's action, so
 * the two stay in step.
 */
const questionnaires = 13;

/** By the id of the task. */
const pages: Record<number, ReactNode> = {
  [questionnaires]: <MarketingListPage />,
  2: <MarketingOnlineQuestionPage />,
  4: <MarketingKnowContestPage />,
  10008: <TabCaseCollectPage />,
  10005: <TabSchoolMeetingPage />,
};

/** What the platform asks of the doctor beside his patients, with a tab for each kind of task. */
export function MarketingListMainPage() {
  const cubit = useOwned(() => new AnswerCubit(() => new PrescriptionManagerRepository().saasTaskList()));
  // Empty until the answer has arrived, which lets the lines below run during loading.
  const tasks = useBlocState(cubit).answer?.data ?? [];
  const [selected, setSelected] = useState(0);
  // With tasks 2 and 13, index 0 gives no action text and index 1 gives 我的问卷. Before loading there
  // is no task at the index, and the optional access then yields the empty text.
  const action = tasks[selected]?.taskId === questionnaires ? '我的问卷' : '';
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormalAll(() => void nav.push('/pageMyMarketingList'), action)}
      <AnswerView cubit={cubit}>
        {() =>
          tasks.length === 0 ? (
            <PageCommonEmpty />
          ) : (
            <TabPages
              hidesSingleTab={false}
              tabs={tasks.map(({ taskId = 0, name = '' }) => ({ label: name, page: pages[taskId] ?? <PageCommonEmpty /> }))}
              onSelected={setSelected}
            />
          )
        }
      </AnswerView>
    </div>
  );
}
