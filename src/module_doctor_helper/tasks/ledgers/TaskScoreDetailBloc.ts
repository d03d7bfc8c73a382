import { makeObservable, observableRef, runInAction } from 'mobx';
import { TaskManagerRepository } from '@/api_repository';
import type { TaskScoreDetailBodyModel, TaskScoreTotalBodyModel } from '@/api_repository/models';
import { RecordList } from '@/core/list';

/**
 * The score that the doctor earned and spent, with the totals, which come anew with each page. The records have no ids,
 * and some are alike: when new ones have moved others onto the next page, only a fresh start gets every one of them once.
 */
export class TaskScoreDetailBloc extends RecordList<TaskScoreDetailBodyModel> {
  totalBodyModel: TaskScoreTotalBodyModel | undefined;

  constructor() {
    super(
      async (page) => {
        const repository = new TaskManagerRepository();
        const answer = await repository.getScoreListDetail(page);
        const { data } = await repository.getScoreListCount();
        const { scoreIncome, scoreExpend } = this.totalBodyModel ?? {};
        if (data) runInAction(() => (this.totalBodyModel = data));
        if (page > 1 && data && (data.scoreIncome !== scoreIncome || data.scoreExpend !== scoreExpend)) void this.refresh();
        return answer;
      },
      (record) => record,
    );
    makeObservable(this, { totalBodyModel: observableRef });
  }
}
