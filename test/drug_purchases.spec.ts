/*
 * Walks through the list of purchases: loading more of it, narrowing it to one patient, opening an
 * order and its prescription, and going back. The expected counts come from the hospital's own
 * data, except for the ten of a page.
 */
import type { Page } from '@playwright/test';
import { shown } from './fixture';
import { expect, push, start, test } from './sources';

const button = (page: Page, name: string | RegExp) => shown(page).getByRole('button', { name });

test('purchases are narrowed to a patient, and lead to the prescription', async ({ page, hospital }) => {
  const bought = hospital.data.prescriptions.all.filter(({ status }) => status === 5);
  const { patientId } = hospital.data.patients.named('吴桂芳');
  // Otherwise she stands far down in the picker.
  for (const other of hospital.data.patients.all) if (other.patientId !== patientId) other.doctorAccountId = null;
  await start(page, hospital);
  await push(page, 'PatientMedicationListPage', undefined);
  const cards = shown(page).locator('.drug-order');
  await expect(cards).toHaveCount(10);
  // Scrolling to the tenth card makes the list load what follows.
  await cards.last().scrollIntoViewIfNeeded();
  await expect(cards).toHaveCount(bought.length);

  await button(page, /受检人/).click();
  await button(page, /吴桂芳/).click();
  await expect(cards).toHaveCount(bought.filter((one) => one.patientId === patientId).length);
  // The details fail once, so that the order is reached through the retry button.
  hospital.api.answerNext('drugOrder/detail', { status: 500 });
  await cards.last().click();
  await button(page, '请重试').click();
  await expect(shown(page).getByRole('heading', { name: '已完成' })).toBeVisible();
  await button(page, '查看处方').click();
  await expect(page.frameLocator('iframe').getByText('呋塞米片')).toBeVisible();
  await button(page, '返回').click();
  await button(page, '返回').click();

  // Leaving the picker without a choice lifts the filter: the last request carries no patient.
  await button(page, /受检人/).click();
  await button(page, '返回').click();
  await expect(cards).toHaveCount(10);
  expect(hospital.api.callsOf('drugOrder/list').at(-1)).toEqual({ pageNo: 1, pageSize: 10 });
});
