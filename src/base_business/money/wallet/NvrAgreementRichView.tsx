/*
 * Puts a tick box beside a link to the terms. Ticks go straight to the parent, which keeps them,
 * and a tap on the link has the controller fetch the terms.
 */
import { AgreementLink } from '@/ui_kit/agreements/AgreementCard';
import { CheckBoxCommonWidget } from '@/ui_kit/choices/checkBoxes';
import type { ContractController } from '../../doctor/contracts/ContractController';

interface Props {
  onChecked: (isChecked: boolean) => void;
  controller: ContractController;
}

const serviceTerms = 400003;

/** The terms under a withdrawal form; always starts unticked. */
export function NvrAgreementRichView({ onChecked, controller }: Props) {
  // The box gets a fixed false, so the parent's own flag has to start as false too.
  return (
    <div className="agreement-line">
      <CheckBoxCommonWidget value={false} onChanged={onChecked} label="我已阅读同意" />
      <span>
        我已阅读同意<AgreementLink onOpen={() => controller.getData(serviceTerms)}>《服务条款》</AgreementLink>
      </span>
    </div>
  );
}
