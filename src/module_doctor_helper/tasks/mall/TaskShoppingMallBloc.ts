import { TaskManagerRepository } from '@/api_repository';
import type { TaskShoppingMallBodyModel } from '@/api_repository/models';
import { RecordList } from '@/core/list';

/** All goods of the score mall; they come in one answer. */
export class TaskShoppingMallBloc extends RecordList<TaskShoppingMallBodyModel> {
  constructor() {
    super(() => new TaskManagerRepository().getShoppingMall());
  }
}
