import type { Patients } from './patients';

/** One doctor asks another to join his team; once accepted, it is the membership. */
export interface Invitation {
  id: number;
  leaderId: number;
  memberId: number;
  state: 'PENDING' | 'ACCEPT' | 'REFUSE';
  /** The member has left the team. */
  isOver: boolean;
}

interface LogEntry {
  leaderId: number;
  memberId: number;
  /** Goes on after the member's name. */
  text: string;
  createTime: number;
}

/** Who works with whom, by account ids. */
export class Teams {
  /** Newest first, as the log. */
  readonly invitations: Invitation[] = [];
  readonly log: LogEntry[] = [];

  membersOf(leaderId: number): Invitation[] {
    return this.invitations.filter((one) => one.leaderId === leaderId && one.state === 'ACCEPT' && !one.isOver);
  }

  /** Invitations to a doctor that wait for his answer. */
  waitingFor(memberId: number): Invitation[] {
    return this.invitations.filter((one) => one.memberId === memberId && one.state === 'PENDING');
  }

  invite(leaderId: number, memberId: number, at = Date.now()): Invitation {
    const invitation: Invitation = { id: 901 + this.invitations.length, leaderId, memberId, state: 'PENDING', isOver: false };
    this.invitations.unshift(invitation);
    this.note(invitation, '收到您的团队邀请', at);
    return invitation;
  }

  answer(invitation: Invitation, state: 'ACCEPT' | 'REFUSE', at = Date.now()): void {
    invitation.state = state;
    this.note(invitation, state === 'ACCEPT' ? '已加入您的团队' : '拒绝加入您的团队', at);
  }

  remove(membership: Invitation): void {
    membership.isOver = true;
    this.note(membership, '已被移出您的团队');
  }

  private note({ leaderId, memberId }: Invitation, text: string, createTime = Date.now()): void {
    this.log.unshift({ leaderId, memberId, text, createTime });
  }
}

const day = 24 * 60 * 60 * 1000;

export function createTeams(patients: Patients): Teams {
  const teams = new Teams();
  const [lin, gu, xu, fang, han, du, su, ye, kang] = [1001, 1005, 1007, 1101, 1102, 1103, 1104, 1106, 1111] as const;
  const ask = (leader: number, member: number, daysAgo: number, state?: 'ACCEPT' | 'REFUSE') => {
    const at = Date.now() - daysAgo * day;
    const invitation = teams.invite(leader, member, at);
    if (state) teams.answer(invitation, state, at + day / 3);
  };
  ask(lin, kang, 40, 'ACCEPT');
  ask(lin, du, 26, 'ACCEPT');
  ask(lin, ye, 25, 'REFUSE');
  ask(lin, han, 9, 'ACCEPT');
  ask(gu, su, 6, 'ACCEPT');
  ask(fang, lin, 2);
  ask(xu, lin, 1);
  // Colleagues of other hospitals bring their patients along.
  patients.add(14, du);
  patients.add(6, han);
  patients.add(9, kang);
  return teams;
}
