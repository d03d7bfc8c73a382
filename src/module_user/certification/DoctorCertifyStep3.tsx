/*
 * Confirms that the certification was submitted, lists the services that open after approval, and
 * offers a button into the app. The button may lead through the welcome guide first, depending on
 * a cached flag, and then replaces this page with the main one. The back arrow takes the separate
 * path of `useWayHome`.
 */
import { useWayHome } from '@/base_business/doctor/tenant_check/useWayHome';
import { NvrSharePreference } from '@/core/config';
import { nav, useRoute } from '@/core/navigation';
import { CommonButton, NvrAppBar, WidgetImage } from '@/ui_kit';
import './DoctorCertifyStep3.css';

/**
 * `title` serves as the React key, so it must stay unique.
 */
const services = [
  { icon: 'images/page_certify_message_green.png', title: '在线咨询', text: '接收患者在线咨询服务，与患者线上一对一沟通。' },
  {
    icon: 'images/page_certify_prescription_green.png',
    title: '辅助开处方',
    text: '在线咨询服务中，可提交用药建议至全科医生辅助就诊开具电子处方。',
  },
  { icon: 'images/page_certify_patient_green.png', title: '患者管理', text: '查看您的患者，查看患者健康档案及服务记录。' },
  { icon: 'images/page_certify_qrcode_green.png', title: '二维码名片', text: '您的专属名片，可分享给患者，便捷就医。' },
];

/** Tells a doctor that his certification was handed in, and leads him into the app. */
export function DoctorCertifyStep3() {
  const route = useRoute();
  const goHome = useWayHome();
  // The guide is awaited, so the main page doesn't replace this one until the guide's route has
  // ended. With the flag already set, the replacement follows directly.
  const enter = async () => {
    if (!NvrSharePreference.getBoolCache('welcome_guide_show')) await nav.push('/page_welcome_guide');
    // This page may have been closed while the guide was showing; replacing a closed route is
    // skipped. Passing `route` names this page as the one to replace.
    if (route.isOpen) void nav.replace('/', undefined, route);
  };
  return (
    <div className="page certify-submitted">
      {NvrAppBar.getTitleAppBarNormal({ isWhiteTheme: true, title: '医生认证', onBackClickCallback: goHome })}
      <div className="certify-submitted-body">
        <div className="certify-submitted-head">
          {WidgetImage.asset('images/certify_3.png', { width: '100%' })}
          <p>您的注册医生信息已提交，请耐心等待审核</p>
        </div>
        <section>
          <h2>医生信息通过审核后即开通以下服务</h2>
          {services.map(({ icon, title, text }) => (
            <div key={title} className="certify-submitted-service">
              {WidgetImage.asset(icon)}
              <div>
                <h3>{title}</h3>
                <p>{text}</p>
              </div>
            </div>
          ))}
        </section>
        <div className="certify-submitted-enter">{CommonButton.singleConfirmButton(() => void enter())}</div>
      </div>
    </div>
  );
}
