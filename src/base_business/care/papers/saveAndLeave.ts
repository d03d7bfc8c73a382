import { complaintOf, type Answer, type Outcome } from '@/core/ask';
import { askFirst } from '@/ui_kit/dialogs/askFirst';

interface Leaving {
  /** 病历 or 处方. */
  paper: string;
  save: () => Promise<Outcome<Answer>>;
  /** Closes the page and ends its draft. */
  finish: () => void;
  /** Closes the page and keeps the draft. */
  close: () => void;
}

/** Leaves an unsigned paper, which the hospital keeps; without a line, or when it takes the paper no more, the phone does. */
export async function saveAndLeave({ paper, save, finish, close }: Leaving): Promise<void> {
  const outcome = await save();
  if (outcome.kind === 'ok') return finish();
  // A refusal without a word must not hold the doctor either.
  if (outcome.kind !== 'taken') askFirst(`${paper}未能保存到医院，确定退出？`, close, { desc: `${complaintOf(outcome)}\n已写的内容会留在本机`.trim() });
}
