/*
 * Searches for doctors while the user types and sends the chosen one an invitation. Typing feeds
 * DoctorSearch, whose results appear as cards with a choose button; an invitation that succeeds
 * shows a toast and closes the page.
 */
import { SchoolManagerRepository } from '@/api_repository';
import type { TeamMemberListItemModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { ask } from '@/core/ask';
import { useRoute } from '@/core/navigation';
import { S, W } from '@/core/screen';
import { NvrAppBar, SearchFieldWidget, ToastUtil, WidgetButton, WidgetText } from '@/ui_kit';
import { DoctorCard } from '../DoctorCard';
import { DoctorSearch } from './DoctorSearch';
import '../team.css';

/** Looks for a doctor and invites him to the team. */
export function TeamManageAddPagePage() {
  const page = useRoute();
  const search = useRecordList(() => new DoctorSearch());
  const invite = async ({ accountId = 0 }: TeamMemberListItemModel) => {
    // A falsy result ends here, which leaves the page and its results open for another try.
    if (!(await ask(() => new SchoolManagerRepository().teamAdd(accountId), { loading: true }))) return;
    ToastUtil.show('消息发送成功');
    page.close();
  };
  const choose = (doctor: TeamMemberListItemModel) =>
    WidgetButton.getBtnNormal('#fff', WidgetText.getTextNormal('选择', { color: 'var(--green)', fontSize: S(14) }), () => void invite(doctor), {
      borderColor: 'var(--green)',
      radius: 16,
      size: { width: W(60), height: W(32) },
    });
  // The method search.search can be handed over without binding because it is an arrow function
  // property. Cards are keyed by accountId, the same field that DoctorSearch tells doctors apart
  // by and that invitations are sent to.
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '添加团队成员' })}
      <SearchFieldWidget hint="输入姓名、手机号" onChanged={search.search} />
      <PagedListView list={search} className="team-cards">
        {(doctor) => <DoctorCard key={doctor.accountId} doctor={doctor} action={choose(doctor)} />}
      </PagedListView>
    </div>
  );
}
