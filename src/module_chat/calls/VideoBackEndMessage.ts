import { homeApi } from '@/api_repository';
import { ask } from '@/core/ask';

/** What the server tells the patient about a call: a text message, and a card in the chat. */
export class VideoBackEndMessage {
  static async meetingSendSms(serviceOrderId: number): Promise<void> {
    await ask(() => homeApi.meetingSendSms(serviceOrderId), { loading: true });
  }

  static async meetingSendImMes(
    durationSeconds: number,
    meetingId: number,
    serviceOrderId: number,
    type: number,
    callType: number,
  ): Promise<void> {
    await ask(() => homeApi.meetingSendImMes({ durationSeconds, meetingId, serviceOrderId, type, callType }), { loading: true });
  }
}
