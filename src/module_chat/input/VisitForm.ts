import { visitApi } from '@/api_repository';
import { findInRoom } from '@/base_business/care/im_room/findInRoom';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';

const formSent = 1002;

export class VisitForm {
  /** Sends the form of a follow-up task; the room delivers it to both sides. */
  static async visitTaskSubmitForm(taskId: number, roomId: number): Promise<void> {
    await sendOnce({
      name: `form of follow-up ${taskId}`,
      content: {},
      send: () => visitApi.visitTaskSubmitForm(taskId),
      find: () => findInRoom(roomId, (message) => message.messageType === formSent && message.taskId === taskId),
      outlivesSignOut: true,
    });
  }
}
