import { WidgetDialog } from './WidgetDialog';

/** Does something only once the doctor has said yes. */
export const askFirst = (question: string, act: () => void, options?: { desc?: string }): void =>
  WidgetDialog.showConfirmNormal(
    (dialog) => dialog.close(),
    (dialog) => {
      dialog.close();
      act();
    },
    question,
    options,
  );
