import type { Page } from '@playwright/test';
import { Hospital } from '../hospital/Hospital';
import { openAs } from '../test/fixture';
import { median, withBrowser } from './browser';

const rounds = 7;
const doctorId = 1001;

async function startWith(count: number): Promise<Hospital> {
  const hospital = await Hospital.start();
  const { patients } = hospital.data;
  patients.add(Math.max(0, count - patients.of(doctorId).length));
  for (const patient of patients.of(doctorId).slice(count)) patient.doctorAccountId = null;
  return hospital;
}

/** From the tap on the tab until a patient who has just come stands at the head of the list. */
async function open(page: Page, { data }: Hospital, name: string): Promise<number> {
  data.patients.of(doctorId)[0]!.patientName = name;
  const start = performance.now();
  await page.getByRole('button', { name: '我的患者' }).click();
  await page.getByText(name).waitFor();
  const time = performance.now() - start;
  await page.getByRole('button', { name: '工作室' }).click();
  return time;
}

/** How long the frames take while the list runs up and down, the slowest of a hundred left out. */
const scroll = (page: Page): Promise<number> =>
  page.evaluate(async () => {
    const list = document.querySelector('.patient-home .refresh-list')!;
    const frames: number[] = [];
    let last = performance.now();
    for (let frame = 0; frame < 300; frame++) {
      list.scrollTop += frame % 60 < 30 ? 90 : -85;
      await new Promise(requestAnimationFrame);
      frames.push(performance.now() - last);
      last = performance.now();
    }
    return frames.sort((a, b) => a - b)[Math.floor(frames.length * 0.99)]!;
  });

/** How long the list of all patients takes with thousands of them, beside a short one. */
export async function openPatients(): Promise<string> {
  const results: string[] = [];
  await withBrowser(async (openPage) => {
    for (const count of [5000, 50]) {
      const hospital = await startWith(count);
      const page = await openPage(hospital.url);
      await openAs(page, hospital);
      const times: number[] = [];
      // The first round only brings the code.
      for (let round = 0; round <= rounds; round++) times.push(await open(page, hospital, `阿${round}`));
      await page.getByRole('button', { name: '我的患者' }).click();
      results.push(`${count} patients ${median(times.slice(1)).toFixed(0)} ms, frames of ${(await scroll(page)).toFixed(0)} ms`);
      await hospital.close();
    }
  });
  return results.join('; ');
}
