/*
 * Carries a meeting from the invitation to the written advice. An operation bound to a stage finds
 * the meeting through the calling doctor's part in it, asks statusFor() how it stands for him, and
 * then writes through change(). The operations set facts such as an answer, a reason or isOver
 * rather than a status. Colleagues without a token are played by timers, which accept, end the
 * meeting and advise in their place, working on the same meeting objects as the calls.
 */
import { descriptions, newGuest, statusFor, type Application, type Guest, type Meeting } from '../data/meetings';
import { Refusal, type Call } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { checkStored } from './storage';

const applicationKeys = [
  ...['title', 'patientId', 'patientName', 'patientPhone', 'briefCase', 'briefCaseFiles', 'result', 'resultFiles'],
  ...['diagnosis', 'objective', 'hzStartTime', 'hzEndTime', 'hzType', 'urgency', 'accountIds'],
];
const mostGuests = 20;

/** The meeting that a call names, if its doctor has a part in it. */
export function findMeeting({ data }: Hospital, { doctor, values }: Call): Meeting {
  // Searches only this doctor's meetings, so one that he has no part in is refused like an id that
  // doesn't exist.
  const meeting = data.meetings.of(doctor.id).find(({ id }) => id === Number(values.id));
  if (!meeting) throw new Refusal(1, '会诊不存在');
  return meeting;
}

