import { WidgetDialog } from './WidgetDialog';

interface Options {
  desc?: string;
}

/** The doctor's answer to a question; leaving it is a no. */
export async function agrees(question: string, options?: Options): Promise<boolean> {
  const dialog = WidgetDialog.showConfirmNormal(
    ({ close }) => close(false),
    ({ close }) => close(true),
    question,
    options,
  );
  return (await dialog.result) ?? false;
}

/** Does something only once the doctor has said yes. */
export const askFirst = (question: string, act: () => void, options?: Options): void =>
  void agrees(question, options).then((isAgreed) => isAgreed && act());
