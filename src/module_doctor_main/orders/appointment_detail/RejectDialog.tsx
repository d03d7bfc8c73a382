/*
 * Asks for the reason of a refusal and hands it to onReject. The text is a draft that outlives a
 * failed attempt. Closing after a successful refusal is left to the caller, as only the cancel
 * button closes the dialog here.
 */
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { useRoute } from '@/core/navigation';
import { CommonButton } from '@/ui_kit/buttons/CommonButton';
import { TextArea } from '@/ui_kit/fields/TextArea';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';

interface Props {
  orderId: number;
  /** Gives true once the hospital has it. */
  onReject: (reason: string) => Promise<boolean>;
}

export function RejectDialog({ orderId, onReject }: Props) {
  const dialog = useRoute();
  // The order's id is part of the draft's name, so a reason begun for one appointment doesn't turn
  // up in another.
  const { form: reason, forget } = useDraft({ of: `refusal of appointment ${orderId}`, create: () => new TextEditingController(), isKeptSilently: true });
  const confirm = async () => {
    // Blanks alone don't count as a reason, but an accepted text is passed on untrimmed.
    if (!reason.text.trim()) return ToastUtil.show('请填写不通过的理由');
    if (await onReject(reason.text)) forget();
  };
  return (
    <section className="reject-dialog">
      <h2>预约不通过的理由</h2>
      <div className="reject-dialog-field">
        <TextArea controller={reason} label="预约不通过的理由" maxLength={100} />
      </div>
      <div className="reject-dialog-buttons">
        {CommonButton.borderButton(() => dialog.close(), '取消', { color: 'var(--outline)', height: 40, textColor: 'var(--text)' })}
        {CommonButton.singleConfirmButton(() => void confirm(), { height: 40, text: '确认' })}
      </div>
    </section>
  );
}
