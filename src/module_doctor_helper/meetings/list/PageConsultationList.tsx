/*
 * Shows two tabs of meetings, each a paged list with a status code of its own, and leads to the
 * pages for details, a new meeting and the schedule. Details and new meetings are opened through
 * `openThenReload`, which reloads both lists once the doctor is back. The schedule is pushed
 * directly and reloads nothing.
 */
import { when } from 'mobx';
import { apiClientMeeting } from '@/api_repository';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { nav, useRoute } from '@/core/navigation';
import { CommonButton, NvrAppBar } from '@/ui_kit';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { MeetingCard } from './MeetingCard';
import './meeting-list.css';

const toDo = 'dHZ';
const record = 'hZJL';

const useMeetings = (status: string) => useRecordList(() => new RecordList((page) => apiClientMeeting.meetingList(status, page)));

/** The meetings that need the doctor, and all that he has ever had a part in. */
export function PageConsultationList() {
  const page = useRoute();
  const open = useMeetings(toDo);
  const all = useMeetings(record);

  /** A meeting changes its place with what the doctor does there, or on a page that follows. */
  const openThenReload = async (name: string, args?: unknown) => {
    await nav.push(name, args);
    // The push may settle while a further page is still on top, so this waits until the list is in
    // front again. The second condition ends the wait if the list itself is closed, as it would
    // then never be on top. MobX notices the change only through observable values.
    await when(() => nav.topPage === page || !page.isOpen);
    if (!page.isOpen) return;
    // Both are reloaded because one action can take a meeting out of the first list and change its
    // status in the second.
    void open.refresh();
    void all.refresh();
  };
  const listOf = (meetings: typeof open) => (
    <PagedListView list={meetings}>
      {(meeting) => <MeetingCard key={meeting.id} meeting={meeting} onOpen={() => void openThenReload('/pageDoctorMeetingDetail', meeting.id)} />}
    </PagedListView>
  );

  return (
    <div className="page">
      {NvrAppBar.titleAppbarWithRightImage(() => void nav.push('/pageConsultationSchedule'), 'images/consultation_calendar.png', '会诊管理', {
        label: '日程',
      })}
      <TabPages
        tabs={[
          {
            label: '待会诊',
            page: (
              <>
                {listOf(open)}
                {CommonButton.bottomButton(() => void openThenReload('/pageDoctorMeetingCommit'), { title: '发起会诊' })}
              </>
            ),
          },
          { label: '会诊记录', page: listOf(all) },
        ]}
      />
    </div>
  );
}
