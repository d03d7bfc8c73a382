import type { Page } from '@playwright/test';
import { Hospital } from '../hospital/Hospital';
import { openAs } from '../test/fixture';
import { median, withBrowser } from './browser';

const rounds = 15;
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
  const sizes = [5000, 50];
  const hospitals = await Promise.all(sizes.map(startWith));
  const times = sizes.map((): number[] => []);
  const frames: number[] = [];
  await withBrowser(async (openPage) => {
    const pages = await Promise.all(hospitals.map(({ url }) => openPage(url)));
    for (const [index, page] of pages.entries()) await openAs(page, hospitals[index]!);
    // Turn by turn, so that whatever else the machine does weighs on both alike. The first round only brings the code.
    for (let round = 0; round <= rounds; round++) {
      for (const [index, page] of pages.entries()) {
        const time = await open(page, hospitals[index]!, `阿${round}`);
        if (round > 0) times[index]!.push(time);
      }
    }
    for (const page of pages) {
      await page.getByRole('button', { name: '我的患者' }).click();
      frames.push(await scroll(page));
    }
  });
  await Promise.all(hospitals.map((hospital) => hospital.close()));
  const [long, short] = times.map(median) as [number, number];
  const figures = sizes.map((size, index) => `${size} patients ${median(times[index]!).toFixed(0)} ms, frames of ${frames[index]!.toFixed(0)} ms`);
  return `${figures.join('; ')}: ${(long / short).toFixed(2)} times`;
}
