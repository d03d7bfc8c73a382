/*
 * Sets up pages and dialogs on which a test can tap through, submit repeatedly or swipe, and then
 * see what came of it. They open through the shared nav, and the two components keep their results
 * in their own state and print them as text.
 */
import { useState } from 'react';
import { ask } from '../../src/core/ask';
import { nav } from '../../src/core/navigation';
import { followEdgeSwipe } from '../../src/core/navigation/edgeSwipe';
import { CommonDialog } from '../../src/ui_kit/dialogs/CommonDialog';
import { WidgetDialog } from '../../src/ui_kit/dialogs/WidgetDialog';
import { TextEditingController } from '../../src/ui_kit/fields/TextEditingController';

/** A sheet whose only choice lies over the page's own button. */
export function openSheetOverButton(): void {
  // The page has to be there first, so that the sheet comes to lie above it.
  nav.openPage(() => <Prescription />);
  WidgetDialog.genBottomSelectDialog(['每日三次']);
}

/**
 * The button fills the lowest 200 pixels; a tap that falls through the sheet shows up as 已签名.
 */
function Prescription() {
  const [isSigned, setSigned] = useState(false);
  return (
    <>
      {isSigned && <p>已签名</p>}
      <button type="button" style={{ position: 'absolute', right: 0, bottom: 0, left: 0, height: 200 }} onClick={() => setSigned(true)}>
        处方签名
      </button>
    </>
  );
}

/** A form without any guard of its own. */
export function openForm(answerMs: number): void {
  nav.openPage(() => <Form answerMs={answerMs} />);
}

function Form({ answerMs }: { answerMs: number }) {
  const [times, setTimes] = useState(0);
  const submit = () => {
    // Counted before the request starts, so a submit shows whatever becomes of its answer.
    setTimes((former) => former + 1);
    // The timer hands its third argument to resolve, so the answer has code 0 after answerMs.
    const answer = new Promise<{ code: number; msg: string }>((resolve) => setTimeout(resolve, answerMs, { code: 0, msg: '' }));
    void ask(() => answer, { loading: true });
  };
  return (
    <form
      onSubmit={(event) => {
        event.preventDefault();
        submit();
      }}
    >
      <input aria-label="备注" />
      <p>已提交 {times} 次</p>
    </form>
  );
}

export function askForName(): void {
  nav.openDialog(() => CommonDialog.commonInputDialog(() => undefined, '分组名称', 15, new TextEditingController(), '新建分组'));
}

export const swipeAsOnIphone = (): void => followEdgeSwipe(nav);
