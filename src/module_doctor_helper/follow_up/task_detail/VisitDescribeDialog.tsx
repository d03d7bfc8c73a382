import { useResumable } from '@/base_business/drafts/useResumable';
import { useRoute } from '@/core/navigation';
import { CommonButton, TextArea, TextEditingController, ToastUtil } from '@/ui_kit';
import './task-detail.css';

/** Asks what the patient is to be told; stays open, with its text, until the caller closes it. */
export function VisitDescribeDialog({ taskId, onSend }: { taskId: number; onSend: (text: string) => void }) {
  const dialog = useRoute();
  const description = useResumable(`follow-up ${taskId}`, () => new TextEditingController());
  const send = () => {
    if (description.text) onSend(description.text);
    else ToastUtil.show('请填写提醒内容');
  };
  return (
    <section className="visit-dialog">
      <h2>随访描述</h2>
      <TextArea controller={description} hint="请输入随访描述，告知患者随访内容" lines={6} maxLength={100} />
      <footer>
        {CommonButton.borderButton(() => dialog.close(), '取消', { color: '#E5E5E5', height: 40, textColor: '#333333' })}
        {CommonButton.singleConfirmButton(send, { fontSize: 14, height: 40, text: '发送' })}
      </footer>
    </section>
  );
}
