/*
 * Shows a button for each thing the doctor can do in this chat and runs the chosen one with the
 * chat's controller. `itemsOf` picks the buttons from the chat's mode, the order's type and its
 * status, and each item carries its own action. The actions send a picture, open a page for a
 * record, prescription, form or examination, or open the call dialog. Some conditions are checked
 * only at the tap: the prescription button can show before the record is issued, and
 * `writePrescription` then refuses.
 */
import { observer } from 'mobx-react-lite';
import { prescriptionApi } from '@/api_repository';
import { mayPickPicture } from '@/base_business/files/image_upload/addPicture';
import { ImageUploader } from '@/base_business/files/image_upload/ImageUploader';
import { MobClickAgentHelper } from '@/base_business/doctor/operation_log/MobClickAgentHelper';
import { operationEvents, type OperationEvent } from '@/base_business/doctor/operation_log/operationEvents';
import { signedByServer } from '@/base_business/web/signing/signedByServer';
import { askThenOpen } from '@/core/askThenOpen';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import type { PictureSource } from '@/platform/pictures';
import { WidgetImage } from '@/ui_kit';
import { askFirst } from '@/ui_kit/dialogs/askFirst';
import { CallDialog } from '../calls/CallDialog';
import { signRecord } from '../cards/records/signRecord';
import { fromDoctor, ImageMessageModel } from '../messages/payloads';
import { IMPushManager } from '../navigation/IMPushManager';
import type { ChatController } from '../page/ChatController';
import { chatMode } from '../page/chatModes';
import { useChat } from '../page/useChat';
import { VisitForm } from './VisitForm';

interface BottomMoreInputItem {
  caption: string;
  icon: string;
  action: (chat: ChatController) => void;
}

/** What the doctor can do in this chat besides writing. */
export const MorePanel = observer(function MorePanel() {
  const chat = useChat();
  return (
    <div className="more-panel">
      {itemsOf(chat).map(({ caption, icon, action }) => (
        <button key={caption} type="button" onClick={() => action(chat)}>
          <span>{WidgetImage.asset(icon)}</span>
          {caption}
        </button>
      ))}
    </div>
  );
});

const photo: BottomMoreInputItem = {
  caption: '照片',
  icon: 'images/im_keyboard_photo.png',
  action: (chat) => void sendPicture(chat, 'gallery'),
};
const camera: BottomMoreInputItem = {
  caption: '拍摄',
  icon: 'images/im_keyboard_camera.png',
  action: (chat) => void sendPicture(chat, 'camera'),
};
const record: BottomMoreInputItem = {
  caption: '写病历',
  icon: 'images/im_keyboard_document.png',
  action: (chat) => void writeRecord(chat),
};
const prescription: BottomMoreInputItem = {
  caption: '开处方',
  icon: 'images/im_keyboard_prescription.png',
  action: (chat) => void (chat.showType === chatMode.medicationRequest ? openPrescription(chat) : writePrescription(chat)),
};
const form: BottomMoreInputItem = {
  caption: '发送表单',
  icon: 'images/im_keyboard_form.png',
  action: ({ taskId, order }) => void VisitForm.visitTaskSubmitForm(taskId, order.roomId ?? 0),
};
const examination: BottomMoreInputItem = {
  caption: '发送检测产品',
  icon: 'images/im_keyboard_form.png',
  action: ({ order }) => void nav.push('/pageExamineList', order.id ?? 0),
};
const call: BottomMoreInputItem = {
  caption: '视频通话',
  icon: 'images/im_keyboard_video.png',
  action: ({ order }) => void nav.openDialog(() => <CallDialog order={order} />),
};