/** What doctors do with a meeting: the sponsor calls, ends and sums it up; the invited ones answer, come and advise. */
export function meetingActions(hospital: Hospital): void {
  const { api, data } = hospital;

  const expectStatus = (meeting: Meeting, { doctor }: Call, ...allowed: string[]) => {
    // The status is asked for this doctor, so the same meeting may stand differently for sponsor
    // and guest.
    const status = statusFor(meeting, doctor.id);
    if (!allowed.includes(status)) throw new Refusal(1, `${descriptions[status]}的会诊不能进行此操作`);
  };
  const textIn = ({ values }: Call, key: string): string => {
    // Trimmed before measuring, so blanks alone count as empty. 200 characters pass, 201 don't.
    const text = String(values[key]).trim();
    if (!text || text.length > 200) throw new Refusal(1, '请填写1-200个字');
    return text;
  };
  // Writes into the meeting or one of its guests in place; either way the time is stamped on the
  // meeting.
  const change = <T extends Meeting | Guest>(meeting: Meeting, changed: T, changes: Partial<T>) => {
    Object.assign(changed, changes);
    meeting.statusTime = Date.now();
  };

  /** Colleagues who aren't signed in anywhere do their part by themselves. */
  const isPlayed = (accountId: number) => !data.doctors.find(({ id }) => id === accountId)?.token;
  const later = (act: () => void) => {
    const after = data.meetings.colleaguesActAfterMs;
    // Infinity switches the played colleagues off. It must be caught here, because Node would turn
    // it into a delay of one millisecond. unref() lets the process exit while a timer is pending.
    if (after !== Infinity) setTimeout(act, after).unref();
  };
  const acceptAll = (meeting: Meeting) => {
    // The sponsor may have cancelled while the timer ran.
    if (meeting.cancelReason) return;
    // Looked up when the timer fires, so an answer given meanwhile stays, and a colleague who has
    // signed in since then decides for himself.
    const waiting = meeting.guests.filter(({ accountId, answer }) => answer === 'WAIT' && isPlayed(accountId));
    for (const guest of waiting) change(meeting, guest, { answer: 'ACCEPT' });
  };
  const adviseAll = (meeting: Meeting) => {
    const silent = meeting.guests.filter(({ accountId, answer, proposal }) => answer === 'ACCEPT' && !proposal && isPlayed(accountId));
    for (const guest of silent) change(meeting, guest, { proposal: '同意目前诊断，建议按讨论方案治疗，两周后复查。' });
    // The summary follows the guests' advice, and only if the sponsor is played and hasn't written
    // his own.
    if (meeting.proposal || !isPlayed(meeting.sponsorId)) return;
    change(meeting, meeting, { proposal: '综合各位专家意见，按讨论方案执行，由主管医生随访。' });
  };
  const end = (meeting: Meeting) => {
    // Each guest who enters may start a timer that ends the meeting, so later ones must find
    // nothing left to do.
    if (meeting.isOver) return;
    change(meeting, meeting, { isOver: true });
    later(() => adviseAll(meeting));
  };

  api.post('order/hz/add', { keys: applicationKeys }, ({ doctor, values }) => {
    const { accountIds, hzStartTime, hzEndTime, ...application } = values as unknown as Application & {
      accountIds: number[];
      /** Milliseconds, as digits. */
      hzStartTime: string;
      hzEndTime: string;
    };
    const [startTime, endTime] = [Number(hzStartTime), Number(hzEndTime)];
    const required = ['title', 'patientName', 'patientPhone', 'diagnosis', 'objective'] as const;
    const { briefCase, briefCaseFiles, resultFiles } = application;
    for (const files of [briefCaseFiles, resultFiles]) if (files) checkStored(hospital, files, 5);
    // The case may be described in words, by files or both, but not left out altogether.
    if (required.some((key) => !application[key]) || !(briefCase || briefCaseFiles)) throw new Refusal(1, '会诊信息不完整');
    if (data.patients.find(application.patientId)?.doctorAccountId !== doctor.id) throw new Refusal(1, '患者不存在');
    // Phrased as a negation so that a time that isn't a number is refused too: every comparison
    // with NaN is false.
    if (!(startTime > Date.now())) throw new Refusal(1, '会诊开始时间已过，请重新选择');
    if (!(endTime > startTime)) throw new Refusal(1, '会诊结束时间应晚于开始时间');
    const areKnown = accountIds.every((id) => data.colleagues.find(id) && id !== doctor.id);
    // every() is true for an empty list, so that needs a test of its own. Between 1 and 20 known
    // colleagues are accepted, and the sponsor can't invite himself.
    if (accountIds.length === 0 || accountIds.length > mostGuests || !areKnown) throw new Refusal(1, '会诊专家有误，请重新选择');
    const meeting = data.meetings.call({ ...application, sponsorId: doctor.id, startTime, endTime, guests: accountIds.map(newGuest) });
    later(() => acceptAll(meeting));
    return meeting.id;
  });

  const sponsored = (call: Call): Meeting => {
    const meeting = findMeeting(hospital, call);
    // Guests find the meeting as well, so the sponsor's operations need this second check.
    if (meeting.sponsorId !== call.doctor.id) throw new Refusal(1, '只有发起医生可以操作');
    return meeting;
  };
  api.post('order/hz/sponsor/cancel', { keys: ['id', 'cancelReason'] }, (call) => {
    const meeting = sponsored(call);
    expectStatus(meeting, call, 'WAITING');
    change(meeting, meeting, { cancelReason: textIn(call, 'cancelReason') });
  });
  api.post('order/hz/sponsor/end', { keys: ['id'] }, (call) => {
    const meeting = sponsored(call);
    expectStatus(meeting, call, 'PROCESSING');
    end(meeting);
  });
  api.post('order/hz/sponsor/proposal', { keys: ['id', 'proposal'] }, (call) => {
    const meeting = sponsored(call);
    expectStatus(meeting, call, 'WAIT_WRITE');
    change(meeting, meeting, { proposal: textIn(call, 'proposal') });
  });
  api.post('order/hz/uploadVideo/detect', { keys: ['id'] }, (call) => findMeeting(hospital, call).videoUrl !== '');
  api.post('order/hz/uploadVideo', { keys: ['id', 'videoUrl'] }, (call) => {
    if (!URL.canParse(String(call.values.videoUrl))) throw new Refusal(1, '视频地址有误');
    // Set directly and not through change(), so statusTime stays as it was.
    sponsored(call).videoUrl = String(call.values.videoUrl);
  });

  const invited = (call: Call): [Meeting, Guest] => {
    const meeting = findMeeting(hospital, call);
    const guest = meeting.guests.find(({ accountId }) => accountId === call.doctor.id);
    if (!guest) throw new Refusal(1, '您未受邀参加此会诊');
    // Hands out the guest entry that belongs to the meeting, so that change() on it alters the
    // meeting.
    return [meeting, guest];
  };
  // The answer that the guest must have at present is given as from: accepting and refusing need
  // WAIT, cancelling needs ACCEPT. So a guest who has refused can't accept through this function.
  const answer = (call: Call, from: Guest['answer'], changes: Partial<Guest>) => {
    const [meeting, guest] = invited(call);
    expectStatus(meeting, call, 'WAITING');
    if (guest.answer !== from) throw new Refusal(1, '您已答复过此会诊邀请');
    change(meeting, guest, changes);
  };
  api.post('order/hz/invited/accept', { keys: ['id'] }, (call) => answer(call, 'WAIT', { answer: 'ACCEPT' }));
  // The reason is checked while the arguments are evaluated, so a missing one is refused before
  // the meeting is even looked up.
  api.post('order/hz/invited/refuse', { keys: ['id', 'cancelReason'] }, (call) =>
    answer(call, 'WAIT', { answer: 'REFUSE', reason: textIn(call, 'cancelReason') }),
  );
  api.post('order/hz/invited/cancel', { keys: ['id', 'cancelReason'] }, (call) =>
    answer(call, 'ACCEPT', { answer: 'CANCEL', reason: textIn(call, 'cancelReason') }),
  );
  api.post('order/hz/invited/enter', { keys: ['id'] }, (call) => {
    const [meeting, guest] = invited(call);
    expectStatus(meeting, call, 'WAITING', 'PROCESSING');
    // Entering accepts as well, without a separate answer before. Coming back later keeps the time
    // of the first entry.
    change(meeting, guest, { answer: 'ACCEPT', signTime: guest.signTime ?? Date.now() });
    // Nobody would end the meeting for a played sponsor, so a guest's entry sets the timer for it.
    if (isPlayed(meeting.sponsorId)) later(() => end(meeting));
  });
  api.post('order/hz/invited/proposal', { keys: ['id', 'proposal'] }, (call) => {
    const [meeting, guest] = invited(call);
    // Advice is taken only at this stage, not while the meeting waits or runs.
    expectStatus(meeting, call, 'WAIT_WRITE');
    change(meeting, guest, { proposal: textIn(call, 'proposal') });
  });
}
