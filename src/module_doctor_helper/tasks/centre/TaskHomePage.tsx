/*
 * Puts the task centre together: sign-in, score, money and three groups of tasks, each drawn from
 * the home data of one TaskHomeBloc. Cards whose flag isn't 1 are left out. Pages on which score
 * or money can change are awaited, and the data is loaded again when they close.
 */
import { useEffect, useState } from 'react';
import type { TaskHomeBodyModel } from '@/api_repository/models';
import { openContract, taskRules } from '@/base_business/doctor/contracts/openContract';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { PageCommonStatus } from '@/base_business/enumerations';
import { useBlocState, useOwned } from '@/core/bloc';
import { nav } from '@/core/navigation';
import { NvrAppBar } from '@/ui_kit';
import { PageTaskGetCash } from '../wallet/PageTaskGetCash';
import { BalanceCard } from './BalanceCard';
import { SignInCard } from './SignInCard';
import { TaskGroup } from './TaskGroup';
import { TaskHomeBloc } from './TaskHomeBloc';
import './centre.css';

/**
 * The last entry names the field of the home data that holds the tasks, and `as const` lets the
 * compiler check it. The name also serves as key and as mark of an expanded group, so it must stay
 * unique.
 */
const groups = [
  { name: '工作任务', icon: 'images/task_work_icon.png', tasks: 'workTasks' },
  { name: '学习任务', icon: 'images/task_study_icon.png', tasks: 'learningTasks' },
  { name: '平台任务', icon: 'images/task_platform_icon.png', tasks: 'platformTasks' },
] as const;

export function TaskHomePage() {
  const bloc = useOwned(() => new TaskHomeBloc());
  const { status, home } = useBlocState(bloc);
  // Names of the groups that were unfolded. Nothing takes a name out again, so a group stays open
  // across reloads until the page is left.
  const [expanded, setExpanded] = useState<string[]>([]);
  useEffect(() => void bloc.load(), [bloc]);

  /** What was spent or withdrawn there is gone here. */
  const reloadAfter = async (page: Promise<unknown>) => {
    // Loading before the page has closed would bring the old amounts. The reload shows no
    // indicator, and the cards stay in place until the answer comes.
    await page;
    void bloc.load({ loading: false });
  };

  // The flags and task lists stay together in `body`, so that a group can look up its list by
  // field name. The income ledger is followed by a reload because it leads on to the purse; the
  // score ledger is opened without one.
  const content = ({ doctorSigninResp, scores, rewardAmount, ...body }: TaskHomeBodyModel) => (
    <main className="page-cards">
      {body.isSignIn === 1 && <SignInCard signIn={doctorSigninResp} onSignIn={() => void bloc.signIn()} />}
      {body.displayScores === 1 && (
        <BalanceCard
          name="可用积分"
          amount={scores}
          color="#FF8200"
          action="立即使用"
          onAction={() => void reloadAfter(nav.push('/pageTaskShoppingMall'))}
          ledger="积分明细"
          onLedger={() => void nav.push('/pageTaskScoreDetail')}
        />
      )}
      {body.displayReward === 1 && (
        <BalanceCard
          name="可用余额"
          currency="¥"
          amount={rewardAmount}
          color="#1AB370"
          action="去提现"
          onAction={() => void reloadAfter(nav.openPage(() => <PageTaskGetCash />).result)}
          ledger="余额明细"
          onLedger={() => void reloadAfter(nav.push('/pageTaskIncomeDetail'))}
        />
      )}
      {groups.map(({ name, icon, tasks }) => (
        <TaskGroup
          key={name}
          name={name}
          icon={icon}
          tasks={body[tasks]}
          isExpanded={expanded.includes(name)}
          onExpand={() => setExpanded([...expanded, name])}
        />
      ))}
    </main>
  );

  // Before the first outcome the status is neither error nor completed, and there is just the
  // title bar.
  return (
    <div className="page task-centre">
      {NvrAppBar.getTitleAppBarNormalRight(() => void openContract(taskRules, { textWhenEmpty: '暂无数据' }), '任务规则', '任务管理')}
      {status === PageCommonStatus.error && <PageCommonRetry onRetry={() => void bloc.load()} />}
      {status === PageCommonStatus.completed && (hasCards(home) ? content(home) : <PageCommonEmpty />)}
    </div>
  );
}

/**
 * Tasks alone don't count: with all three flags at 0 the empty page is shown even if there are
 * task lists. The type predicate spares the caller another check for undefined.
 */
const hasCards = (home?: TaskHomeBodyModel): home is TaskHomeBodyModel =>
  !!home && !!(home.isSignIn || home.displayScores || home.displayReward);
