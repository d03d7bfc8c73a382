/*
 * Loads the doctor's profile, then shows his certificates for editing and submits them. A
 * `ThreeCertifyController` made from the profile holds the pictures; `CertificateBlocks` changes
 * them through `changeCertificates`, and the observer draws the result. The draft supplies both
 * ways out: `leave` for the back arrow and `finish` after a successful submission.
 */
import { observer } from 'mobx-react-lite';
import { CertificateBlocks } from '@/base_business/doctor/certification/CertificateBlocks';
import type { DoctorProfile } from '@/base_business/doctor/certification/DoctorForm';
import { ProfileLoader } from '@/base_business/doctor/certification/ProfileLoader';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { CommonButton, NvrAppBar } from '@/ui_kit';
import { ConfidentialNote } from '../ConfidentialNote';
import { ThreeCertifyController } from './ThreeCertifyController';
import '@/base_business/doctor/certification/form-card.css';
import './PageThreeCertifyImages.css';

/** Lets a registered doctor hand in the certificates that are missing; closes with 1 when he did. */
export const PageThreeCertifyImages = () => (
  <ProfileLoader bar={NvrAppBar.titleAppbar('补充资料')}>{(profile) => <Certificates onFile={profile} />}</ProfileLoader>
);

/**
 * Separate from the loader so that `useDraft` runs only once a profile exists from which the
 * controller can be created.
 */
const Certificates = observer(function Certificates({ onFile }: { onFile: DoctorProfile }) {
  const { form, leave, finish } = useDraft({ of: 'certificates', create: () => new ThreeCertifyController(onFile) });
  // `commitThreeCertifyImages` returns false for a missing picture as well as for a failed
  // request; in both cases the page stays open with the pictures chosen so far.
  const commit = async () => {
    if (await form.commitThreeCertifyImages()) finish(1);
  };
  return (
    <div className="page">
      {NvrAppBar.titleAppbar('补充资料', { leftCallback: leave })}
      <div className="supplement-body">
        <section className="form-card">
          <ConfidentialNote />
          <h2>请您上传以下本人证件</h2>
          <CertificateBlocks certificates={form.content} editable onChanged={form.changeCertificates} />
        </section>
        {CommonButton.singleConfirmButton(() => void commit(), { text: '提交' })}
      </div>
    </div>
  );
});
