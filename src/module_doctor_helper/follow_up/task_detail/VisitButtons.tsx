import { visitApi } from '@/api_repository';
import type { RecentListBean } from '@/api_repository/models';
import { ask, networkText } from '@/core/ask';
import { nav } from '@/core/navigation';
import { CommonButton, ToastUtil } from '@/ui_kit';
import { Sending } from '../form_parts/Sending';
import { isDue, VisitStatus } from '../task_list/VisitStatus';
import { openVisitChat } from './openVisitChat';
import { VisitDescribeDialog } from './VisitDescribeDialog';
import { VisitPhoneDialog } from './VisitPhoneDialog';
import { visitTypes } from './visitTypes';
import './task-detail.css';

interface Props {
  task: RecentListBean;
  /** The doctor comes back from the conversation. */
  onVisited: () => void;
}

const withoutPhone = '该患者未登记手机号码';

/** Makes a visit that is due, by phone or online; reminds the patient of one that is near. */
export function VisitButtons({ task, onVisited }: Props) {
  const { id = 0, status, roomId, patientPhone } = task;
  const isVisit = isDue(task);

  const call = async () => {
    if (!patientPhone) ToastUtil.show(withoutPhone);
    else if (!isVisit || (await ask(() => visitApi.visitTaskSubmit(id, visitTypes.phone, null), { loading: true }))) {
      nav.openDialog(() => <VisitPhoneDialog phone={patientPhone} />);
    }
  };

  const talk = async (...args: Parameters<typeof openVisitChat>) => {
    await openVisitChat(...args);
    onVisited();
  };
  const startTalk = () =>
    askForDescription(id, async (imDesc, close) => {
      const answer = await ask(() => visitApi.visitTaskSubmit(id, visitTypes.online, imDesc), { loading: true });
      if (!answer) return;
      // Without a room the doctor's words would reach nobody.
      if (!answer.data?.roomId) {
        ToastUtil.show(networkText);
        return;
      }
      close();
      void talk(answer.data, { firstWords: answer.data.imDesc || imDesc });
    });

  const remind = () => {
    if (!patientPhone) {
      ToastUtil.show(withoutPhone);
      return;
    }
    const sending = new Sending();
    askForDescription(id, async (text, close) => {
      const isSent = await sending.send(
        () => visitApi.visitTaskReminder(id, patientPhone, text),
        () => visitApi.visitTaskDetail(id),
        ({ data }) => data?.msmDesc === text,
      );
      if (isSent) close();
    });
  };

  const goOnline = () => {
    if (!isVisit) remind();
    else if (status === VisitStatus.doing && roomId) void talk(task);
    else startTalk();
  };

  return (
    <footer className="bottom-bar visit-buttons">
      {CommonButton.borderButton(() => void call(), isVisit ? '电话随访' : '电话提醒', { fontSize: 16 })}
      {CommonButton.singleConfirmButton(goOnline, { text: isVisit ? '发起线上随访' : '提醒TA随访' })}
    </footer>
  );
}

function askForDescription(taskId: number, send: (text: string, close: () => void) => Promise<void>): void {
  const dialog = nav.openDialog(() => <VisitDescribeDialog taskId={taskId} onSend={(text) => void send(text, dialog.close)} />, {
    closesOnTapOutside: false,
  });
}
