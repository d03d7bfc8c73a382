/*
 * Lays out one drug line as a card, either for reading or as a button. The body is built once and
 * then wrapped according to whether onTap was given, so both forms show the same texts.
 */
import type { MedicineSearchItemModel } from '@/api_repository/models';
import { drugName, withUnit } from './drugTexts';
import './prescriptions.css';

interface Props {
  line: MedicineSearchItemModel;
  /** How the doctor calls taking it: a tablet is 服药, an injection 用药. */
  usageWord: '服药' | '用药';
  onTap?: () => void;
}

/** A western, patent or injected drug of a prescription. */
export function DrugLineCard({ line, usageWord, onTap }: Props) {
  // An undefined drugAmount drops the badge, while 0 still shows as x0.
  const { drugAmount, specification = '', perDosage, useUnit, frequency = '', drugUsage = '', medicationCycle } = line;
  // Made of spans alone, since a button may not contain block elements.
  const content = (
    <>
      <span className="drug-card-head">
        <strong>{drugName(line)}</strong>
        {drugAmount !== undefined && <span className="drug-card-amount">x{drugAmount}</span>}
      </span>
      <span>规格：{specification}</span>
      <span>每次剂量：{withUnit(perDosage, useUnit)}</span>
      <span>频次：{frequency}</span>
      <span>
        {usageWord}方法：{drugUsage}
      </span>
      <span>
        {usageWord}周期：{withUnit(medicationCycle, '天')}
      </span>
    </>
  );
  if (!onTap) return <article className="drug-card">{content}</article>;
  return (
    <button type="button" className="drug-card" onClick={onTap}>
      {content}
    </button>
  );
}
