import { homeApi } from '@/api_repository';
import { outcomeOf } from '@/core/ask';
import { ConfigGlobal } from '@/core/config';
import type { OperationEvent } from './operationEvents';

export class MobClickAgentHelper {
  /** Notes what the doctor did; nobody waits for it. Ids that aren't known are 0. */
  static onEvent(serviceOrderId: number, prescriptionOrderId: number, event: OperationEvent): void {
    const { token, mobile } = ConfigGlobal.currentUser ?? {};
    const entry = { token: token ?? '', serviceOrderId, rpId: prescriptionOrderId, content: event, opAccount: mobile ?? '' };
    void outcomeOf(() => homeApi.opLog(entry));
  }
}
