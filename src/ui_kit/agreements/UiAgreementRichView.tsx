/*
 * Joins a checkbox to a sentence with links to both agreements; the tick is only reported through
 * onChecked, so the parent has to remember it.
 */
import { CheckBoxCommonWidget } from '../choices/checkBoxes';
import { AgreementLink } from './AgreementCard';
import './agreements.css';

interface Props {
  onChecked: (isChecked: boolean) => void;
  onUserAgreement: () => void;
  onPrivacy: () => void;
}

/** The line under a sign-in form; always starts unticked. */
export function UiAgreementRichView({ onChecked, onUserAgreement, onPrivacy }: Props) {
  // The links stand beside the checkbox, not inside it, so opening one leaves the tick alone.
  return (
    <div className="agreement-line">
      <CheckBoxCommonWidget value={false} onChanged={onChecked} label="我已阅读并同意" />
      <span>
        我已阅读并同意
        <AgreementLink onOpen={onUserAgreement}>《用户协议》</AgreementLink>
        <AgreementLink onOpen={onPrivacy}>《隐私政策》</AgreementLink>
      </span>
    </div>
  );
}
