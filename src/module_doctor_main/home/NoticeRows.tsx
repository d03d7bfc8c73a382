/*
 * Draws one row for each configured entry that has a notice here. The configuration decides which
 * rows appear and in what order, while the table in NoticeRows supplies icon, text, dot and action
 * under the same code.
 */
import type { HomeBody } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import { isApproved, openApproved } from './certifiedDoctor';

interface Props {
  home: HomeBody;
  reload: () => void;
  onSelectTab: (position: number) => void;
}

interface Notice {
  icon: string;
  text: string;
  isNew?: boolean;
  open: () => void;
}

const patientsTab = 1;

/** What has happened around the doctor's patients. */
export function NoticeRows({ home: { menuMsg, redCount }, reload, onSelectTab }: Props) {
  // The texts fall back with ||, so an empty message gets the default wording as well as a missing
  // one. A count of 0 or none leaves the dot plain.
  const notices: Record<string, Notice> = {
    HZBD: {
      icon: 'images/page_home_info_people_say.png',
      text: menuMsg?.HZBD || '您今日暂无患者报道',
      isNew: !!redCount?.HZBD,
      // This row switches to a tab of the main page instead of pushing a route, so it checks the
      // approval itself.
      open: () => isApproved() && onSelectTab(patientsTab),
    },
    CFFW: {
      icon: 'images/page_home_info_prescription_say.png',
      text: menuMsg?.CFFW || '处方服务',
      isNew: !!redCount?.CFFW,
      open: () => openApproved('/page_prescription_service_list_for_doctor', reload),
    },
    JBGLJH: {
      icon: 'images/illness_plan_create_icon.png',
      text: '制定疾病管理计划',
      open: () => openApproved('/pageIpmIllnessPlanningPage', reload),
    },
  };
  const entries = DoctorHelper.getMainConfigForMePageService('SY', 'HZFW');
  if (entries.length === 0) return null;
  return (
    <section className="home-card home-notices">
      {entries.map(({ code = '' }, index) => {
        // A configured code without a notice in the table is skipped instead of breaking the list.
        const notice = notices[code];
        if (!notice) return null;
        return (
          <button key={index} type="button" data-code={code} onClick={notice.open}>
            {WidgetImage.asset(notice.icon)}
            <span className="home-notice-text">{notice.text}</span>
            <span className={notice.isNew ? 'home-notice-dot home-notice-new' : 'home-notice-dot'} />
            {WidgetImage.asset('images/common_to_right.png')}
          </button>
        );
      })}
    </section>
  );
}
