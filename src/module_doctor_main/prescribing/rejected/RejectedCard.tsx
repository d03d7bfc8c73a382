/*
 * Draws one rejected prescription as a card with its diagnoses, its drugs, the reason for the
 * rejection and a button to its details. Herbs appear as chips with their amounts, other drugs as
 * a list with quantities. The button records the tap and then opens the prescription's web page.
 */
import type { MedicineSearchItemModel, OrderRejectItemEntity } from '@/api_repository/models';
import { PrescriptionType } from '@/base_business/enumerations';
import { MobClickAgentHelper } from '@/base_business/doctor/operation_log/MobClickAgentHelper';
import { operationEvents } from '@/base_business/doctor/operation_log/operationEvents';
import { drugName, herbAmount } from '@/base_business/care/prescriptions/drugTexts';
import { HtmlProtocolHelper } from '@/base_business/web/addresses/HtmlProtocolHelper';
import { nav } from '@/core/navigation';
import { WidgetButton } from '@/ui_kit';
import './rejected.css';

export function RejectedCard({ prescription }: { prescription: OrderRejectItemEntity }) {
  // The defaults stand in for undefined fields only, not for null. A prescription without a drug
  // list counts 0 drugs and shows no entries.
  const { id = 0, serviceOrderId = 0, refusedReason, type = PrescriptionType.chinese_medicine, diagnosisIcdList = [], drugList = [] } = prescription;
  // Number() makes a plain number of the enum member, since the strict comparison would not
  // convert it.
  const isHerbal = type === Number(PrescriptionType.chinese_medicine);
  const change = () => {
    // The event carries the same two ids as the address below, 0 where one is missing.
    MobClickAgentHelper.onEvent(serviceOrderId, id, operationEvents.rejectedPrescriptions.card);
    void nav.push('/page_web_view', { title: '处方详情', url: HtmlProtocolHelper.getPrescriptionCheckResult(id, serviceOrderId, { type: 1 }) });
  };
  return (
    <article className="prescription-card rejected-card">
      <h2>
        Rp
        <span>共{drugList.length}种药品</span>
      </h2>
      <Chips label="临床诊断" texts={diagnosisIcdList.map(({ diseaseDesc = '' }) => diseaseDesc)} />
      {isHerbal ? <Chips texts={drugList.map((herb) => `${herb.drugName ?? ''} ${herbAmount(herb, '()')}`)} /> : <Drugs drugs={drugList} />}
      <p>驳回理由：{refusedReason}</p>
      <div className="rejected-change">{WidgetButton.getBtnNormalForAll(change, '立即修改')}</div>
    </article>
  );
}

/**
 * The position serves as key because texts may repeat: two diagnoses without a name both give ''.
 */
const Chips = ({ label, texts }: { label?: string; texts: string[] }) => (
  <div className="rejected-chips">
    {label}
    {texts.map((text, position) => (
      <span key={position}>{WidgetButton.getBtnIllnessName(text)}</span>
    ))}
  </div>
);

/**
 * Keyed by position too, so the same drug may stand on the list twice.
 */
const Drugs = ({ drugs }: { drugs: MedicineSearchItemModel[] }) => (
  <ul className="rejected-drugs">
    {drugs.map((drug, position) => (
      <li key={position}>
        {drugName(drug)}
        <span>x{drug.drugAmount}</span>
      </li>
    ))}
  </ul>
);
