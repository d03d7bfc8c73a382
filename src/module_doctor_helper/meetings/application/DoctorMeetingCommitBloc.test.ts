/*
 * Checks which complaint the meeting application raises first, and that an unreadable draft does
 * no harm. Each case writes a draft to the phone's store and lets Draft build the form from it, so
 * restoring is tested along with the rules. The clock stands still at 900, which makes the small
 * start and end times in the drafts past or future as needed.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Draft } from '@/base_business/forms/drafts/Draft';
import { NvrSharePreference } from '@/core/config';
import { emptyPhone } from '../../../../test/phoneStore';
import { DoctorMeetingCommitBloc } from './DoctorMeetingCommitBloc';

beforeEach(emptyPhone);
// Just Date is replaced; timers keep running as usual.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: 900 }));
afterEach(() => void vi.useRealTimers());

/**
 * Passes every rule: the start at 1000 lies after the clock's 900 and before the end at 2000, and
 * both texts name the same day.
 */
const complete = {
  ...{ theme: '病例讨论', patientId: 1, patientName: '曹志军', patientPhone: '13900000000', briefCase: '头晕', diagnosis: '高血压', objective: '明确病因' },
  ...{ hzStartTime: '2024-05-01 23:30', hzStartTimeInt: 1000, hzEndTime: '2024-05-01 23:40', hzEndTimeInt: 2000 },
  doctors: [{ doctorAccountId: 1 }],
};
const doctors = (count: number) => Array.from({ length: count }, (_, doctorAccountId) => ({ doctorAccountId }));

function restore(draft: string): DoctorMeetingCommitBloc {
  // Must be stored before the Draft is built, as the form is restored from this entry.
  NvrSharePreference.setStringCache('meeting_commit_cache', draft);
  return new Draft('meeting application', () => new DoctorMeetingCommitBloc(), 'meeting_commit_cache').form;
}

// Most rows break two rules at once to fix the order of the checks: with no theme and no patient,
// the theme is named first. Others test the edges: a start at 800 is past, an end equal to the
// start of 1000 is refused, a file can stand in for the brief case, and 20 doctors pass while 21
// don't.
test.each([
  [{}, ''],
  [{ theme: '', patientId: 0 }, '请输入会诊主题'],
  [{ patientId: 0, patientPhone: '' }, '请选择患者'],
  [{ patientPhone: '', briefCase: '' }, '请输入手机号'],
  [{ briefCase: '', diagnosis: '' }, '请输入或上传简要病历'],
  [{ briefCase: '', briefCaseFiles: ['https://files.example/a.pdf'] }, ''],
  [{ diagnosis: '', objective: '' }, '请选择诊断'],
  [{ objective: '', hzStartTimeInt: 0 }, '请输入会诊目的'],
  [{ hzStartTimeInt: 0, hzEndTimeInt: 0 }, '请选择开始时间'],
  [{ hzEndTimeInt: 0, doctors: [] }, '请选择结束时间'],
  [{ hzStartTimeInt: 800 }, '开始时间已过，请重新选择'],
  [{ hzEndTimeInt: 1000, hzEndTime: '2024-05-02 00:30' }, '开始时间必须小于结束时间'],
  [{ hzEndTime: '2024-05-02 00:30', doctors: [] }, '时间必须是同一天'],
  [{ doctors: [] }, '请选择会诊专家'],
  [{ doctors: doctors(20) }, ''],
  [{ doctors: doctors(21) }, '最多选择20位受邀医生'],
])('with %j the doctor hears "%s"', (changes, complaint) => {
  const form = restore(JSON.stringify({ ...complete, ...changes }));
  expect(form.complaint).toBe(complaint);
});

// The first draft isn't JSON at all; the second parses, but holds a number where the theme's text
// belongs.
test.each(['病例', '{"theme": 5}'])('the unreadable draft %s starts an empty form', (draft) => {
  const form = restore(draft);
  expect(form.theme.text).toBe('');
});
