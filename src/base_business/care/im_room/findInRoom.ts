import { orderApi } from '@/api_repository';
import type { JsonObject } from '@/core/records';
import { dataOf } from '../../forms/sent_once/dataOf';

/** The ids of the newest messages of a room that are such, for looking up what the server was to say there. */
export async function findInRoom(roomId: number, isSuch: (message: JsonObject) => boolean): Promise<string[]> {
  const newest = await dataOf(orderApi.history(1, roomId));
  return (newest?.data ?? []).filter(isSuch).map(({ messageId }) => messageId as string);
}
