/*
 * Shows the head of the home page: the avatar, which opens the online-state dialog, a text that
 * depends on how far certification has come, and a button to the QR code page for approved
 * doctors. Two sources meet here: the signed-in user in ConfigGlobal gives the avatar, the names
 * and the first say on the status, while the home data gives the online state and the reason for a
 * rejection. Nothing is kept in component state, so a change shows only once the parent renders
 * anew.
 */
import type { ReactNode } from 'react';
import type { HomeBody } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { TenantBusinessTypeCheck } from '@/base_business/doctor/tenant_check/TenantBusinessTypeCheck';
import { ConfigGlobal } from '@/core/config';
import { nav } from '@/core/navigation';
import { S, W } from '@/core/screen';
import { RegExpUtil } from '@/core/utils/RegExpUtil';
import { WidgetSmall } from '@/ui_kit/layout/WidgetSmall';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { WidgetText } from '@/ui_kit/texts/WidgetText';
import { isApproved } from './certifiedDoctor';
import { OnLineStateDialog } from './OnLineStateDialog';

interface Props {
  home: HomeBody;
  reload: () => void;
  onOnlineState: (state: 'ONLINE' | 'OFFLINE') => void;
}

/** Who the doctor is and how far his certification has come. */
export function DoctorRow({ home, reload, onOnlineState }: Props) {
  // A missing onlineState counts as online, so the dialog then starts switched on and a change
  // asks for OFFLINE.
  const isOnline = (home.onlineState ?? 'ONLINE') === 'ONLINE';
  // The dialog reports only that the switch was tapped. The state to ask for is the opposite of
  // isOnline as it was when the dialog opened.
  const openOnlineState = () =>
    nav.openDialog(() => <OnLineStateDialog isOnline={isOnline} onChange={() => onOnlineState(isOnline ? 'OFFLINE' : 'ONLINE')} />);
  return (
    <header className="home-doctor">
      <button type="button" className="home-avatar" aria-label="在线状态" onClick={openOnlineState}>
        <Avatar isOnline={isOnline} />
      </button>
      <div className="home-doctor-state">{headerOf(home, reload)}</div>
      {isApproved() && (
        <button type="button" className="finger-room" onClick={() => void nav.push('/me_qrcode')}>
          {WidgetSmall.btnLeftIconRightText(
            WidgetSmall.bgRadius('#fff', 22),
            W(28),
            'images/page_home_qr_code_icon.png',
            WidgetText.getTextNormal('绑定患者', { color: 'var(--green)', fontSize: S(12) }),
            { width: W(80) },
          )}
        </button>
      )}
    </header>
  );
}

function Avatar({ isOnline }: { isOnline: boolean }) {
  const address = ConfigGlobal.currentUser?.avatar ?? '';
  // Without a usable address the default picture stands alone, and the online mark is left out
  // even for an approved doctor.
  if (!RegExpUtil.isUrl(address)) return WidgetImage.asset('images/im_patient_default_icon.png', { fit: 'cover' });
  return (
    <>
      {WidgetImage.getImageCircle(address, '100%')}
      {isApproved() && (
        <span className="home-avatar-mark">{WidgetImage.asset(isOnline ? 'images/home_online_icon.png' : 'images/home_offline_icon.png')}</span>
      )}
    </>
  );
}

function headerOf({ doctorBasicInfoRes: info }: HomeBody, reload: () => void): ReactNode {
  // The order of the checks matters: a user status of -1, 0 or none shows the newcomer's text even
  // if the home data says 3. The rejection in the home data counts only after isApproved() has
  // said no, and whatever is left is shown as under review.
  const status = ConfigGlobal.currentUser?.approvalStatus ?? 0;
  if (status === -1 || status === 0) return <Newcomer />;
  if (isApproved()) return <Certified />;
  if (info.approvalStatus === 3) return <Rejected reason={info.auditReason ?? ''} reload={reload} />;
  return <strong>医生信息审核中…</strong>;
}

function Newcomer() {
  return (
    <strong>
      请完善医生信息，
      <button type="button" className="home-complete" onClick={() => void TenantBusinessTypeCheck.checkBusinessTypesAndPushPage()}>
        去完善》
      </button>
    </strong>
  );
}

function Certified() {
  // The empty object keeps the destructuring from throwing when nobody is signed in. An undefined
  // practiceType still shows the certificate line, while 0 hides it together with the upgrade
  // button.
  const { doctorName, technicalName, practiceType, businessType, showPromotionBtn } = ConfigGlobal.currentUser ?? {};
  const upgrade = () => void nav.push('/doctor_certify_step2', { commitType: 'upgrade', onBackType: 'pop' });
  return (
    <>
      <div className="home-name">
        <strong>{doctorName}</strong>
        <span>{technicalName}</span>
      </div>
      {(practiceType === undefined || practiceType > 0) && (
        <div className="home-certificate">
          <span>
            {WidgetImage.asset('images/page_home_certified.png')}
            {DoctorHelper.getDoctorCertName(businessType)}
          </span>
          {showPromotionBtn && (
            <button type="button" aria-label="升级认证" onClick={upgrade}>
              {WidgetImage.asset('images/page_home_promotion.png')}
            </button>
          )}
        </div>
      )}
    </>
  );
}

/**
 * The reload waits for the promise of the pushed page, so that the row can leave the rejected
 * state after a new submission.
 */
function Rejected({ reason, reload }: { reason: string; reload: () => void }) {
  return (
    <>
      <div className="home-rejected">
        <strong>医生信息审核不通过</strong>
        <button type="button" onClick={() => void nav.push('/pageMyInfoSetting', true).then(reload)}>
          重新提交
        </button>
      </div>
      <p className="two-lines home-reason">{reason}</p>
    </>
  );
}
