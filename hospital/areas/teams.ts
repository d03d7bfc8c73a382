/*
 * Lets a doctor build a team: he searches colleagues, invites them, removes members and reads the
 * team's log, and he answers the invitations of others. An invitation is open while its state is
 * PENDING; the invited doctor answers it himself, or a timer accepts it for him if he isn't signed
 * in. Memberships, invitations and log entries refer to doctors by account id, and names and
 * pictures are looked up in data.colleagues when a list goes out.
 */
import { outsiders, type Colleague } from '../data/colleagues';
import { cutPage, Refusal } from '../DoctorApi';
import type { Hospital } from '../Hospital';

/**
 * Stands in for `goodAt` when a colleague's profile has none; a department that isn't listed gets
 * a general sentence made from its name.
 */
const specialities: Record<string, string> = {
  心血管内科: '冠心病介入治疗、难治性高血压及心力衰竭的长期管理',
  心脏外科: '瓣膜修复、冠状动脉搭桥及先天性心脏病的外科治疗',
  内分泌科: '糖尿病及其并发症、甲状腺疾病、骨质疏松的诊治',
  神经内科: '脑血管病、头痛眩晕、帕金森病的诊断与康复',
  呼吸内科: '慢性阻塞性肺疾病、哮喘及肺部感染的诊治',
  肾脏内科: '慢性肾脏病、肾性高血压及血液透析患者的管理',
};

/** The doctor's team: its members, whom he invites, and who invites him. */
export function teams(hospital: Hospital): void {
  const { api, data } = hospital;
  const { teams } = data;

  // Accounts come first, then outsiders. The empty text at the end lets the search call startsWith
  // on the result in any case.
  const mobileOf = (accountId: number) =>
    data.doctors.find(({ id }) => id === accountId)?.mobile ?? outsiders.find(({ id }) => id === accountId)?.mobile ?? '';
  // Gives colleagues the same fields in the member list, the search and the notices. The level
  // goes out under two names.
  const shown = ({ doctorAccountId, doctorName, avatar, hospitalName, departmentName, technicalLevelName }: Colleague) => ({
    ...{ avatar: hospital.whole(avatar), doctorName, hospitalName, departmentName },
    ...{ technicalName: technicalLevelName, technicalLevelName },
    goodAt: data.profiles.get(doctorAccountId)?.goodAt ?? specialities[departmentName] ?? `${departmentName}常见病、多发病的诊治`,
  });
  const nameOf = (accountId: number) => data.colleagues.find(accountId)?.doctorName ?? '';

  api.get('team/member/list', { keys: ['pageNo', 'pageSize'] }, ({ doctor, values }) => {
    const page = cutPage(teams.membersOf(doctor.id), values);
    const members = page.data.map(({ id, memberId }) => ({ id, followerAccountId: memberId, ...shown(data.colleagues.find(memberId)!) }));
    return { total: page.total, data: members };
  });

  api.get('team/search', { keys: ['keyWord', 'pageNo', 'pageSize'] }, ({ doctor, values }) => {
    const asked = String(values.keyWord).trim();
    // An empty search finds nobody; without that test it would match every name. The doctor is
    // left out by name rather than by id, which covers other accounts under his name too. The text
    // may be part of a name or the beginning of a mobile number.
    const isFound = ({ doctorAccountId, doctorName }: Colleague) =>
      asked !== '' && doctorName !== doctor.doctorName && (doctorName.includes(asked) || mobileOf(doctorAccountId).startsWith(asked));
    const page = cutPage(data.colleagues.all.filter(isFound), values);
    return { total: page.total, data: page.data.map((colleague) => ({ accountId: colleague.doctorAccountId, ...shown(colleague) })) };
  });

  api.post('team/member/add', { keys: ['followerAccountId'] }, ({ doctor, values }) => {
    const asked = data.colleagues.find(values.followerAccountId);
    if (!asked || asked.doctorName === doctor.doctorName) throw new Refusal(1, '医生不存在');
    const { doctorAccountId: memberId } = asked;
    if (teams.membersOf(doctor.id).some((one) => one.memberId === memberId)) throw new Refusal(1, '该医生已是团队成员');
    // Refuses a second invitation while the first is unanswered.
    if (teams.waitingFor(memberId).some(({ leaderId }) => leaderId === doctor.id)) throw new Refusal(1, '已邀请该医生，请等待对方确认');
    const invitation = teams.invite(doctor.id, memberId);
    // Colleagues who aren't signed in anywhere answer by themselves.
    const after = data.meetings.colleaguesActAfterMs;
    // Both conditions are tested when the time is up, not when the invitation goes out: by then it
    // may have been answered, or the colleague may have signed in and can decide himself.
    const accept = () => {
      if (invitation.state === 'PENDING' && !data.doctors.find(({ id }) => id === memberId)?.token) teams.answer(invitation, 'ACCEPT');
    };
    // Infinity turns the automatic answer off. It must not reach setTimeout, which would replace
    // it with a delay of 1 ms. With unref a waiting timer doesn't keep the process alive.
    if (after !== Infinity) setTimeout(accept, after).unref();
  });

  api.post('team/member/del', { keys: ['id'] }, ({ doctor, values }) => {
    // Searches the doctor's own team only, so he can't remove a member of someone else's.
    const membership = teams.membersOf(doctor.id).find(({ id }) => id === values.id);
    if (!membership) throw new Refusal(1, '该医生已不在团队中');
    teams.remove(membership);
  });

  api.get('team/log', { keys: ['pageNo', 'pageSize'] }, ({ doctor, values }) => {
    const page = cutPage(teams.log.filter(({ leaderId }) => leaderId === doctor.id), values);
    return { total: page.total, data: page.data.map(({ memberId, text, createTime }) => ({ doctorName: nameOf(memberId), text, createTime })) };
  });

  /** Invitations to the doctor, and the answers to his own. */
  api.get('team/member/notify/list', { keys: ['pageNo', 'pageSize'] }, ({ doctor, values }) => {
    const waiting = teams.waitingFor(doctor.id);
    const answered = teams.invitations.filter(({ leaderId, state }) => leaderId === doctor.id && state !== 'PENDING');
    // The lists are joined before the page is cut, so invitations that wait for the doctor come
    // before all answers to his own, across pages too.
    const page = cutPage([...waiting, ...answered], values);
    const notices = page.data.map(({ id, state, leaderId, memberId }) => {
      // Shows the other side of the invitation: the invited colleague if the doctor sent it,
      // otherwise the one who did.
      const { avatar, ...other } = shown(data.colleagues.find(leaderId === doctor.id ? memberId : leaderId)!);
      return { id, state, doctorPic: avatar, ...other };
    });
    return { total: page.total, data: notices };
  });

  api.post('team/member/add/option', { keys: ['id', 'state'] }, ({ doctor, values }) => {
    const { id, state } = values;
    if (state !== 'ACCEPT' && state !== 'REFUSE') throw new Refusal(400, '答复有误');
    // Only invitations waiting for this doctor are searched, so he can't answer one that he sent
    // himself or that went to someone else.
    const invitation = teams.waitingFor(doctor.id).find((one) => one.id === id);
    if (!invitation) throw new Refusal(1, '邀请不存在或已处理');
    teams.answer(invitation, state);
  });
}
