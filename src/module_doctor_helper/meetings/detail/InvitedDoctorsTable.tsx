/*
 * Lists the invited doctors of a meeting, one row each, with their answer, the time they signed in
 * and a button that opens their opinion. Rows are numbered from 1 in the order given, and a
 * missing sign-in time or opinion leaves its cell empty.
 */
import type { MeetingDoctorsModel } from '@/api_repository/models';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';

/**
 * A status that isn't listed here gives an empty cell; its colour is red, as for all but ACCEPT.
 */
const answers: Record<string, string> = { ACCEPT: '接受会诊', REFUSE: '拒绝会诊', CANCEL: '会诊取消' };

export function InvitedDoctorsTable({ doctors }: { doctors: MeetingDoctorsModel[] }) {
  return (
    <table className="meeting-doctors">
      <thead>
        <tr>
          {['序号', '医生姓名', '审核状态', '签到时间', '会诊意见'].map((name) => (
            <th key={name}>{name}</th>
          ))}
        </tr>
      </thead>
      <tbody>
        {doctors.map(({ doctorName, status = '', signTime, proposal }, index) => (
          <tr key={index}>
            <td>{index + 1}</td>
            <td>{doctorName}</td>
            <td style={{ color: status === 'ACCEPT' ? 'var(--green)' : 'var(--red)' }}>{answers[status]}</td>
            <td>{signTime ? TimeUtil.getNowTimeFormat1IgnoreSS(signTime) : ''}</td>
            <td>
              {proposal && (
                <button type="button" aria-label={`查看${doctorName}的意见`} onClick={() => void nav.push('/pageMeetingAdvice', proposal)}>
                  查看
                </button>
              )}
            </td>
          </tr>
        ))}
      </tbody>
    </table>
  );
}
