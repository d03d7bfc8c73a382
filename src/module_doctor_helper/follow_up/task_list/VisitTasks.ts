import { visitApi } from '@/api_repository';
import type { RecentListBean, VisitListModel } from '@/api_repository/models';
import { PagedList } from '@/core/list';
import { VisitStatus } from './VisitStatus';

export interface VisitGroup {
  heading: string;
  tasks: RecentListBean[];
}

/** The follow-up tasks of one status, of all patients or of one. Those to do come in two groups: soon, and later. */
export class VisitTasks extends PagedList<VisitGroup, VisitListModel> {
  constructor(
    readonly taskStatus: VisitStatus,
    patientId?: number,
  ) {
    super({
      load: () => visitApi.visitTaskList(taskStatus, patientId),
      read: ({ data }) => {
        const groups = [{ heading: '近3天待随访任务', tasks: data?.recentList ?? [] }];
        if (taskStatus === VisitStatus.todo) groups.push({ heading: '3天后待随访任务', tasks: data?.recent4List ?? [] });
        return { items: groups.some(({ tasks }) => tasks.length > 0) ? groups : [] };
      },
      keyOf: ({ heading }) => heading,
      pageSize: Infinity,
    });
  }
}
