import { action, makeObservable, observable } from 'mobx';
import { accountApi, UserManagerRepository } from '@/api_repository';
import { ask } from '@/core/ask';
import { NvrSharePreference } from '@/core/config';
import { logger } from '@/core/log/logger';
import { openContract, privacyPolicy } from './openContract';

export class ContractController {
  /** "OPEN" or "CLOSE": whether the tenant has an employment agreement; "" before the first check. */
  tenantAgreementStatus = '';

  constructor() {
    makeObservable(this, { tenantAgreementStatus: observable, setTenantAgreementStatus: action });
  }

  getData(id: number): void {
    void openContract(id);
  }

  /** When the privacy policy last changed; the version last agreed to when the server doesn't tell. */
  async getAgreementDate(): Promise<number> {
    const answer = await ask(() => accountApi.contract(privacyPolicy));
    if (answer) return answer.data?.updateTime ?? 0;
    return NvrSharePreference.getIntCache('user_agreement_date') ?? 0;
  }

  async checkTenantAgreementStatus(): Promise<void> {
    try {
      const { data } = await new UserManagerRepository().isAgreementStatus();
      this.setTenantAgreementStatus(data?.tenantAgreementStatus ?? 'CLOSE');
    } catch (error) {
      logger.error(error);
    }
  }

  setTenantAgreementStatus(status: string): void {
    this.tenantAgreementStatus = status;
  }
}
