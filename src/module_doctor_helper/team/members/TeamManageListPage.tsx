/*
 * Shows the doctor's team as swipeable cards, with ways to the log and to adding a member. A tap
 * on a name opens the patients of that doctor. A swipe uncovers deletion, which leads from a
 * confirmation dialog through the request to a refresh of the list.
 */
import { SchoolManagerRepository } from '@/api_repository';
import type { TeamMemberListItemModel } from '@/api_repository/models';
import { PageCommonEmptyNew } from '@/base_business/page_parts/empty/PageCommonEmptyNew';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { ask } from '@/core/ask';
import { RecordList } from '@/core/list';
import { nav } from '@/core/navigation';
import { CommonDialog, NvrAppBar, SwipeRow, SwipeRows, WidgetButton } from '@/ui_kit';
import { DoctorCard } from '../DoctorCard';
import '../team.css';

const repository = new SchoolManagerRepository();

/** The doctors of the doctor's team, each the way to his patients. */
export function TeamManageListPage() {
  const members = useRecordList(() => new RecordList((page) => repository.teamMemberList(page)));
  // Deletion goes by the id of the list item, while the patients are looked up by
  // followerAccountId; the two must not be exchanged.
  const remove = ({ id = 0 }: TeamMemberListItemModel) => {
    // May refer to dialog ahead of its declaration below, since it runs no sooner than the tap on
    // confirm. The dialog closes first, so it is gone while the request runs under the loading
    // display.
    const confirm = async () => {
      dialog.close();
      await ask(() => repository.teamDel(id), { loading: true });
      // Also after a failure: the member may be gone although no answer came.
      void members.refresh();
    };
    const dialog = nav.openDialog(() => CommonDialog.confirmDialog(() => void confirm(), { title: '确定删除' }));
  };
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormalRight(() => void nav.push('/pageTeamManagerRecord'), '操作记录', '团队管理')}
      <SwipeRows>
        <PagedListView
          list={members}
          className="team-cards"
          placeholder={<PageCommonEmptyNew picture="images/team_empty_bg.png" text="尚未添加团队成员" />}
        >
          {(member) => (
            <SwipeRow key={member.id} actions={[{ key: 'delete', text: '删除', color: '#fff', onClick: () => remove(member) }]}>
              <DoctorCard doctor={member} onTap={() => void nav.push('patientListByDoctorPage', member.followerAccountId ?? 0)} />
            </SwipeRow>
          )}
        </PagedListView>
      </SwipeRows>
      <footer className="team-add">
        {WidgetButton.getBtnOldNormal(() => void nav.push('/pageTeamManagerAdd'), '新增成员')}
      </footer>
    </div>
  );
}
