/*
 * Draws a template as a card: the number of drugs, the diagnoses in one line, then each drug with
 * its picture. The category decides what stands under a drug's name: the herb's amount for 002,
 * the pack's specification and quantity for others.
 */
import type { IllnessSearchItemModel, MedicineSearchItemModel } from '@/api_repository/models';
import { drugName, herbAmount } from '@/base_business/care/prescriptions/drugTexts';
import { drugPicture } from './drugPicture';
import { TapCard } from './TapCard';
import './templates.css';

interface Props {
  /**
   * Asks only for the two lists, so the doctor's own templates and those of the system both fit.
   */
  template: { diseaseRespList?: IllnessSearchItemModel[]; drugTemplateRespList?: MedicineSearchItemModel[] };
  categoryCode: string;
  onTap?: () => void;
  /** Turns the template into a prescription. */
  onUse?: () => void;
}

export function TemplateCard({ template, categoryCode, onTap, onUse }: Props) {
  const { diseaseRespList: diagnoses = [], drugTemplateRespList: drugs = [] } = template;
  return (
    <TapCard className="detail-card template-card" onTap={onTap}>
      <span className="template-head">
        <strong>Rp</strong>
        <small>共{drugs.length}种药品</small>
        {onUse && (
          <button type="button" onClick={onUse}>
            加入处方笺
          </button>
        )}
      </span>
      <span>诊断：{diagnoses.map(({ diseaseDesc = '' }) => diseaseDesc).join('；')}</span>
      {drugs.map((drug, position) => (
        <span key={position} className="template-drug">
          {drugPicture(drug)}
          <span className="template-drug-texts">
            <span className="two-lines">{drugName(drug)}</span>
            {categoryCode === '002' ? <span>{herbAmount(drug)}</span> : <Pack {...drug} />}
          </span>
        </span>
      ))}
    </TapCard>
  );
}

/**
 * Only an undefined amount hides the quantity: 0 is still shown as `x0`, and 3 as `x3`.
 */
const Pack = ({ specification = '', drugAmount }: MedicineSearchItemModel) => (
  <span className="template-pack">
    <small>规格：{specification}</small>
    {drugAmount !== undefined && <span>x{drugAmount}</span>}
  </span>
);
