import { patientApi } from '@/api_repository';
import { BaseModel } from '@/api_repository/models';
import { useResumable } from '@/base_business/drafts/useResumable';
import { useUnsavedChanges } from '@/base_business/drafts/useUnsavedChanges';
import { isBlank } from '@/base_business/rich_text/isBlank';
import { QuillTool } from '@/base_business/rich_text/QuillTool';
import { ask } from '@/core/ask';
import { nav, useRoute } from '@/core/navigation';
import { CommonButton, NvrAppBar, ToastUtil } from '@/ui_kit';
import { QuillController } from '@/ui_kit/editor/QuillController';
import { RichTextField } from '@/ui_kit/editor/RichTextField';
import './SendRichMessagePage.css';

/** A message with pictures to several patients at once. */
export function SendRichMessagePage({ patientIds }: { patientIds: string[] }) {
  const page = useRoute();
  const message = useResumable('group message', () => new QuillController());
  const leave = useUnsavedChanges(() => !isBlank(message.parts));

  const send = async () => {
    const { parts } = message;
    if (isBlank(parts)) {
      ToastUtil.show('请输入内容');
      return;
    }
    const answer = await ask(
      async () => {
        const converted = await QuillTool.convertDeltaToString(parts);
        // Of a refused picture the doctor has been told.
        return converted ? patientApi.sendMultiWxMsg(patientIds, converted[0]) : new BaseModel({ code: 1, msg: '' });
      },
      { loading: true },
    );
    if (!answer) return;
    ToastUtil.show('发送成功');
    if (page.isOpen) nav.popUntil('/');
  };
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '群发消息', onBackClickCallback: leave })}
      <div className="group-message-card">
        <RichTextField controller={message} title="内容" hint="请输入群发消息" pictureText="添加图片" isRequired isFilling />
      </div>
      {CommonButton.bottomButton(() => void send(), { title: '确认' })}
    </div>
  );
}
