/*
 * Decides between a first certification and an upgrade, then shows one form for both. An upgrade
 * first goes through `ProfileLoader`, and the loaded profile seeds the `CertificationForm`; a
 * first certification starts without one. The page owns the form through `useDraft` and hands the
 * same instance to its cards, which read and change it directly. Submitting checks
 * `form.complaint` first, then takes one of two routes depending on whether a profile is there.
 */
import { observer } from 'mobx-react-lite';
import { CertificateBlocks } from '@/base_business/doctor/certification/CertificateBlocks';
import { certificationDraft } from '@/base_business/doctor/certification/certificationDraft';
import type { DoctorProfile } from '@/base_business/doctor/certification/DoctorForm';
import { IdCardPictures } from '@/base_business/doctor/certification/IdCardPictures';
import { OccupationTypeWidget } from '@/base_business/doctor/certification/OccupationTypeWidget';
import { pickAvatar } from '@/base_business/doctor/certification/pickAvatar';
import { PracticeRows } from '@/base_business/doctor/certification/PracticeRows';
import { ProfileLoader } from '@/base_business/doctor/certification/ProfileLoader';
import { SaveAndSubmit } from '@/base_business/doctor/certification/SaveAndSubmit';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { PictureSlot } from '@/base_business/files/image_upload/PictureSlot';
import { useWayHome } from '@/base_business/doctor/tenant_check/useWayHome';
import { useRoute } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { CommonListItem, NvrAppBar } from '@/ui_kit';
import { LoginCubit } from '../sign_in/LoginCubit';
import { CertificationForm } from './CertificationForm';
import { CertifyHeader } from './CertifyHeader';
import { ConfidentialNote } from './ConfidentialNote';
import '@/base_business/doctor/certification/form-card.css';
import './DoctorCertifyStep2.css';

/**
 * Both values are plain strings compared with one literal, so an unknown `commitType` counts as a
 * first certification and an unknown `onBackType` doesn't lead home.
 */
export interface CertifyArguments {
  /** "login": a first certification; "upgrade": a certified doctor asks for more. */
  commitType: string;
  /** "home": the back arrow leads to the main page. */
  onBackType: string;
}

/** The form with which a doctor gets certified. */
export function DoctorCertifyStep2({ commitType, onBackType }: CertifyArguments) {
  const leadsHome = onBackType === 'home';
  if (commitType !== 'upgrade') return <CertificationPage leadsHome={leadsHome} />;
  // The page is rendered from the loader's callback, so `profile` is already there when the form
  // is created from it.
  return <ProfileLoader bar={titleBar()}>{(profile) => <CertificationPage leadsHome={leadsHome} profile={profile} />}</ProfileLoader>;
}

/**
 * The loading screen calls this without a callback, since no draft exists yet that could be left;
 * the form passes its own.
 */
const titleBar = (onBackClickCallback?: () => void) =>
  NvrAppBar.getTitleAppBarNormal({ isWhiteTheme: true, title: '医生认证', onBackClickCallback });

interface Props {
  /**
   * Chooses what the back arrow does: `goHome` when true, the draft's `leave` when false.
   */
  leadsHome: boolean;
  /** Of a certified doctor who asks for an upgrade. */
  profile?: DoctorProfile;
}

const CertificationPage = observer(function CertificationPage({ leadsHome, profile }: Props) {
  const route = useRoute();
  const goHome = useWayHome(leadsHome);
  // `create` stands after the spread, so it wins over a property of the same name from
  // `certificationDraft`.
  const { form, leave, finish } = useDraft({ ...certificationDraft('upgrade', profile), create: () => new CertificationForm(profile) });

  // The presence of `profile` picks the request, not `commitType`, which isn't passed down. A
  // complaint ends the attempt before anything is sent. An upgrade calls `finish` only after
  // `update` reports success, so after a failure the page stays with what was entered.
  const submit = async () => {
    if (form.complaint) return overlay.showToast(form.complaint);
    if (!profile) return new LoginCubit().createDoctor(form.content, route);
    // The ids are for the search of the departments only.
    if (await form.update({ type: 'PROMOTION', hospitalId: '', departmentCode: '' })) finish();
  };

  return (
    <div className="page">
      {titleBar(leadsHome ? goHome : leave)}
      <div className="certify-form-body">
        <ReviewBanner status={profile?.promotionAuditStatus} reason={profile?.auditReason} />
        <CertifyHeader />
        <div className="certify-form-cards">
          <IdentityCard form={form} />
          <section className="form-card">
            <IdCardPictures form={form} editable={form.editable} />
          </section>
          <BasicInformation form={form} />
          <section className="form-card">
            <h2>请您上传以下本人证件</h2>
            <CertificateBlocks certificates={form.choices.certificates} editable={form.editable} onChanged={form.changeCertificates} />
          </section>
        </div>
      </div>
      {form.editable && <SaveAndSubmit onSubmit={() => void submit()} />}
    </div>
  );
});

/**
 * Status 1 shows that the review is running, 2 and a missing status show nothing, and any other
 * number shows the refusal with its reason. A first certification has no profile, hence no status
 * and no banner.
 */
function ReviewBanner({ status, reason }: { status?: number; reason?: string }) {
  if (status === undefined || status === 2) return null;
  if (status === 1) return <p className="certify-form-reviewing">医生信息审核中</p>;
  return (
    <div className="certify-form-refused" role="alert">
      <strong>医生信息审核不通过</strong>
      <p>{reason}</p>
    </div>
  );
}

interface CardProps {
  form: CertificationForm;
}

/**
 * Each card is an observer of its own because it reads `form.choices` in its own render; the page
 * only passes the `form` reference on. `OccupationTypeWidget` gets no editable flag here, so the
 * `editable &&` in its callback is what drops ticks on a locked form. Deleting the avatar stores
 * an empty address.
 */
const IdentityCard = observer(function IdentityCard({ form }: CardProps) {
  const { choices, editable } = form;
  return (
    <section className="form-card">
      <ConfidentialNote />
      <h2>实名信息</h2>
      <OccupationTypeWidget types={choices.occupationTypes} onChanged={(type, isTicked) => editable && form.tick(type, isTicked)} />
      <p className="certify-form-lead">
        请您上传头像<small>(个人正面免冠头像清晰容易辨认)</small>
      </p>
      <div className="certify-form-avatar">
        <PictureSlot
          address={choices.avatar}
          label="上传头像"
          placeholder="images/page_certify_camera.png"
          editable={editable}
          onPick={() => pickAvatar(form)}
          onDelete={() => form.choose({ avatar: '' })}
        />
      </div>
    </section>
  );
});

/**
 * The name and ID card number are handed over as the form's own controllers, so typing goes
 * straight into the form without a change handler here. The sex goes through `chooseSex` instead.
 */
const BasicInformation = observer(function BasicInformation({ form }: CardProps) {
  const { choices, editable } = form;
  return (
    <section className="form-card">
      <h2>基本信息</h2>
      {CommonListItem.listItem(form.doctorName, '请输入您的姓名', '姓名', { enabled: editable })}
      {CommonListItem.listItemWithRadio(choices.sex, { onChange: (sex) => form.chooseSex(sex) })}
      {CommonListItem.listItem(form.idCard, '请输入身份证号', '身份证号', { enabled: editable, maxLength: 18 })}
      <PracticeRows form={form} enabled={editable} />
    </section>
  );
});
