/*
 * Shows follow-up tasks in four tabs, one VisitTasks list for each status, and leads to the page
 * that adds a new one. All lists load when the page appears and again whenever the doctor returns
 * from a place where tasks may have changed. The rows report such a return through onRefresh,
 * which runs the same load as the page's own button.
 */
import { useEffect } from 'react';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useOwned } from '@/core/bloc';
import { lazyComponent } from '@/core/lazyComponent';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { VisitItem } from './VisitItem';
import { VisitStatus } from './VisitStatus';
import { VisitTasks } from './VisitTasks';
import '../follow-up.css';
import './task-list.css';

/** Brings a dictionary of how characters are said. */
const PageAddVisit = lazyComponent(async () => (await import('../plan_types/PageAddVisit')).PageAddVisit);

const titles = { [VisitStatus.todo]: '待随访', [VisitStatus.doing]: '随访中', [VisitStatus.done]: '已随访', [VisitStatus.cancel]: '已取消' };
/**
 * Sets the order of the tabs, as the lists are built from it and the tabs from the lists.
 */
const statuses = [VisitStatus.todo, VisitStatus.doing, VisitStatus.done, VisitStatus.cancel] as const;

/** The doctor's follow-up tasks by status; with a patient's id, only that patient's. */
export function PageVisitHome({ patientId }: { patientId?: number }) {
  const lists = useOwned(() => statuses.map((status) => new VisitTasks(status, patientId)));
  // Refreshes all four lists, not just the visible one, because a task that changes its status
  // leaves one tab and turns up in another. The void also keeps the promise from useEffect, which
  // accepts nothing but a cleanup function as a result.
  const load = () => void overlay.during(Promise.all(lists.map((list) => list.refresh())));
  useEffect(load, [lists]);

  const addVisit = async () => {
    // The result itself is not looked at: the lists are loaded again even if the doctor added
    // nothing.
    await nav.openPage(() => <PageAddVisit patientId={patientId} />).result;
    load();
  };
  return (
    <div className="page">
      {NvrAppBar.titleAppbar('患者随访', { rightTitle: '新增随访', rightCallback: () => void addVisit() })}
      <TabPages
        tabs={lists.map((list) => ({
          label: titles[list.taskStatus],
          page: (
            <PagedListView list={list} isWhole>
              {({ heading, tasks }) => (
                <section key={heading} className="visit-group">
                  {list.taskStatus === VisitStatus.todo && tasks.length > 0 && <h2>{heading}</h2>}
                  {tasks.map((task) => (
                    <VisitItem key={task.id} status={list.taskStatus} task={task} onRefresh={load} />
                  ))}
                </section>
              )}
            </PagedListView>
          ),
        }))}
      />
    </div>
  );
}
