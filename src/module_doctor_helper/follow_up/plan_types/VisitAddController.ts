import { visitApi } from '@/api_repository';
import type { VisitTypeModel } from '@/api_repository/models';
import { everyRecord } from '@/base_business/forms/sent_once/everyRecord';
import { idsWith } from '@/base_business/forms/sent_once/idsWith';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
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
    const name = this.typeNameController.text + nameEnding;
    const added = await sendOnce({
      name: 'kind of follow-up',
      content: { name },
      send: () => visitApi.addVisitType(name),
      find: async (type) => idsWith(await everyRecord(() => visitApi.visitTypeList()), type),
      title: (type) => type.name,
    });
    if (!added) return false;
    this.typeNameController.clear();
    void this.refresh();
    return true;
  }

  /** A deletion that failed may have reached the server all the same: the list tells. */
  async deleteVisitType(id: number): Promise<void> {
    await ask(() => visitApi.deleteVisitType(id), { loading: true });
    await this.refresh();
  }
}
