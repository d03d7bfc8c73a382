import express from 'express';
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { Hospital } from '../hospital/Hospital';
import { storePreferences } from '../test/fixture';
import { median, withBrowser } from './browser';

const rounds = 25;
const emptyPage = 'bench/empty_page/index.html';

/** How long the sign-in screen takes to its button, beside a page with the same libraries and nothing else on it. */
export async function coldStart(): Promise<string> {
  const outDir = await mkdtemp(join(tmpdir(), 'empty-page-'));
  await build({ logLevel: 'error', build: { outDir, rolldownOptions: { input: emptyPage } } });
  const app = await Hospital.start();
  const empty = await Hospital.start({ frontend: express.static(outDir) });
  const times = { app: [] as number[], empty: [] as number[] };
  await withBrowser(async (open) => {
    // Turn by turn, so that whatever else the machine does weighs on both alike.
    for (let round = 0; round < rounds; round++) {
      for (const [kind, address] of [
        ['app', app.url],
        ['empty', `${empty.url}/${emptyPage}`],
      ] as const) {
        const page = await open();
        await storePreferences(page, { user_agreement: true, welcome_main_guide_show: true });
        await page.goto(address);
        await page.getByRole('button', { name: '登录', exact: true }).waitFor();
        times[kind].push(await page.evaluate(() => performance.now()));
        await page.context().close();
      }
    }
  });
  await Promise.all([app.close(), empty.close(), rm(outDir, { recursive: true })]);
  const [screen, bare] = [median(times.app), median(times.empty)];
  return `sign-in screen ${screen.toFixed(0)} ms, empty page ${bare.toFixed(0)} ms: ${(screen / bare).toFixed(2)} times`;
}
