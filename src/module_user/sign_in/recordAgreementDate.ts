import { ContractController } from '@/base_business/doctor/contracts/ContractController';
import { NvrSharePreference } from '@/core/config';

const acceptedKey = 'user_agreement_date';

/** Remembers which privacy policy the doctor agrees to by signing in, unless that is known already. */
export async function recordAgreementDate(): Promise<void> {
  if (NvrSharePreference.getIntCache(acceptedKey) !== undefined) return;
  NvrSharePreference.setIntCache(acceptedKey, await new ContractController().getAgreementDate());
}
