/*
 * Checks `meetingButtons` as a table: one row per status, one column per part a doctor can have in
 * the meeting. The buttons are joined with spaces, so the order counts too, and an empty text
 * means no buttons.
 */
import { expect, test } from 'vitest';
import { meetingButtons, type MeetingButton } from './meetingButtons';

type Row = [status: string, sponsor: string, accepted: string, unanswered: string];

test('each doctor gets the buttons of his part', () => {
  const rows: Row[] = [
    ['WAITING', 'cancel enter', 'withdraw enter', 'refuse accept'],
    ['PROCESSING', 'end enter', 'enter', 'enter'],
    ['WAIT_WRITE', '', '', ''],
    ['DONE', 'video advice', 'video advice', 'video advice'],
    ['CANCLED_YQ', '', '', ''],
    ['CANCLED_SY', '', 'video advice', 'video advice'],
    ['REFUSE', '', 'video advice', 'video advice'],
    ['NEW', '', '', ''],
  ];
  const buttons = (status: string, owned: boolean, own: string, hzType = 'ONLINE'): MeetingButton[] =>
    meetingButtons({ status, owned, canCancel: true, hzType, involvedDr: { status: own } } as never);
  for (const [status, ...expected] of rows) {
    const found = [buttons(status, true, ''), buttons(status, false, 'ACCEPT'), buttons(status, false, 'WAIT')];
    // The status is compared along with the buttons so that a failing row names itself.
    expect([status, ...found.map((all) => all.join(' '))]).toEqual([status, ...expected]);
  }
  // Only an online meeting can be entered, and without `canCancel` a waiting one offers nothing
  // but that.
  expect(buttons('PROCESSING', true, '', 'OFFLINE')).toEqual(['end']);
  expect(meetingButtons({ status: 'WAITING', owned: true, hzType: 'ONLINE' } as never)).toEqual(['enter']);
});
