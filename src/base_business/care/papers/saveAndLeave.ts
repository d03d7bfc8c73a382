import { complaintOf, type Answer, type Outcome } from '@/core/ask';
import { nav, type Route } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { askFirst } from '@/ui_kit/dialogs/askFirst';

interface Leaving {
  /** 病历 or 处方. */
  paper: string;
  route: Route;
  save: () => Promise<Outcome<Answer>>;
  /** Closes the page and ends its draft. */
  finish: () => void;
}

/** Leaves an unsigned paper, which the hospital keeps; without a line, or when it takes the paper no more, the phone does. */
export async function saveAndLeave({ paper, route, save, finish }: Leaving): Promise<void> {
  const outcome = await save();
  if (outcome.kind === 'ok') return finish();
  if (outcome.kind === 'taken') return;
  const failure = `${paper}未能保存到医院`;
  const kept = '已写的内容会留在本机';
  // A notification or link may have led him elsewhere meanwhile.
  if (nav.top !== route) return overlay.showToast(`${failure}，${kept}`);
  askFirst(`${failure}，确定退出？`, route.close, { desc: `${complaintOf(outcome)}\n${kept}`.trim() });
}
