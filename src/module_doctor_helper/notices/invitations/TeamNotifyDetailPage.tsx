/*
 * Shows one invitation to a team and sends the doctor's answer to it. Both buttons lead to the
 * same function, which sends through sendOnce, and a sent answer closes the page. The list that
 * opened it waits for that and then refreshes.
 */
import { SchoolManagerRepository } from '@/api_repository';
import type { TeamMemberNotifyListItemModel } from '@/api_repository/models';
import { everyRecord } from '@/base_business/forms/sent_once/everyRecord';
import { sendOnce } from '@/base_business/forms/sent_once/sendOnce';
import { useRoute } from '@/core/navigation';
import { NvrAppBar, ToastUtil, WidgetButton, WidgetImage } from '@/ui_kit';
import './invitations.css';

const repository = new SchoolManagerRepository();

/** Another doctor asks this one to join his team. */
export function TeamNotifyDetailPage({ invitation }: { invitation: TeamMemberNotifyListItemModel }) {
  const page = useRoute();
  // The title and the department go into a template string, where a missing one would read
  // "undefined"; the two names without a default stand alone in JSX, which draws nothing for
  // undefined.
  const { id = 0, doctorPic = '', doctorName, technicalName = '', departmentName = '', hospitalName } = invitation;
  const answer = async (state: 'ACCEPT' | 'REFUSE') => {
    // The id is part of the name, so that answers to different invitations are kept apart.
    const sent = await sendOnce({
      name: `answer to invitation ${id}`,
      content: { state },
      send: () => repository.teamAddOption(id, state),
      // The server only tells that it doesn't wait any more.
      find: async () => {
        const notices = await everyRecord((pageNo) => repository.teamMemberNotify(pageNo));
        // Being found works the other way round here: while invitation 7 is still PENDING the
        // result is empty, and once no pending notice has that id it is [7]. An invitation that
        // has gone from the list therefore counts as answered too.
        return notices.some((one) => one.id === id && one.state === 'PENDING') ? [] : [id];
      },
      finalText: `您已${state === 'ACCEPT' ? '拒绝' : '确认'}加入，不能再修改`,
    });
    // Without a sent answer the page stays open with both buttons.
    if (!sent) return;
    ToastUtil.show('成功');
    page.close();
  };
  return (
    <div className="page invitation">
      {NvrAppBar.getTitleAppBarNormal({ title: '邀请成员' })}
      <main style={{ backgroundImage: WidgetImage.assetImage('images/team_add_detail_bg.png') }}>
        <article>
          {WidgetImage.getImageCircle(doctorPic, 74, { errorPic: 'images/common_default_avatar.png' })}
          <h2>{doctorName}</h2>
          <p>{`${technicalName} | ${departmentName}`}</p>
          <p>{hospitalName}</p>
          <strong>亲爱的朋友，邀请您加入我的团队。</strong>
        </article>
        {WidgetButton.getBtnOldNormal(() => void answer('ACCEPT'), '确认加入')}
        {WidgetButton.getBtnOldNormal(() => void answer('REFUSE'), '拒绝加入', { bgColor: '#fff', textColor: 'var(--red)' })}
      </main>
    </div>
  );
}
