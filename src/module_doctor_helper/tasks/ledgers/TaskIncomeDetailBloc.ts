/*
 * Loads the total first and the records after it, as one step of a RecordList.
 */
import { makeObservable, observable, runInAction } from 'mobx';
import { TaskManagerRepository } from '@/api_repository';
import type { TaskMoneyDetailBodyModel } from '@/api_repository/models';
import { RecordList } from '@/core/list';

/** The money that tasks have brought, with its total. The records have no ids. */
export class TaskIncomeDetailBloc extends RecordList<TaskMoneyDetailBodyModel> {
  /**
   * Undefined until both requests have succeeded once; a later failure leaves the former total in
   * place.
   */
  money: number | undefined;

  constructor() {
    // The arrow may use `this` because it runs after super has returned.
    super(
      async () => {
        const repository = new TaskManagerRepository();
        const total = await repository.getMoneyTotal();
        // A refused total ends the load with its own code and message, and the records aren't
        // asked for.
        if (total.code !== 0) return { code: total.code, msg: total.msg };
        const answer = await repository.getMoneyDetail();
        // The total is set together with good records, in an action because this runs after an
        // await.
        if (answer.code === 0) runInAction(() => (this.money = total.data));
        return answer;
      },
      (record) => record,
    );
    makeObservable(this, { money: observable });
  }
}
