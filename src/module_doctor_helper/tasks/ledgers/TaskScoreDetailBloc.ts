import { makeObservable, observableRef, runInAction } from 'mobx';
import { TaskManagerRepository } from '@/api_repository';
import type { TaskScoreDetailBodyModel, TaskScoreTotalBodyModel } from '@/api_repository/models';
import { RecordList } from '@/core/list';
import { stringifyJson } from '@/core/records';

/**
 * The score that the doctor earned and spent, with the totals, which come anew with each page. Its records have no ids,
 * and some are alike. Only after a new one has moved others onto the next page is a record known by what it says.
 */
export class TaskScoreDetailBloc extends RecordList<TaskScoreDetailBodyModel> {
  totalBodyModel: TaskScoreTotalBodyModel | undefined;
  #hasGrown = false;

  constructor() {
    super(
      async (page) => {
        const repository = new TaskManagerRepository();
        const answer = await repository.getScoreListDetail(page);
        const { data } = await repository.getScoreListCount();
        this.#hasGrown = page > 1 && stringifyJson(data) !== stringifyJson(this.totalBodyModel);
        runInAction(() => (this.totalBodyModel = data ?? this.totalBodyModel));
        return answer;
      },
      (record) => (this.#hasGrown ? stringifyJson(record) : record),
    );
    makeObservable(this, { totalBodyModel: observableRef });
  }
}
