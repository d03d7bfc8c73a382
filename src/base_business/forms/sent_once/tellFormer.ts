import { WidgetDialog } from '@/ui_kit/dialogs/WidgetDialog';
import { newRecords } from './newRecords';
import { OpenDeeds, type RecordId } from './OpenDeeds';

/** For a page that opens where money is spent: tells the doctor what became of what nobody could tell of before. */
export async function tellFormer<C, I extends RecordId>(
  deed: { name: string; find: (content: C) => Promise<I[]> },
  textsOf: (content: C) => { done: string; missing: string },
): Promise<void> {
  const deeds = new OpenDeeds();
  const [newest] = deeds.triesOf<C, I>(deed.name);
  if (!newest) return;
  const [name, open] = newest;
  const found = await newRecords(open, deed.find);
  if (!found || (open.isTold && !found.length)) return;
  const { done, missing } = textsOf(open.content);
  // What isn't there may still be on its way: the next try looks again.
  if (found.length) deeds.forget(name);
  else await deeds.write(name, { ...open, isTold: true });
  WidgetDialog.showOKAlert(({ close }) => close(), found.length ? done : missing, '提示');
}
