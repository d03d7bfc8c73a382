/*
 * The first tab of the profile form: picture, identity and practice. A resubmission gets fields
 * that can be typed in, while a certified doctor sees his identity as plain text. This matches
 * what the controller sends, which leaves out name, sex and ID number unless it is a resubmission.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { pickAvatar } from '@/base_business/doctor/certification/pickAvatar';
import { PracticeRows } from '@/base_business/doctor/certification/PracticeRows';
import { ConfigGlobal } from '@/core/config';
import { CommonListItem } from '@/ui_kit';
import type { DoctorController } from '../DoctorController';
import { maskIdCard } from './maskIdCard';

interface Props {
  controller: DoctorController;
  isResubmission: boolean;
}

/** Who the doctor is and where he works. */
export const DoctorBaseInfo = observer(function DoctorBaseInfo({ controller, isResubmission }: Props) {
  const { choices } = controller;
  return (
    <div className="page-cards">
      <section className="form-card">
        {CommonListItem.listItemWithImage(choices.avatar, () => pickAvatar(controller))}
        {isResubmission ? <Identity controller={controller} /> : <CertifiedIdentity controller={controller} />}
        <PracticeRows form={controller} />
      </section>
    </div>
  );
});

const Identity = observer(function Identity({ controller }: { controller: DoctorController }) {
  return (
    <>
      {CommonListItem.listItem(controller.doctorName, '请输入姓名', '姓名')}
      {CommonListItem.listItemWithRadio(controller.choices.sex, { onChange: (sex) => controller.chooseSex(sex) })}
      {CommonListItem.listItem(controller.idCard, '请输入身份证号', '身份证号')}
    </>
  );
});

/**
 * Has no `onChange` for the sex, and shows the ID number masked: "123456" becomes "123", twelve
 * stars and "56", while a number of fewer than five characters becomes stars alone.
 */
const CertifiedIdentity = observer(function CertifiedIdentity({ controller }: { controller: DoctorController }) {
  // Read once from the signed-in user, so the name stays the same while this is mounted.
  const [name] = useState(() => ConfigGlobal.currentUser?.doctorName);
  return (
    <>
      {CommonListItem.simpleListItem('姓名', { hint: name })}
      {CommonListItem.listItemWithRadio(controller.choices.sex)}
      {CommonListItem.simpleListItem('身份证号', { hint: maskIdCard(controller.idCard.text) })}
    </>
  );
});
