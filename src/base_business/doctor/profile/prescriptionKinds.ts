/*
 * Ties each prescription type to an occupation code, a tab label and a drug category in one table,
 * which is filtered for a doctor's tabs and searched by label.
 */
import { OccupationType } from '../certification/occupationTypes';
import { PrescriptionType } from '../../enumerations';

export interface PrescriptionKind {
  type: PrescriptionType;
  /** Stands for the kind in the doctor's `occupationType`. */
  occupationCode: OccupationType;
  /**
   * Also a search key for the category, so it must stay unique.
   */
  tabLabel: string;
  /**
   * Doesn't follow the tab order: the second tab has '004'.
   */
  categoryCode: string;
}

/** In the order of the prescribing tabs. */
export const prescriptionKinds: PrescriptionKind[] = [
  { type: PrescriptionType.western_medicine, occupationCode: OccupationType.western, tabLabel: '西药', categoryCode: '001' },
  { type: PrescriptionType.western_chinese_medicine, occupationCode: OccupationType.chinesePatent, tabLabel: '中成药', categoryCode: '004' },
  { type: PrescriptionType.chinese_medicine, occupationCode: OccupationType.chineseHerbal, tabLabel: '中草药', categoryCode: '002' },
  { type: PrescriptionType.injection_medicine, occupationCode: OccupationType.injection, tabLabel: '注射液', categoryCode: '003' },
];
