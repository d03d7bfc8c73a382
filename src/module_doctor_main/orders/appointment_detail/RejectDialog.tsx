import { useResumable } from '@/base_business/drafts/useResumable';
import { useRoute } from '@/core/navigation';
import { CommonButton } from '@/ui_kit/buttons/CommonButton';
import { TextArea } from '@/ui_kit/fields/TextArea';
import { TextEditingController } from '@/ui_kit/fields/TextEditingController';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';

interface Props {
  orderId: number;
  onReject: (reason: string) => void;
}

export function RejectDialog({ orderId, onReject }: Props) {
  const dialog = useRoute();
  const reason = useResumable(`the refusal of appointment ${orderId}`, () => new TextEditingController());
  const confirm = () => {
    if (reason.text.trim()) onReject(reason.text);
    else ToastUtil.show('请填写不通过的理由');
  };
  return (
    <section className="reject-dialog">
      <h2>预约不通过的理由</h2>
      <div className="reject-dialog-field">
        <TextArea controller={reason} label="预约不通过的理由" maxLength={100} />
      </div>
      <div className="reject-dialog-buttons">
        {CommonButton.borderButton(() => dialog.close(), '取消', { color: '#E5E5E5', height: 40, textColor: '#333333' })}
        {CommonButton.singleConfirmButton(confirm, { fontSize: 14, height: 40, text: '确认' })}
      </div>
    </section>
  );
}
