/*
 * Checks how a RecipeForm comes back from its draft. Both tests open a draft, follow it, change a
 * line and open a second draft of the same name, which has to find what the first one stored.
 */
import { beforeEach, expect, test } from 'vitest';
import { MedicineSearchItemModel } from '@/api_repository/models';
import { Draft } from '@/base_business/forms/drafts/Draft';
import { emptyPhone } from '../../../../test/phoneStore';
import { RecipeForm } from './RecipeForm';

// Drafts outlast the object that wrote them, so one test's changes would otherwise reach the next.
beforeEach(emptyPhone);

test.each([
  { what: 'a price', renewed: { price: 1290 }, count: 0 },
  { what: 'a dose', renewed: { perDosage: '2' }, count: 1 },
])('$what that the server has renewed since, asked about: $count', ({ renewed, count }) => {
  // Each call builds the form anew from what the server would send; the changes stand for a newer
  // answer.
  const open = (changes = {}) => new Draft('template', () => new RecipeForm([], [new MedicineSearchItemModel({ drugId: 1, price: 1250, ...changes })]));
  const draft = open();
  draft.follow();
  const { lines } = draft.form;
  lines.replace(lines.entries[0]!.key, new MedicineSearchItemModel({ drugId: 1, price: 1250, drugAmount: 3 }));
  expect(open(renewed).contested).toHaveLength(count);
});

test('every line comes back, also two of one drug', () => {
  const line = (drugId: number, drugUsage: string) => new MedicineSearchItemModel({ drugId, drugUsage });
  const open = () => new Draft('prescription', () => new RecipeForm([], [line(1, '饭前服用'), line(2, '饭后服用')]));
  const draft = open();
  draft.follow();
  const { lines } = draft.form;
  // Drug 2 becomes a second line of drug 1, so lines matched by drugId alone would merge or lose
  // one.
  lines.replace(lines.entries[1]!.key, line(1, '睡前服用'));
  expect(open().form.lines.values.map(({ drugId, drugUsage }) => [drugId, drugUsage])).toEqual([
    [1, '饭前服用'],
    [1, '睡前服用'],
  ]);
});
