/*
 * Lists announcements page by page and opens the tapped one. The list's own record travels on to
 * the detail page, while a second request, whose data is dropped, goes out for the same id.
 */
import { PrescriptionManagerRepository } from '@/api_repository';
import type { NoticeMessageListItemModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { networkText, outcomeOf } from '@/core/ask';
import { RecordList } from '@/core/list';
import { nav } from '@/core/navigation';
import { ToastUtil } from '@/ui_kit';
import { AnnouncementCard } from './AnnouncementCard';

const repository = new PrescriptionManagerRepository();

export function NoticeMessageListPage() {
  const announcements = useRecordList(() => new RecordList((page) => repository.noticeMessageList(page)));
  const open = (announcement: NoticeMessageListItemModel) => {
    // Neither promise is awaited: the detail page opens at once, and a slow or failed report can't
    // hold it back.
    void reportRead(announcement);
    void nav.push('/pageNoticeMessageDetail', announcement);
  };
  return (
    <PagedListView list={announcements} className="announcements">
      {(announcement) => <AnnouncementCard key={announcement.id} announcement={announcement} onTap={() => open(announcement)} />}
    </PagedListView>
  );
}

/** The doctor reads on whatever becomes of it. */
async function reportRead({ id = 0 }: NoticeMessageListItemModel): Promise<void> {
  // Of the outcome just the kind is looked at; kinds other than 'failed' pass without a word to
  // the doctor.
  const { kind } = await outcomeOf(() => repository.noticeMessageDetail(id));
  if (kind === 'failed') ToastUtil.show(networkText);
}
