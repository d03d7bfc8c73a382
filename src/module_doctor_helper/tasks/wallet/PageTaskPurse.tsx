/*
 * Shows the shared purse page for the money from tasks.
 */
import { PursePage } from '@/base_business/money/wallet/home/PursePage';
import { taskPurse } from './taskPurse';

export const PageTaskPurse = () => <PursePage purse={taskPurse} />;
