import { visitApi } from '@/api_repository';
import { ask } from '@/core/ask';

export class VisitForm {
  /** Sends the form of a follow-up task; the room delivers it to both sides. */
  static async visitTaskSubmitForm(taskId: number): Promise<void> {
    await ask(() => visitApi.visitTaskSubmitForm(taskId), { loading: true });
  }
}
