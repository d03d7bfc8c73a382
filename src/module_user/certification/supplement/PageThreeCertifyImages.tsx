import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { CertificateBlocks } from '@/base_business/certification/CertificateBlocks';
import { useResumable } from '@/base_business/drafts/useResumable';
import { useUnsavedChanges } from '@/base_business/drafts/useUnsavedChanges';
import { PageCommonRetry } from '@/base_business/empty/PageCommonRetry';
import { useRoute } from '@/core/navigation';
import { CommonButton, NvrAppBar } from '@/ui_kit';
import { ConfidentialNote } from '../ConfidentialNote';
import { ThreeCertifyController } from './ThreeCertifyController';
import '@/base_business/certification/form-card.css';
import './PageThreeCertifyImages.css';

/** Lets a registered doctor hand in the certificates that are missing; closes with 1 when he did. */
export const PageThreeCertifyImages = observer(function PageThreeCertifyImages() {
  const route = useRoute();
  const controller = useResumable('certificates', () => new ThreeCertifyController());
  const leave = useUnsavedChanges(() => controller.isChanged);
  const { stage } = controller;

  useEffect(() => {
    if (stage === 'opening') void controller.getDoctorInfo();
  }, [controller, stage]);

  return (
    <div className="page">
      {NvrAppBar.titleAppbar('补充资料', { leftCallback: leave })}
      {stage === 'failed' && <PageCommonRetry onRetry={() => void controller.getDoctorInfo()} />}
      {stage === 'open' && (
        <div className="supplement-body">
          <section className="form-card">
            <ConfidentialNote />
            <h2>请您上传以下本人证件</h2>
            <CertificateBlocks certificates={controller.certificates} editable onChanged={controller.changeCertificates} />
          </section>
          {CommonButton.singleConfirmButton(() => void controller.commitThreeCertifyImages(route), { text: '提交' })}
        </div>
      )}
    </div>
  );
});
