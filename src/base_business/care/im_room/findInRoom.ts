import { orderApi } from '@/api_repository';
import type { JsonObject } from '@/core/records';
import { dataOf } from '../../forms/sent_once/dataOf';

const lookBackMs = 24 * 3600_000;

/** The ids of a room's messages of the last day that are such, for looking up what the server was to say there. */
export async function findInRoom(roomId: number, isSuch: (message: JsonObject) => boolean): Promise<string[]> {
  const earliest = Date.now() - lookBackMs;
  const found: string[] = [];
  for (let page = 1, received = 0; ; page++) {
    const { data: messages = [], total = 0 } = (await dataOf(orderApi.history(page, roomId))) ?? {};
    const recent = messages.filter(({ sendTime }) => !(Number(sendTime ?? NaN) < earliest));
    found.push(...recent.filter(isSuch).map(({ messageId }) => messageId as string));
    received += messages.length;
    if (recent.length < messages.length || !messages.length || received >= total) return found;
  }
}
