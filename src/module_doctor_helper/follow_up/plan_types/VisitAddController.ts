import { visitApi } from '@/api_repository';
import type { VisitTypeModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { RecordList } from '@/core/list';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { Sending } from '../form_parts/Sending';

const nameEnding = '随访服务';

/** The doctor's kinds of follow-up. */
export class VisitAddController extends RecordList<VisitTypeModel> {
  /** The name of a new one stays here until the server has it. */
  readonly typeNameController = new TextEditingController();

  readonly #sending = new Sending();

  constructor() {
    super(() => visitApi.visitTypeList());
  }

  async addVisitType(): Promise<boolean> {
    const name = this.typeNameController.text + nameEnding;
    const isAdded = await this.#sending.send(
      () => visitApi.addVisitType(name),
      () => visitApi.visitTypeList(),
      ({ data }) => data?.data?.some((type) => type.name === name),
    );
    if (isAdded) {
      this.typeNameController.clear();
      void this.refresh();
    }
    return isAdded;
  }

  /** A deletion that failed may have reached the server all the same: the list tells. */
  async deleteVisitType(id: number): Promise<void> {
    await ask(() => visitApi.deleteVisitType(id), { loading: true });
    await this.refresh();
  }
}
