import { useEffect, useState } from 'react';
import { patientApi } from '@/api_repository';
import { BaseModel } from '@/api_repository/models';
import { isBlank } from '@/base_business/rich_text/isBlank';
import { QuillTool } from '@/base_business/rich_text/QuillTool';
import { ask } from '@/core/ask';
import { ConfigGlobal, session } from '@/core/config';
import { nav, useRoute } from '@/core/navigation';
import { CommonButton, NvrAppBar, ToastUtil } from '@/ui_kit';
import { QuillController, type DocumentPart } from '@/ui_kit/editor/QuillController';
import { RichTextField } from '@/ui_kit/editor/RichTextField';
import './SendRichMessagePage.css';

/** What a doctor was writing when his sign-in expired. */
let interrupted: { doctorId: number | undefined; parts: DocumentPart[] } | undefined;

/** Goes on with an interrupted message; another doctor starts with an empty one. */
function openMessage(): QuillController {
  const isHis = interrupted?.doctorId === ConfigGlobal.currentUser?.id;
  return new QuillController(isHis ? interrupted?.parts : []);
}

/** A message with pictures to several patients at once. */
export function SendRichMessagePage({ patientIds }: { patientIds: string[] }) {
  const page = useRoute();
  const [message] = useState(openMessage);
  useEffect(() => {
    interrupted = undefined;
    const doctorId = ConfigGlobal.currentUser?.id;
    return session.onEnd(() => (interrupted = { doctorId, parts: message.parts }));
  }, [message]);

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
    <div className="group-message">
      {NvrAppBar.getTitleAppBarNormal({ title: '群发消息' })}
      <div className="group-message-card">
        <RichTextField controller={message} title="内容" hint="请输入群发消息" pictureText="添加图片" isRequired isFilling />
      </div>
      {CommonButton.bottomButton(() => void send(), { title: '确认' })}
    </div>
  );
}
