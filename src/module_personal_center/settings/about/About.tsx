/*
 * Lists the agreements a doctor can read again. The user agreement and the privacy policy open for
 * everyone, while the employment contract appears only once the controller has found the tenant's
 * agreement open. Its document comes from the current user's data, not from that controller.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { ContractController } from '@/base_business/doctor/contracts/ContractController';
import { openContract, privacyPolicy, userAgreement } from '@/base_business/doctor/contracts/openContract';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { useOwned } from '@/core/bloc';
import { ConfigGlobal } from '@/core/config';
import { nav } from '@/core/navigation';
import { ToastUtil } from '@/ui_kit';
import { SettingRow } from '../SettingRow';
import { SettingsPage } from '../SettingsPage';

/** What the doctor has agreed to. */
export const About = observer(function About() {
  const contracts = useOwned(() => new ContractController());
  // Runs once for this controller; being an observer, the page redraws when the status changes.
  useEffect(() => void contracts.checkTenantAgreementStatus(), [contracts]);
  // Both conditions must hold, so the row is absent until the check has answered `OPEN`, and stays
  // absent for a doctor whom `isConDoctor` accepts.
  const isEmployed = contracts.tenantAgreementStatus === 'OPEN' && !DoctorHelper.isConDoctor();
  return (
    <SettingsPage title="关于Nuvarel">
      <main className="page-cards">
        <div className="row-card">
          <SettingRow title="用户协议" onTap={() => void openContract(userAgreement)} />
          <SettingRow title="隐私政策" onTap={() => void openContract(privacyPolicy)} />
          {isEmployed && <SettingRow title={employment} onTap={openEmploymentContract} />}
        </div>
      </main>
    </SettingsPage>
  );
});

const employment = '互联网医院聘用协议';

function openEmploymentContract(): void {
  const url = ConfigGlobal.currentUser?.agreementPdf;
  // A missing address and one that doesn't end in `pdf` are treated alike: the doctor is told that
  // the document is still being made.
  if (url?.endsWith('pdf')) void nav.push('/page_pic_view', { title: employment, url });
  else ToastUtil.show('聘用协议文件正在生成中...');
}
