/*
 * Lists recorded meetings as cards with a search by name, and opens a recording as a web page.
 * Search field and cards share one SearchedList, so a new text changes what the list asks the
 * repository for. The result of the web page is ignored, because nothing is handed in there that
 * would change the list.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import type { MarkingSchoolMeetingListBodyItemModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { SearchedList } from '@/core/list';
import { W } from '@/core/screen';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { SearchFieldWidget, ToastUtil, WidgetImage } from '@/ui_kit';
import { openTask } from '../openTask';

/**
 * Compared with isDeleted: such a meeting keeps its card, but a tap gives a message instead of the
 * recording.
 */
const switchedOff = 1;

/** Recorded academic meetings. */
export function TabSchoolMeetingPage() {
  const meetings = useRecordList(
    () => new SearchedList<MarkingSchoolMeetingListBodyItemModel>((page, name = '') => new PrescriptionManagerRepository().meetingList(page, name)),
  );
  const open = ({ isDeleted, redirectSaasUrl }: MarkingSchoolMeetingListBodyItemModel) => {
    // Any other value, also a missing one, opens the meeting.
    if (isDeleted === switchedOff) ToastUtil.show('该会议已停用');
    else void openTask('学术会议', redirectSaasUrl);
  };
  // A meeting without an id, or with id 0, becomes an empty span in place of a card. Its key is
  // then the address, as there is no id to use.
  return (
    <>
      <SearchFieldWidget hint="请输入关键字" isWhiteStyle onChanged={meetings.search} />
      <PagedListView list={meetings} className="lecture-cards">
        {(meeting) =>
          meeting.id ? (
            <button key={meeting.id} type="button" className="lecture-card" onClick={() => open(meeting)}>
              {WidgetImage.getImage(W(98.5), meeting.coverUrl ?? '', '100%')}
              <strong className="two-lines">{meeting.name}</strong>
              <em>点播视频</em>
              <time>{TimeUtil.getNowTimeFormat1IgnoreSS(meeting.createTime ?? 0)}</time>
            </button>
          ) : (
            <span key={meeting.redirectSaasUrl} />
          )
        }
      </PagedListView>
    </>
  );
}
