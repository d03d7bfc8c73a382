/*
 * Opens the shared purse page with the money from consultations.
 */
import { PursePage } from '@/base_business/money/wallet/home/PursePage';
import { consultationPurse } from './consultationPurse';

export const Purse = () => <PursePage purse={consultationPurse} />;
