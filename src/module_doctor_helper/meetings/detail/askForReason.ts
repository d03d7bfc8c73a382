import { nav } from '@/core/navigation';
import { CommonDialog, TextEditingController, ToastUtil } from '@/ui_kit';

/** Has the doctor give a reason, and keeps it in sight until `send` has brought it to the server. */
export function askForReason(send: (reason: string) => Promise<boolean>): void {
  const title = '请输入理由';
  const reason = new TextEditingController();
  const confirm = async () => {
    if (!reason.text.trim()) ToastUtil.show(title);
    else if (await send(reason.text)) dialog.close();
  };
  const dialog = nav.openDialog(() => CommonDialog.commonInputDialog(() => void confirm(), '请输入', 200, reason, title), {
    closesOnTapOutside: false,
  });
}
