import { orderApi } from '@/api_repository';
import type { PhraseModel } from '@/api_repository/models';
import { ask } from '@/core/ask';
import { Cubit } from '@/core/bloc';
import type { Route } from '@/core/navigation';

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
    if (answer) this.emit({ ...this.state, [type === phraseType.system ? 'system' : 'doctor']: answer });
  }

  /** Closes the page once the phrase is kept. */
  async addPhrase(page: Route, title: string): Promise<void> {
    if (await ask(() => orderApi.add(title), { loading: true })) page.close();
  }

  /** The server says it in the room. */
  async sendPhrase(roomId: number, title: string): Promise<void> {
    await ask(() => orderApi.send(roomId, title), { loading: true });
  }

  async deletePhrase(id: number): Promise<void> {
    await ask(() => orderApi.delete(id), { loading: true });
  }
}
