/*
 * Follows drafts of lines through deletions, where two lines share a drug and differ only by
 * place.
 */
import { beforeEach, expect, test } from 'vitest';
import { MedicineSearchItemModel } from '@/api_repository/models';
import { emptyPhone } from '../../../../../test/phoneStore';
import { Draft } from '../../../forms/drafts/Draft';
import { DrugLineForm } from './DrugLineForm';
import { draftOfLine, forgetLine } from './lineDrafts';

beforeEach(emptyPhone);

test('what is half-changed in a line stays with it while others go, and goes with it', () => {
  const line = (drugId: number) => new MedicineSearchItemModel({ drugId, medicationCycle: 14 });
  // Among lines of drug 2, first has place 0 and second place 1; other isn't counted.
  const [other, first, second] = [line(1), line(2), line(2)] as const;
  const open = (line: MedicineSearchItemModel, ...lines: MedicineSearchItemModel[]) =>
    new Draft(draftOfLine('prescription', line, lines), () => new DrugLineForm(line));
  const draft = open(first, other, first, second);
  draft.follow();
  draft.form.days.setText('28');
  // Place 1 has no draft, so this form starts from the line's own 14 days.
  expect(open(second, other, first, second).form.days.text).toBe('14');
  forgetLine('prescription', other);
  expect(open(first, first, second).form.days.text).toBe('28');
  forgetLine('prescription', first);
  // Now second has place 0, and would show 28 if first's draft had been left behind.
  expect(open(second, second).form.days.text).toBe('14');
});
