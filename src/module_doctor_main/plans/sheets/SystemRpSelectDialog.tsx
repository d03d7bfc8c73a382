/*
 * Lists the offered templates as cards with their diagnoses, drugs and number of drugs. Nothing is
 * selected or kept here: a card's button closes the route at once and hands over the same template
 * object that was passed in.
 */
import type { CommonSystemRpBodyItemModel } from '@/api_repository/models';
import { drugName } from '@/base_business/care/prescriptions/drugTexts';
import { useRoute } from '@/core/navigation';
import { BottomSheet } from '@/ui_kit';
import './sheets.css';

/** Closes with the template that the doctor chooses, or with none. */
export function SystemRpSelectDialog({ templates }: { templates: CommonSystemRpBodyItemModel[] }) {
  const route = useRoute<CommonSystemRpBodyItemModel>();
  return (
    <BottomSheet title="疾病方案">
      <ul className="plan-offers goes-on">
        {templates.map((template, position) => {
          // Absent lists count as empty, so such a template still gets a card, with 0 drugs, and
          // can be chosen. A drug without an amount is shown as x1.
          const { diseaseRespList: diagnoses = [], drugTemplateRespList: drugs = [] } = template;
          return (
            <li key={position}>
              <p>诊断：{diagnoses.map(({ diseaseDesc = '' }) => diseaseDesc).join('；')}</p>
              <dl>
                {drugs.map((drug, line) => (
                  <div key={line}>
                    <dt>{drugName(drug)}</dt>
                    <dd>x{drug.drugAmount ?? 1}</dd>
                  </div>
                ))}
              </dl>
              <footer>
                共{drugs.length}种药品
                <button type="button" onClick={() => route.close(template)}>
                  选择
                </button>
              </footer>
            </li>
          );
        })}
      </ul>
    </BottomSheet>
  );
}
