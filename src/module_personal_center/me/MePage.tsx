/*
 * Puts together the personal page from the current user and his approval. The approval decides
 * between wallet and warning, whether the profile can be opened, and what the menus do on a tap.
 * The user lives in ConfigGlobal and not in React state, so the page draws itself again on an
 * event from mainPageBus and after a visit to the profile.
 */
import { useReducer } from 'react';
import { homeUpdate } from '@/base_business/doctor/profile/homeUpdate';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { mainPageBus, useRefresh } from '@/base_business/page_parts/refresh/buses';
import { ConfigGlobal } from '@/core/config';
import { nav } from '@/core/navigation';
import { TitleWidget } from '@/ui_kit';
import { Approval, approvalOf } from './approval';
import { ApprovalWarning } from './ApprovalWarning';
import { DoctorHeader } from './DoctorHeader';
import { MenuCard } from './MenuCard';
import { WalletCard } from './WalletCard';
import './me.css';

/** The last tab of the main page: who the doctor is, his wallet, and the way to all that is his own. */
export function MePage({ isCovered }: { isCovered: boolean }) {
  // The count itself is never read. Raising it forces a render, in which ConfigGlobal.currentUser
  // is read afresh.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useRefresh(mainPageBus, redraw);
  const openProfile = async () => {
    // Doctors for whom isConDoctor holds have a settings page of their own, with other arguments.
    if (DoctorHelper.isConDoctor()) await nav.push('/pageConsultInfoSetting', { isLogin: false, onBackType: 'pop' });
    else await nav.push('/pageMyInfoSetting', false);
    // The order matters: the profile page must be left first, then the update finished, or the
    // redraw would show the data from before.
    await homeUpdate();
    redraw();
  };

  const doctor = ConfigGlobal.currentUser;
  // Worked out on every render from the user just read, so it can't lag behind him. The wallet
  // needs an approved doctor and the menu setting as well; the two menu cards are given the
  // approval and deal with it themselves.
  const approval = approvalOf(doctor);
  const isApproved = approval === Approval.approved;
  return (
    <div className="page me-page">
      <TitleWidget title="个人中心" hideBack rightImage="images/page_me_settings.png" rightLabel="设置" rightCallback={() => void nav.push('/setting')} />
      <DoctorHeader doctor={doctor} onProfile={approval === Approval.missing ? undefined : () => void openProfile()} />
      <main>
        {isApproved && DoctorHelper.getIsShowHomeMyPatients('GRZX', 'WDQB') && <WalletCard isCovered={isCovered} />}
        {!isApproved && <ApprovalWarning approval={approval} />}
        <MenuCard title="我的服务" subgroup="WDFW" approval={approval} />
        <MenuCard title="更多功能" subgroup="GDGN" approval={approval} />
      </main>
    </div>
  );
}
