/*
 * Lets the doctor write one rich text message and sends it as HTML to the chosen patients. The
 * text lives in a draft named after the recipients. Sending goes through a fixed order: refuse a
 * blank text, convert, send, and only then forget the draft and leave.
 */
import { patientApi } from '@/api_repository';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { isBlank } from '@/base_business/files/rich_text/isBlank';
import { QuillTool } from '@/base_business/files/rich_text/QuillTool';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ask } from '@/core/ask';
import { nav, useRoute } from '@/core/navigation';
import { CommonButton, NvrAppBar, ToastUtil } from '@/ui_kit';
import { QuillController } from '@/ui_kit/editor/QuillController';
import { RichTextField } from '@/ui_kit/editor/RichTextField';
import { messageTo } from './messageDrafts';
import './SendRichMessagePage.css';

/** A message with pictures to several patients at once. */
export function SendRichMessagePage({ patientIds }: { patientIds: string[] }) {
  const page = useRoute();
  // One name serves both the draft and `sendOnce`. The ids are sorted in it, so choosing 2 then 1
  // finds the same draft as 1 then 2.
  const of = messageTo(patientIds);
  const { form: message, leave, forget } = useDraft({ of, create: () => new QuillController() });

  const send = async () => {
    const { parts } = message;
    if (isBlank(parts)) {
      ToastUtil.show('请输入内容');
      return;
    }
    // The conversion is dressed as an answer with a code so that it can go through `ask` like a
    // request, with the loading sign.
    const converted = await ask(async () => ({ code: 0, html: (await QuillTool.convertDeltaToString(parts))?.[0] }), { loading: true });
    const html = converted?.html;
    // Of a refused picture the doctor has been told. What has reached the patients is listed nowhere.
    if (!html || !(await sendOnce({ name: of, content: { html }, send: () => patientApi.sendMultiWxMsg(patientIds, html) }))) return;
    // Must come after the send: the returns above leave the draft as it is, so the text can be
    // sent again.
    forget();
    ToastUtil.show('发送成功');
    // On top, this page goes back to the root with all between. Otherwise only this page closes,
    // because `popUntil` would also take away what was opened above it.
    if (nav.top === page) nav.popUntil('/');
    else page.close();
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
