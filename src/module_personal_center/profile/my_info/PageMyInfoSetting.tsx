/*
 * Loads the profile and then shows it in two tabs that share one DoctorController. What is typed
 * in one tab is therefore saved together with the other, and the button in the bar submits both.
 * The flag for a resubmission picks the draft, the fields of the first tab and what is sent.
 */
import type { DoctorProfile } from '@/base_business/doctor/certification/DoctorForm';
import { ProfileLoader } from '@/base_business/doctor/certification/ProfileLoader';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { homePageBus, HomePageRefreshEvent } from '@/base_business/page_parts/refresh/buses';
import { NvrAppBar } from '@/ui_kit';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { DoctorController } from '../DoctorController';
import '@/base_business/doctor/certification/form-card.css';
import '../profile.css';
import { DoctorBaseInfo } from './DoctorBaseInfo';
import { DoctorWorkInfo } from './DoctorWorkInfo';

interface Props {
  /** The doctor corrects a certification that was rejected; otherwise who he is can't be changed. */
  isResubmission: boolean;
}

/** The profile of a doctor who treats online. */
export const PageMyInfoSetting = ({ isResubmission }: Props) => (
  <ProfileLoader bar={NvrAppBar.titleAppbar('基本信息')}>
    {(profile) => <MyInfoForm isResubmission={isResubmission} profile={profile} />}
  </ProfileLoader>
);

function MyInfoForm({ isResubmission, profile }: Props & { profile: DoctorProfile }) {
  // The two purposes keep their drafts under different names, so that an unfinished correction
  // doesn't turn up in an ordinary change of the profile.
  const { form, leave, finish } = useDraft({ of: isResubmission ? 'resubmission' : 'profile', create: () => new DoctorController(profile) });

  const save = async () => {
    // Fields of both tabs are checked, so a gap in the tab that is out of sight also stops the
    // saving.
    if (!(await form.submitDoctorInfo(isResubmission))) return;
    // Sent only after a successful submission, to have the home page show the new details.
    void homePageBus.add(new HomePageRefreshEvent());
    finish();
  };

  return (
    <div className="page">
      {NvrAppBar.titleAppbar('基本信息', { leftCallback: leave, rightTitle: '保存', rightCallback: () => void save() })}
      <TabPages
        tabs={[
          { label: '个人信息', page: <DoctorBaseInfo controller={form} isResubmission={isResubmission} /> },
          { label: '职业信息', page: <DoctorWorkInfo controller={form} /> },
        ]}
      />
    </div>
  );
}
