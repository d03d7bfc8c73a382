import { WithdrawalPage } from '@/base_business/wallet/withdrawal/WithdrawalPage';
import { consultationPurse } from './consultationPurse';

export const PageGetCash = () => <WithdrawalPage purse={consultationPurse} />;
