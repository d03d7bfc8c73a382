/*
 * Opens the shared withdrawal page for the purse of consultations.
 */
import { WithdrawalPage } from '@/base_business/money/wallet/withdrawal/WithdrawalPage';
import { consultationPurse } from './consultationPurse';

export const PageGetCash = () => <WithdrawalPage purse={consultationPurse} />;
