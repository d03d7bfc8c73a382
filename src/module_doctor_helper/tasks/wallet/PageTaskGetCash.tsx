/*
 * Opens the shared withdrawal page on the purse for task money.
 */
import { WithdrawalPage } from '@/base_business/money/wallet/withdrawal/WithdrawalPage';
import { taskPurse } from './taskPurse';

export const PageTaskGetCash = () => <WithdrawalPage purse={taskPurse} />;
