import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { CertificateBlocks } from '@/base_business/certification/CertificateBlocks';
import { doctorChoices } from '@/base_business/certification/doctorChoices';
import { DoctorInfoDemo } from '@/base_business/certification/DoctorInfoDemo';
import { OccupationTypeWidget } from '@/base_business/certification/OccupationTypeWidget';
import { OccupationType } from '@/base_business/certification/occupationTypes';
import { PageCommonRetry } from '@/base_business/empty/PageCommonRetry';
import { PictureSlot } from '@/base_business/image_upload/PictureSlot';
import { useOwned } from '@/core/bloc';
import { nav, useRoute } from '@/core/navigation';
import type { PictureSource } from '@/platform/pictures';
import { CommonButton, CommonListItem, NvrAppBar } from '@/ui_kit';
import { CertificationForm } from './CertificationForm';
import { CertifyHeader } from './CertifyHeader';
import { ConfidentialNote } from './ConfidentialNote';
import { submitCertification } from './submitCertification';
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
  const form = useOwned(() => new CertificationForm(commitType === 'upgrade'));

  useEffect(() => void form.open(), [form]);

  return (
    <div className="certify-form">
      {NvrAppBar.getTitleAppBarNormal({
        isWhiteTheme: true,
        title: '医生认证',
        onBackClickCallback: () => (onBackType === 'home' ? nav.reset('/') : route.close()),
      })}
      {form.stage === 'failed' && <PageCommonRetry onRetry={() => void form.open()} />}
      {form.stage === 'open' && (
        <div className="certify-form-entries" inert={form.isSubmitting} aria-busy={form.isSubmitting}>
          <div className="certify-form-body">
            <ReviewBanner status={form.promotionAuditStatus} reason={form.auditReason} />
            <CertifyHeader />
            <div className="certify-form-cards">
              <IdentityCard form={form} />
              <IdCardPictures form={form} />
              <BasicInformation form={form} />
              <section className="certify-form-card">
                <h2>请您上传以下本人证件</h2>
                <CertificateBlocks
                  certificates={form.choices.certificates}
                  editable={form.editable}
                  onChanged={(change) => form.choose({ certificates: change(form.choices.certificates) })}
                />
              </section>
            </div>
          </div>
          {form.editable &&
            CommonButton.bottomTwoButton(
              () => form.saveDraft(),
              () => void submitCertification(form, commitType, route),
              { leftBorderColor: '#1AB370', leftTextColor: '#1AB370', leftTitle: '临时保存' },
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
  const has = (type: OccupationType) => choices.occupationTypes.includes(type);
  const tick = (type: OccupationType) => (isTicked: boolean) => {
    if (editable) form.tick(type, isTicked);
  };
  const pickAvatar = () => {
    const pickFrom = (source: PictureSource) => () => {
      sheet.close();
      void form.pickPicture('avatar', source);
    };
    const sheet = DoctorInfoDemo.showAvatarDemoDialog(pickFrom('camera'), pickFrom('gallery'));
  };
  return (
    <section className="certify-form-card">
      <ConfidentialNote />
      <h2>实名信息</h2>
      <OccupationTypeWidget
        isChineseHerbal={has(OccupationType.chineseHerbal)}
        isWestern={has(OccupationType.western)}
        isInjection={has(OccupationType.injection)}
        isChinesePatent={has(OccupationType.chinesePatent)}
        onChineseHerbalChanged={tick(OccupationType.chineseHerbal)}
        onWesternChanged={tick(OccupationType.western)}
        onInjectionChanged={tick(OccupationType.injection)}
        onChinesePatentChanged={tick(OccupationType.chinesePatent)}
      />
      <p className="certify-form-lead">
        请您上传头像<small>(个人正面免冠头像清晰容易辨认)</small>
      </p>
      <div className="certify-form-avatar">
        <PictureSlot
          address={choices.avatar}
          label="上传头像"
          placeholder="images/page_certify_camera.png"
          editable={editable}
          onPick={pickAvatar}
          onDelete={() => form.choose({ avatar: '' })}
        />
      </div>
    </section>
  );
});

const IdCardPictures = observer(function IdCardPictures({ form }: CardProps) {
  const sides = [
    { field: 'idpUrl', label: '拍摄人像面', placeholder: 'images/page_certify_idcard_front.png' },
    { field: 'idnUrl', label: '拍摄国徽面', placeholder: 'images/page_certify_idcard_back.png' },
  ] as const;
  return (
    <section className="certify-form-card">
      <p className="certify-form-lead">
        请您拍摄二代身份证照片
        <button type="button" onClick={() => DoctorInfoDemo.showIdCardDemoDialog()}>
          查看示例
        </button>
      </p>
      <div className="certify-form-id-card">
        {sides.map(({ field, label, placeholder }) => (
          <PictureSlot
            key={field}
            address={form.choices[field]}
            label={label}
            placeholder={placeholder}
            editable={form.editable}
            fit="contain"
            onPick={() => void form.pickPicture(field)}
            onDelete={() => form.choose({ [field]: '' })}
          />
        ))}
      </div>
    </section>
  );
});

const BasicInformation = observer(function BasicInformation({ form }: CardProps) {
  const { choices, editable } = form;

  const searchHospital = async () => {
    const hospital = await doctorChoices.hospital();
    if (hospital) form.choose({ hospitalName: hospital.name ?? '', hospitalId: hospital.id ?? '' });
  };
  const searchDepartment = async () => {
    const department = await doctorChoices.department(choices.hospitalId);
    if (department) form.choose({ departmentName: department.name ?? '' });
  };
  const pickTitle = () => doctorChoices.title(choices.technicalLevelName, (technicalLevelName) => form.choose({ technicalLevelName }));
  const pickEducation = () => doctorChoices.education(choices.educationName, (educationName) => form.choose({ educationName }));

  return (
    <section className="certify-form-card">
      <h2>基本信息</h2>
      {CommonListItem.listItem(form.doctorName, '请输入您的姓名', '姓名', { enabled: editable })}
      {CommonListItem.listItemWithRadio(choices.sex, { onChange: (sex) => form.chooseSex(sex) })}
      {CommonListItem.listItem(form.idCard, '请输入身份证号', '身份证号', { enabled: editable, maxLength: 18 })}
      {CommonListItem.listItemWithSelect(choices.hospitalName || '请输入您的医院', '医院', { enabled: editable, onTap: () => void searchHospital() })}
      {CommonListItem.listItemWithSelect(choices.departmentName || '请输入您的科室', '科室', { enabled: editable, onTap: () => void searchDepartment() })}
      {CommonListItem.listItemWithSelect(choices.technicalLevelName || '请输入您的职称', '职称', { enabled: editable, onTap: pickTitle })}
      {CommonListItem.listItem(form.goodAt, '请输入您的擅长', '擅长', { enabled: editable, maxLine: 20 })}
      {CommonListItem.listItemWithSelect(choices.educationName || '请输入您的学历', '学历', { enabled: editable, onTap: pickEducation })}
      {CommonListItem.listItem(form.introduction, '请输入您的简介', '个人简介', { enabled: editable, maxLine: 20 })}
    </section>
  );
});
