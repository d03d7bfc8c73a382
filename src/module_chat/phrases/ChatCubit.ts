/*
 * Loads, adds, sends and deletes the doctor's stock phrases. Only loading changes the state; after
 * adding or deleting, the caller has to load the list again to see the result. Adding and sending
 * go through `sendOnce`, each with a way to find what an earlier attempt left on the server.
 */
import { orderApi } from '@/api_repository';
import type { PhraseModel } from '@/api_repository/models';
import { findInRoom } from '@/base_business/care/im_room/findInRoom';
import { dataOf } from '@/base_business/forms/sent_once/dataOf';
import { idsWith } from '@/base_business/forms/sent_once/idsWith';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ask } from '@/core/ask';
import { Cubit } from '@/core/bloc';
import { fromDoctor } from '../messages/payloads';

export const phraseType = {
  system: 0,
  /** Asks for the doctor's list; in it, one that he can't delete. */
  doctor: 10,
  own: 11,
};

export interface ChatState {
  doctor?: PhraseModel;
  system?: PhraseModel;
}

/** The phrases that spare the doctor from writing the same answers again. */
export class ChatCubit extends Cubit<ChatState> {
  constructor() {
    super({});
  }

  async getPhraseList(type: number): Promise<void> {
    const answer = await ask(() => orderApi.list(type), { loading: true });
    // Any type but `system` fills `doctor`. The state is read after the answer has come, so two
    // lists loading at once don't wipe each other out. Without an answer the old list stays.
    if (answer) this.emit({ ...this.state, [type === phraseType.system ? 'system' : 'doctor']: answer });
  }

  /** True once the phrase is kept. */
  async addPhrase(title: string): Promise<boolean> {
    return !!(await sendOnce({
      name: 'phrase',
      content: { title },
      send: () => orderApi.add(title),
      find: async (phrase) => idsWith((await dataOf(orderApi.list(phraseType.doctor)))?.data, phrase),
      title: (phrase) => phrase.title,
      takeBack: (id) => orderApi.delete(id),
    }));
  }

  /** The server says it in the room. */
  async sendPhrase(roomId: number, title: string): Promise<void> {
    // The name holds the room, so the same phrase in rooms 5 and 6 goes by two names.
    await sendOnce({
      name: `phrase in room ${roomId}`,
      content: { title },
      send: () => orderApi.send(roomId, title),
      // Both sender and text must match: the same words from another sender don't count as this
      // phrase.
      find: (phrase) => findInRoom(roomId, ({ from, text }) => from === fromDoctor.from && text === phrase.title),
      title: (phrase) => phrase.title,
    });
  }

  async deletePhrase(id: number): Promise<void> {
    await ask(() => orderApi.delete(id), { loading: true });
  }
}
