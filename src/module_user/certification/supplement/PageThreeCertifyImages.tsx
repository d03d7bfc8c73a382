import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { CertificateBlocks } from '@/base_business/certification/CertificateBlocks';
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { CommonButton, NvrAppBar } from '@/ui_kit';
import { ConfidentialNote } from '../ConfidentialNote';
import { ThreeCertifyController } from './ThreeCertifyController';
import './PageThreeCertifyImages.css';

/** Lets a registered doctor hand in the certificates that are missing; closes with 1 when he did. */
export const PageThreeCertifyImages = observer(function PageThreeCertifyImages() {
  const route = useRoute();
  const controller = useOwned(() => new ThreeCertifyController());

  useEffect(() => void controller.getDoctorInfo(), [controller]);

  return (
    <div className="page supplement">
      {NvrAppBar.titleAppbar('补充资料')}
      <div className="supplement-body">
        <section>
          <ConfidentialNote />
          <h2>请您上传以下本人证件</h2>
          <CertificateBlocks
            certificates={controller.certificates}
            editable
            onChanged={(change) => controller.setCertificates(change(controller.certificates))}
          />
        </section>
        {CommonButton.singleConfirmButton(() => void controller.commitThreeCertifyImages(route), { text: '提交' })}
      </div>
    </div>
  );
});
