import { WidgetDialog } from './WidgetDialog';

type Options = Parameters<typeof WidgetDialog.showConfirmNormal>[3];

/** The doctor's answer to a question; nothing when he leaves it. */
export function agrees(question: string, options?: Options): Promise<boolean | undefined> {
  const dialog = WidgetDialog.showConfirmNormal(
    ({ close }) => close(false),
    ({ close }) => close(true),
    question,
    options,
  );
  return dialog.result;
}

/** Does something only once the doctor has said yes. */
export const askFirst = (question: string, act: () => void, options?: Options): void =>
  void agrees(question, options).then((isAgreed) => isAgreed && act());
