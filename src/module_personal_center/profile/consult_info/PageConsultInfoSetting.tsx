/*
 * Serves two cases with one form: a first certification, which starts empty, and a change of
 * profile, which ProfileLoader supplies with the saved one. The missing profile is what tells the
 * form that it is a first certification. The fields write to a DoctorController that useDraft
 * provides, and submitting goes through it to the server. After a first certification the doctor
 * is led into the app; after a change the draft is finished.
 */
import { observer } from 'mobx-react-lite';
import { certificationDraft } from '@/base_business/doctor/certification/certificationDraft';
import type { DoctorProfile } from '@/base_business/doctor/certification/DoctorForm';
import { pickAvatar } from '@/base_business/doctor/certification/pickAvatar';
import { PracticeRows } from '@/base_business/doctor/certification/PracticeRows';
import { ProfileLoader } from '@/base_business/doctor/certification/ProfileLoader';
import { SaveAndSubmit } from '@/base_business/doctor/certification/SaveAndSubmit';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { useWayHome } from '@/base_business/doctor/tenant_check/useWayHome';
import { ConfigGlobal, NvrSharePreference } from '@/core/config';
import { nav } from '@/core/navigation';
import { CommonListItem, NvrAppBar } from '@/ui_kit';
import { DoctorController } from '../DoctorController';
import { PaperCards } from '../PaperCards';
import '@/base_business/doctor/certification/form-card.css';
import '../profile.css';

export interface ConsultInfoArguments {
  /** A first certification; otherwise the doctor changes his profile. */
  isLogin: boolean;
  /** "home": the back arrow leads to the main page. */
  onBackType: string;
}

/** The form about the doctor of a consulting room. */
export function PageConsultInfoSetting({ isLogin, onBackType }: ConsultInfoArguments) {
  const leadsHome = onBackType === 'home';
  // No profile is passed on, and the form relies on that: `!profile` later decides between
  // creating the doctor and updating him.
  if (isLogin) return <ConsultInfoForm leadsHome={leadsHome} />;
  return <ProfileLoader bar={titleBar()}>{(profile) => <ConsultInfoForm leadsHome={leadsHome} profile={profile} />}</ProfileLoader>;
}

/**
 * Without a callback, as while the profile loads, the arrow is left to the app bar.
 */
const titleBar = (leftCallback?: () => void) => NvrAppBar.titleAppbar('完善医生信息', { leftCallback });

interface Props {
  leadsHome: boolean;
  /** Of a doctor who changes it. */
  profile?: DoctorProfile;
}

const ConsultInfoForm = observer(function ConsultInfoForm({ leadsHome, profile }: Props) {
  const goHome = useWayHome(leadsHome);
  // The draft's settings depend on the profile too, but the controller is made in `create`, so
  // that useDraft decides when one is needed.
  const { form, leave, finish } = useDraft({ ...certificationDraft('profile', profile), create: () => new DoctorController(profile) });
  const { editable } = form;

  const submit = async () => {
    // True stands for a first certification. The result is false when a required field is empty,
    // and then the form stays as it is for the doctor to go on.
    if (!(await form.consultDoctorSubmit(!profile))) return;
    if (!profile) return enterApp();
    finish();
  };

  return (
    <div className="page">
      {titleBar(leadsHome ? goHome : leave)}
      <main className="page-cards">
        <Person controller={form} />
        <PaperCards controller={form} idCard={{ editable, portraitLabel: '拍摄人面像' }} />
      </main>
      {editable && <SaveAndSubmit onSubmit={() => void submit()} />}
    </div>
  );
});

/**
 * Leads a newly certified doctor to the main page, by way of the welcome guide if the cache
 * doesn't say that it was shown.
 */
async function enterApp(): Promise<void> {
  // Kept to be compared after the guide, because the wait may outlast the sign-in. The comparison
  // is by identity: another user object, even for the same doctor, ends the way here.
  const doctor = ConfigGlobal.currentUser;
  if (!NvrSharePreference.getBoolCache('welcome_guide_show')) await nav.push('/page_welcome_guide');
  // The guide also closes when the sign-in expires.
  if (!doctor || ConfigGlobal.currentUser !== doctor) return;
  // The main page lets him in from now on; the server's own word comes with the next sign-in.
  doctor.approvalStatus = 2;
  // Comes after the status is set, since the main page goes by it.
  nav.reset('/');
}

const Person = observer(function Person({ controller }: { controller: DoctorController }) {
  const { choices, editable: enabled } = controller;
  return (
    <section className="form-card">
      {CommonListItem.listItem(controller.doctorName, '请输入姓名', '姓名', { enabled })}
      {CommonListItem.listItemWithImage(choices.avatar, () => enabled && pickAvatar(controller))}
      {CommonListItem.listItemWithRadio(choices.sex, { onChange: (sex) => controller.chooseSex(sex) })}
      {CommonListItem.listItem(controller.idCard, '请输入身份证号', '身份证号', { enabled, redDotWidth: 12, showRedDot: false })}
      <PracticeRows form={controller} enabled={enabled} hasOptional />
    </section>
  );
});
