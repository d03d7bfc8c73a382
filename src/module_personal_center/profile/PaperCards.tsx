/*
 * Two cards that work on one controller: the pictures of the identity card and the blocks of
 * certificates. Both pages that edit a profile use it.
 */
import { observer } from 'mobx-react-lite';
import { CertificateBlocks } from '@/base_business/doctor/certification/CertificateBlocks';
import { IdCardPictures } from '@/base_business/doctor/certification/IdCardPictures';
import type { DoctorController } from './DoctorController';

interface Props {
  controller: DoctorController;
  /**
   * Goes to the identity card alone. The certificates follow the controller's own `editable`, so
   * one card can be open to changes while the other is not.
   */
  idCard: { editable: boolean; isRequired?: boolean; portraitLabel?: string };
}

/** The doctor's papers: his identity card and his certificates. */
export const PaperCards = observer(function PaperCards({ controller, idCard }: Props) {
  const { choices, editable } = controller;
  return (
    <>
      <section className="form-card">
        <IdCardPictures form={controller} {...idCard} />
      </section>
      <section className="form-card">
        <h2>请您上传以下证件</h2>
        <p className="profile-card-note">执业证、资格证、专业技术资格证（职称证）</p>
        <CertificateBlocks
          certificates={choices.certificates}
          editable={editable}
          onChanged={controller.changeCertificates}
        />
      </section>
    </>
  );
});
