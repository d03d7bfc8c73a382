/*
 * Lists the notices about teams and leads from a pending one to the page where it is answered.
 * Each row picks its text by the state of its notice, and the state also decides whether there is
 * a button. After a visit to the detail page the list is fetched again, since the answer is given
 * there and not here.
 */
import { SchoolManagerRepository } from '@/api_repository';
import type { TeamMemberNotifyListItemModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { RecordList } from '@/core/list';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { W } from '@/core/screen';
import { WidgetImage } from '@/ui_kit';
import './invitations.css';

const repository = new SchoolManagerRepository();

/** Other doctors' invitations to their teams, and their answers to this doctor's own. */
export function TeamNotifyListPage() {
  const notices = useRecordList(() => new RecordList((page) => repository.teamMemberNotify(page)), { loading: true });
  const load = () => void overlay.during(notices.refresh());
  // The push settles when the detail page is left, so the refresh sees the new state. It also runs
  // when the doctor comes back without an answer, which costs one request and changes nothing.
  const open = async (notice: TeamMemberNotifyListItemModel) => {
    await nav.push('/pageTeamNotifyDetail', notice);
    load();
  };
  return (
    <PagedListView list={notices} className="team-notices" placeholder={null}>
      {(notice) => <TeamNotice key={notice.id} notice={notice} onOpen={() => void open(notice)} />}
    </PagedListView>
  );
}

/**
 * Keyed by the state as the server sends it; a state that isn't listed here gives undefined and
 * leaves the line under the name empty.
 */
const descriptions: Record<string, string> = {
  PENDING: '邀请您加入我团队',
  ACCEPT: '接受加入您的团队',
  REFUSE: '拒绝加入您的团队',
};

function TeamNotice({ notice, onOpen }: { notice: TeamMemberNotifyListItemModel; onOpen: () => void }) {
  // An absent state becomes '', which matches no description and gets no button.
  const { doctorPic = '', doctorName = '', state = '' } = notice;
  return (
    <article>
      {WidgetImage.getImageCircle(doctorPic, W(40), { errorPic: 'images/common_default_avatar.png' })}
      <div>
        <strong>{`我是${doctorName}医生`}</strong>
        <p>{descriptions[state]}</p>
      </div>
      {state === 'PENDING' && (
        <button type="button" onClick={onOpen}>
          查看
        </button>
      )}
    </article>
  );
}
