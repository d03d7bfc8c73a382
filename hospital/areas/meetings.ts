/*
 * Answers what the app asks about consultation meetings: colleagues to invite, paged lists, the
 * current week and one meeting in full. Each meeting route starts from the meetings of the asking
 * doctor or from `findMeeting`, and takes the status from `statusFor`, which sees the meeting with
 * that doctor's eyes. Names are looked up by account id, and nothing here changes a meeting.
 */
import dayjs from 'dayjs';
import { descriptions, isOpenFor, statusFor, type Meeting } from '../data/meetings';
import { cutPage, Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';
import { findMeeting } from './meeting_actions';

/**
 * These strings are compared exactly with what `statusFor` returns, so one altered here alone
 * would bring such meetings back into the week.
 */
const isOff = (status: string) => ['CANCLED_YQ', 'CANCLED_SY', 'REFUSE'].includes(status);
const timesOf = ({ startTime, endTime }: Meeting) => ({
  hzTime: startTime,
  hzStartTime: dayjs(startTime).format('HH:mm'),
  hzEndTime: dayjs(endTime).format('HH:mm'),
});

/** The doctor's consultation meetings: their list, the week and each one whole, and whom he can invite. */
export function meetings(hospital: Hospital): void {
  const { api, data } = hospital;
  const nameOf = (accountId: number) => data.colleagues.find(accountId)?.doctorName ?? '';
  /** The app takes only whole addresses. */
  const whole = (files: string) => files.replace(/(^|,)(?=\/)/g, `$1${hospital.url}`);

  api.get('selected/list', { keys: ['doctorName'] }, ({ doctor, values }) => {
    const name = String(values.doctorName).trim();
    // An empty name is part of every name and so lists all colleagues but the doctor.
    return data.colleagues.all
      .filter(({ doctorName }) => doctorName.includes(name) && doctorName !== doctor.doctorName)
      .map((colleague) => ({ ...colleague, avatar: whole(colleague.avatar) }));
  });

  /** "dHZ" are those that still need the doctor, "hZJL" all that there ever were. */
  api.get('order/hz/list', { keys: ['status', 'pageNo', 'pageSize'] }, ({ doctor, values }) => {
    const isOpen = values.status === 'dHZ';
    if (!isOpen && values.status !== 'hZJL') throw new Refusal(400, '会诊状态有误');
    const asked = data.meetings.of(doctor.id).filter((meeting) => !isOpen || isOpenFor(meeting, doctor.id));
    // `filter` has made a new array, so sorting in place leaves it alone what others hold. The
    // order must stand before the page is cut, or each page would be sorted only within itself.
    const page = cutPage(asked.sort((a, b) => b.startTime - a.startTime), values);
    return {
      total: page.total,
      data: page.data.map((meeting) => {
        const { id, title, diagnosis, sponsorId, guests, createTime, urgency } = meeting;
        const status = statusFor(meeting, doctor.id);
        const involvedDoctorName = guests.map(({ accountId }) => nameOf(accountId)).join('、');
        return {
          ...{ id, title, status, statusDesc: descriptions[status], ...timesOf(meeting) },
          ...{ diagnosis, doctorName: nameOf(sponsorId), involvedDoctorName, createTime, urgency },
        };
      }),
    };
  });

  /** The current week, from Sunday on. */
  api.get('order/hz/schedule/list', {}, ({ doctor }) => {
    const planned = data.meetings
      .of(doctor.id)
      .filter((meeting) => !isOff(statusFor(meeting, doctor.id)))
      .sort((a, b) => a.startTime - b.startTime);
    return Array.from({ length: 7 }, (_, weekday) => {
      // `day` counts within the week that starts on Sunday: on a Wednesday, 0 gives the Sunday
      // three days before and 6 the Saturday three days after.
      const day = dayjs().startOf('day').day(weekday);
      return {
        date: day.valueOf(),
        currentDay: day.isSame(dayjs(), 'day'),
        list: planned
          .filter(({ startTime }) => day.isSame(startTime, 'day'))
          .map((meeting) => ({ id: meeting.id, title: meeting.title, ...timesOf(meeting) })),
      };
    });
  });

  api.get('order/hz/get', { keys: ['id'] }, (call) => {
    const meeting = findMeeting(hospital, call);
    const { doctor } = call;
    // Whatever is not taken out here goes to the app unchanged through `given`, a new field of a
    // meeting included. `guests` and `isOver` are held back and only shape other values.
    const { id, sponsorId, guests, proposal, isOver, cancelReason, briefCaseFiles, resultFiles, ...given } = meeting;
    const status = statusFor(meeting, doctor.id);
    // The list keeps the order of `guests`, because `involvedDr` below is picked by the doctor's
    // index there. A sponsor who is no guest gets index -1 and so no `involvedDr`.
    const involvedList = guests.map((guest, index) => ({
      ...{ id: index + 1, doctorName: nameOf(guest.accountId), status: guest.answer },
      ...{ proposal: guest.proposal, signTime: guest.signTime, refuseReason: guest.reason },
    }));
    // Later entries win, so the completed `videoUrl` replaces the one in `given`. `whole` also
    // takes lists: in "/a.png,/b.png" both parts get the hospital's address, while a part without
    // a leading slash stays as it is.
    return {
      ...given,
      ...{ id, meetingId: id, meetingNo: `HZ${id}`, ...timesOf(meeting) },
      ...{ briefCaseFiles: whole(briefCaseFiles), resultFiles: whole(resultFiles), videoUrl: whole(given.videoUrl) },
      ...{ status, statusDesc: descriptions[status], canCancel: status === 'WAITING' },
      ...{ owned: sponsorId === doctor.id, doctorAccountId: sponsorId, doctorName: nameOf(sponsorId) },
      ...{ involvedList, involvedDr: involvedList[guests.findIndex(({ accountId }) => accountId === doctor.id)] },
      // Where the sponsor has called nothing off, the last one who left tells why there is no meeting.
      cancelReason: cancelReason || (guests.findLast(({ reason }) => reason)?.reason ?? ''),
      proposal,
      proposalPdf: isOver && proposal ? `${hospital.url}/papers/meeting-${id}.pdf` : '',
    };
  });
}
