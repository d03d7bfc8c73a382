import { orderApi } from '@/api_repository';
import type { JsonObject } from '@/core/records';
import { dataOf } from '../../forms/sent_once/dataOf';

const lookBackMs = 24 * 3600_000;

const timeOf = ({ sendTime }: JsonObject) => Number(sendTime ?? NaN);

/** The ids of those of a room's messages that are such, as far as a day before the newest: for looking up what the server was to say there. */
export async function findInRoom(roomId: number, isSuch: (message: JsonObject) => boolean): Promise<string[]> {
  const found: string[] = [];
  let earliest: number | undefined;
  for (let page = 1, received = 0; ; page++) {
    const { data: messages = [], total = 0 } = (await dataOf(orderApi.history(page, roomId))) ?? {};
    // A message may be dated in the future, and would leave none of the others.
    earliest ??= Math.min(Date.now(), Math.max(...messages.map(timeOf).filter(Number.isFinite))) - lookBackMs;
    const recent = messages.filter((message) => !(timeOf(message) < earliest!));
    found.push(...recent.filter(isSuch).map(({ messageId }) => messageId as string));
    received += messages.length;
    if (recent.length < messages.length || !messages.length || received >= total) return found;
  }
}
