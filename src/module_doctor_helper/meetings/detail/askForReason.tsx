import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { nav } from '@/core/navigation';
import { CommonDialog, TextEditingController, ToastUtil } from '@/ui_kit';

interface Props {
  /** What is done for the reason, and to what. */
  of: string;
  /** True once the server has it. */
  send: (reason: string) => Promise<boolean>;
}

/** Has the doctor give a reason, and keeps it until the server has it. */
export const askForReason = (of: string, send: Props['send']): void =>
  void nav.openDialog(() => <ReasonDialog of={of} send={send} />, { closesOnTapOutside: false });

const title = '请输入理由';

function ReasonDialog({ of, send }: Props) {
  const { form: reason, finish } = useDraft({ of, create: () => new TextEditingController(), isKeptSilently: true });
  const confirm = async () => {
    if (!reason.text.trim()) return ToastUtil.show(title);
    if (await send(reason.text)) finish();
  };
  return CommonDialog.commonInputDialog(() => void confirm(), '请输入', 200, reason, title);
}
