import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { CertificateBlocks } from '@/base_business/certification/CertificateBlocks';
import { joinCertificates } from '@/base_business/certification/certificates';
import { useOwned } from '@/core/bloc';
import { useRoute } from '@/core/navigation';
import { CommonButton, NvrAppBar, ToastUtil } from '@/ui_kit';
import { ConfidentialNote } from '../ConfidentialNote';
import { ThreeCertifyController } from './ThreeCertifyController';
import './PageThreeCertifyImages.css';

/** Lets a registered doctor hand in the certificates that are missing; closes with 1 when he did. */
export const PageThreeCertifyImages = observer(function PageThreeCertifyImages() {
  const route = useRoute();
  const controller = useOwned(() => new ThreeCertifyController());

  useEffect(() => void controller.getDoctorInfo(), [controller]);

  const commit = () => {
    const pictures = joinCertificates(controller.certificates);
    const { practiceCertificateUrls, qualificationUrls, practicingQualificationCertificateUrls } = pictures;
    if (!Object.values(pictures).every(Boolean)) ToastUtil.show('请上传所有的证件');
    else void controller.commitThreeCertifyImages(route, practiceCertificateUrls, qualificationUrls, practicingQualificationCertificateUrls);
  };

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
        {CommonButton.singleConfirmButton(commit, { text: '提交' })}
      </div>
    </div>
  );
});
