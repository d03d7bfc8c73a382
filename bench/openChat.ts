/*
 * Fills the rooms of two patients up to 5000 and 50 messages, then opens both in turn on one page
 * and compares the median times from tap to newest message. Each added message carries the
 * patient's name, so the wait can't be met by the other room's text.
 */
import { Hospital } from '../hospital/Hospital';
import { openAs } from '../test/fixture';
import { median, withBrowser } from './browser';

const rounds = 21;

/** How long a room with a long history takes to its newest message, beside one with a short history. */
export async function openChat(): Promise<string> {
  const hospital = await Hospital.start();
  const { orders, rooms } = hospital.data;
  const sizes = { 王建国: 5000, 李秀英: 50 };
  for (const [name, size] of Object.entries(sizes)) {
    const { roomId } = orders.find((order) => order.patientName === name)!;
    // Counts what the room already holds, so a room with 48 messages gets two more to reach 50,
    // and a longer one stays as it is.
    while (rooms.messagesOf(roomId).length < size) rooms.post(roomId, { messageType: 1, from: 100, text: `最后一条 ${name}` });
  }
  const times: Record<string, number[]> = { 王建国: [], 李秀英: [] };
  await withBrowser(async (open) => {
    const page = await open(hospital.url);
    await openAs(page, hospital);
    await page.getByRole('button', { name: '在线问诊' }).click();
    await page.getByRole('tab', { name: '问诊中' }).click();
    // The first round only brings the code.
    for (let round = 0; round <= rounds; round++) {
      for (const name of Object.keys(sizes)) {
        const order = page.getByRole('button', { name });
        await order.waitFor();
        const start = performance.now();
        await order.click();
        await page.getByText(`最后一条 ${name}`).last().waitFor();
        if (round > 0) times[name]!.push(performance.now() - start);
        await page.getByRole('button', { name: '返回' }).last().click();
        // The next tap is timed from the list, so the old chat must have left the page first.
        await page.locator('.chat-page').waitFor({ state: 'detached' });
      }
    }
  });
  await hospital.close();
  const [long, short] = [median(times['王建国']!), median(times['李秀英']!)];
  return `5000 messages ${long.toFixed(0)} ms, 50 messages ${short.toFixed(0)} ms: ${(long / short).toFixed(2)} times`;
}
