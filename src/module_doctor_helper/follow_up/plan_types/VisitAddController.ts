import { visitApi } from '@/api_repository';
import type { VisitTypeModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { RecordList } from '@/core/list';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';

const nameEnding = '随访服务';

/** The doctor's kinds of follow-up. */
export class VisitAddController extends RecordList<VisitTypeModel> {
  /** The name of a new one stays here until the server has it. */
  readonly typeNameController = new TextEditingController();

  constructor() {
    super(() => visitApi.visitTypeList());
  }

  async addVisitType(): Promise<boolean> {
    const isAdded = !!(await ask(() => visitApi.addVisitType(this.typeNameController.text + nameEnding), { loading: true }));
    if (isAdded) {
      this.typeNameController.clear();
      void this.refresh();
    }
    return isAdded;
  }

  async deleteVisitType(id: number): Promise<void> {
    if (await ask(() => visitApi.deleteVisitType(id), { loading: true })) await this.refresh();
  }
}
