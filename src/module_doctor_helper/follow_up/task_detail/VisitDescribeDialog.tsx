import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { useRoute } from '@/core/navigation';
import { CommonButton, TextArea, TextEditingController, ToastUtil } from '@/ui_kit';
import './task-detail.css';

interface Props {
  /** What the text is for, and whom: it waits there until it is sent. */
  of: string;
  /** True once the server has it. */
  onSend: (text: string) => Promise<boolean>;
}

/** Asks what the patient is to be told; stays open until he is; closes with the text then. */
export function VisitDescribeDialog({ of, onSend }: Props) {
  const dialog = useRoute<string>();
  const { form: description, finish } = useDraft({ of, create: () => new TextEditingController(), isKeptSilently: true });
  const send = async () => {
    const { text } = description;
    if (!text) return ToastUtil.show('请填写提醒内容');
    if (await onSend(text)) finish(text);
  };
  return (
    <section className="visit-dialog">
      <h2>随访描述</h2>
      <TextArea controller={description} hint="请输入随访描述，告知患者随访内容" lines={6} maxLength={100} />
      <footer>
        {CommonButton.borderButton(() => dialog.close(), '取消', { color: 'var(--outline)', height: 40, textColor: 'var(--text)' })}
        {CommonButton.singleConfirmButton(() => void send(), { height: 40, text: '发送' })}
      </footer>
    </section>
  );
}
