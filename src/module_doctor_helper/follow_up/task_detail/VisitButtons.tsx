import { visitApi } from '@/api_repository';
import type { RecentListBean } from '@/api_repository/models';
import { draftsFrom } from '@/base_business/forms/drafts/Draft';
import { moveOn } from '@/base_business/forms/sent_once/moveOn';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { ask, networkText } from '@/core/ask';
import { nav } from '@/core/navigation';
import { CommonButton, ToastUtil } from '@/ui_kit';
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

  const begin = (visitType: number, imDesc: string | null) =>
    moveOn(
      () => visitApi.visitTaskSubmit(id, visitType, imDesc),
      async () => {
        const { data } = await visitApi.visitTaskDetail(id);
        return data?.status === VisitStatus.doing && data.visitType === visitType;
      },
    );

  const call = async () => {
    const page = nav.top;
    if (!patientPhone) ToastUtil.show(withoutPhone);
    else if ((!isVisit || (await begin(visitTypes.phone, null))) && nav.top === page) nav.openDialog(() => <VisitPhoneDialog phone={patientPhone} />);
  };

  const talk = async (...args: Parameters<typeof openVisitChat>) => {
    await openVisitChat(...args);
    onVisited();
  };
  const firstWords = `first words of follow-up ${id}`;
  const startTalk = async () => {
    let visit: RecentListBean | undefined;
    const text = await describe(firstWords, async (imDesc) => {
      const dialog = nav.top;
      if (!(await begin(visitTypes.online, imDesc))) return false;
      const answer = await ask(() => visitApi.visitTaskDetail(id), { loading: true });
      visit = answer?.data;
      // Without a room the doctor's words would reach nobody.
      if (answer && !visit?.roomId) ToastUtil.show(networkText);
      // Over the page of a notification his words would go out by themselves.
      return !!visit?.roomId && nav.top === dialog;
    });
    if (!visit || !text) return;
    // The visit began with an earlier try, whose words nobody has told the patient.
    if (visit.imDesc && visit.imDesc !== text) ToastUtil.show(`随访描述仍是“${visit.imDesc}”，发给患者的是现在填写的内容`);
    await talk(visit, { firstWords: text });
  };

  const remind = async () => {
    if (!patientPhone) return ToastUtil.show(withoutPhone);
    const name = `reminder of follow-up ${id}`;
    await describe(name, async (text) => {
      // The visit keeps the words of the last reminder but not when it was sent, so that an older one can't be told from it.
      const sent = await sendOnce({ name, content: { text }, send: () => visitApi.visitTaskReminder(id, patientPhone, text) });
      return !!sent;
    });
  };

  const goOnline = () => {
    if (!isVisit) return remind();
    // The visit may have begun without an answer: then his words still wait to be sent.
    const isTalking = status === VisitStatus.doing && !!roomId && !draftsFrom(firstWords).includes(firstWords);
    return isTalking ? talk(task) : startTalk();
  };

  return (
    <footer className="bottom-bar visit-buttons">
      {CommonButton.borderButton(() => void call(), isVisit ? '电话随访' : '电话提醒')}
      {CommonButton.singleConfirmButton(() => void goOnline(), { text: isVisit ? '发起线上随访' : '提醒TA随访' })}
    </footer>
  );
}

const describe = (of: string, onSend: (text: string) => Promise<boolean>) =>
  nav.openDialog<string>(() => <VisitDescribeDialog of={of} onSend={onSend} />, { closesOnTapOutside: false }).result;
