import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { CertificateBlocks } from '@/base_business/certification/CertificateBlocks';
import { IdCardPictures } from '@/base_business/certification/IdCardPictures';
import { OccupationTypeWidget } from '@/base_business/certification/OccupationTypeWidget';
import { pickAvatar } from '@/base_business/certification/pickAvatar';
import { PracticeRows } from '@/base_business/certification/PracticeRows';
import { PageCommonRetry } from '@/base_business/empty/PageCommonRetry';
import { PictureSlot } from '@/base_business/image_upload/PictureSlot';
import { useWayHome } from '@/base_business/tenant_check/useWayHome';
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { CommonButton, CommonListItem, NvrAppBar } from '@/ui_kit';
import { CertificationForm } from './CertificationForm';
import { CertifyHeader } from './CertifyHeader';
import { ConfidentialNote } from './ConfidentialNote';
import { submitCertification } from './submitCertification';
import '@/base_business/certification/form-card.css';
import './DoctorCertifyStep2.css';

export interface CertifyArguments {
  /** "login": a first certification; "upgrade": a certified doctor asks for more. */
  commitType: string;
  /** "home": the back arrow leads to the main page. */
  onBackType: string;
}

/** The form with which a doctor gets certified. */
export const DoctorCertifyStep2 = observer(function DoctorCertifyStep2({ commitType, onBackType }: CertifyArguments) {
  const route = useRoute();
  const leadsHome = onBackType === 'home';
  const goHome = useWayHome(leadsHome);
  const form = useOwned(() => new CertificationForm(commitType === 'upgrade'));

  useEffect(() => void form.open(), [form]);

  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({
        isWhiteTheme: true,
        title: '医生认证',
        onBackClickCallback: leadsHome ? goHome : () => route.close(),
      })}
      {form.stage === 'failed' && <PageCommonRetry onRetry={() => void form.open()} />}
      {form.stage === 'open' && (
        <div className="certify-form-entries" inert={form.isSubmitting} aria-busy={form.isSubmitting}>
          <div className="certify-form-body">
            <ReviewBanner status={form.promotionAuditStatus} reason={form.auditReason} />
            <CertifyHeader />
            <div className="certify-form-cards">
              <IdentityCard form={form} />
              <section className="form-card">
                <IdCardPictures form={form} editable={form.editable} />
              </section>
              <BasicInformation form={form} />
              <section className="form-card">
                <h2>请您上传以下本人证件</h2>
                <CertificateBlocks
                  certificates={form.choices.certificates}
                  editable={form.editable}
                  onChanged={form.changeCertificates}
                />
              </section>
            </div>
          </div>
          {form.editable &&
            CommonButton.bottomTwoButton(
              () => form.saveDraft(),
              () => void submitCertification(form, commitType, route),
              { leftBorderColor: 'var(--green)', leftTextColor: 'var(--green)', leftTitle: '临时保存' },
            )}
        </div>
      )}
    </div>
  );
});

function ReviewBanner({ status, reason }: { status: number | undefined; reason: string }) {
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