function itemsOf({ showType, order, orderStatus }: ChatController): BottomMoreInputItem[] {
  const { canPrescribe, canDetection } = orderStatus;
  const isVisit = order.orderType === 1 || order.orderType === 2;
  // A mode listed here fixes its own items, and `canPrescribe` no longer counts. The empty list
  // for consulting matters: without it `??` would fall back to the record button.
  const ofMode: Partial<Record<number, BottomMoreInputItem[]>> = {
    [chatMode.followUp]: [form],
    [chatMode.medicationRequest]: [prescription],
    [chatMode.consulting]: [],
  };
  // In a mode not listed above, an order of type 1 with `canPrescribe` 1 and `canDetection` 1 gets
  // photo, camera, record, prescription, examination and call. A follow-up whose order is of
  // neither visit type gets photo, camera and form.
  return [
    photo,
    camera,
    ...(ofMode[showType] ?? (canPrescribe === 1 ? [record, prescription] : [record])),
    ...(isVisit && canDetection === 1 ? [examination] : []),
    ...(isVisit ? [call] : []),
  ];
}

async function sendPicture(chat: ChatController, source: PictureSource): Promise<void> {
  // The picker has questions of its own, and a phone answers only one at a time.
  if (!(await mayPickPicture(source))) return;
  const picked = await ImageUploader.pick(source);
  if (!picked) return;
  // A photo that he has just taken is nowhere else.
  const offer = (sendAgain: () => void) => chat.isClosed || askFirst('图片未发送，是否重新发送？', sendAgain);
  // The picture is uploaded by now, so a failed message is offered again with the same url and
  // without a second upload.
  const say = async (url: string) => {
    const isSent = await overlay.during(chat.send(new ImageMessageModel({ ...fromDoctor, messageType: 2, url })));
    if (!isSent) offer(() => void say(url));
  };
  // A failed upload is offered again with the picture already picked, so the doctor doesn't have
  // to choose or take it anew. Once the chat is closed, neither failure asks him anything.
  const upload = () => void ImageUploader.upload(picked, (url) => void say(url), () => offer(upload));
  upload();
}

/**
 * With a state other than these two, an undefined one included, `writeRecord` goes to the edit
 * page.
 */
const recordState = { awaitsSignature: 1, issued: 2 };

async function writeRecord(chat: ChatController): Promise<void> {
  const { order, orderStatus } = chat;
  const { caseHistoryState, caseHistoryId } = orderStatus;
  if (caseHistoryState === recordState.issued) {
    overlay.showToast('病历已开具');
  } else if (caseHistoryState === recordState.awaitsSignature) {
    // The chat yields a bare url, so it is wrapped in an object with a code, from which the
    // callback below takes the url.
    const find = async () => ({ code: 0, url: await chat.findCaseSignUrl() });
    await askThenOpen(find, ({ url }) => signRecord(url), { loading: true });
  } else {
    // Logged only on the way to the edit page, not when the record is issued or awaits its
    // signature.
    note(order, operationEvents.chat.writeRecord);
    await IMPushManager.pushIllnessEdit(caseHistoryId, order);
  }
}

async function writePrescription({ order, orderStatus }: ChatController): Promise<void> {
  // A record that still awaits its signature, state 1, is stopped here as well as one not yet
  // written.
  if (orderStatus.caseHistoryState !== recordState.issued) {
    overlay.showToast('请签署病历');
    return;
  }
  note(order, operationEvents.chat.writePrescription);
  await IMPushManager.pushMedicineSuggest(order);
}

/** A medication request already has its prescription, which the doctor signs or looks at. */
function openPrescription({ order }: ChatController): Promise<void> {
  // The marker is compared before anything else, so it is never opened as a page. A real url opens
  // the sign page; an undefined or empty one ends in the toast that the prescription is issued.
  const open = (url: string | undefined) => {
    if (url === signedByServer) return overlay.showToast('提交成功');
    return url ? nav.push('/page_web_view_sign_page', { title: '处方详情', url }) : overlay.showToast('处方已开具');
  };
  return askThenOpen(() => prescriptionApi.rpSignFlow(order.prescriptionOrderId ?? 0), ({ data }) => open(data?.shortUrl), { loading: true });
}

/**
 * An order without an id or a prescription is still logged, with 0 in the missing place.
 */
function note({ id, prescriptionOrderId }: ChatController['order'], event: OperationEvent): void {
  MobClickAgentHelper.onEvent(id ?? 0, prescriptionOrderId ?? 0, event);
}
