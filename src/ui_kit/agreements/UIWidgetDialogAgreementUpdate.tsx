import { AgreementCard, AgreementLink } from './AgreementCard';
import { useConsent } from './useConsent';

interface Props {
  onPrivacy: () => void;
  /** Opens this dialog again, for a doctor who has second thoughts about refusing. */
  onShowAgain: () => void;
  onAgree: () => void;
}

/** Asks for consent to a newer privacy policy. Open it with `unavoidable`. */
export function UIWidgetDialogAgreementUpdate({ onPrivacy, onShowAgain, onAgree }: Props) {
  const { agree, refuse } = useConsent({ onShowAgain, onAgree });
  return (
    <AgreementCard title="隐私政策条款和条件已有更新" height={230} paddingTop={20} refuse={['不同意', refuse]} accept={['同意', agree]}>
      {'感谢您信任并使用Nuvarel！\n\n'}
      <AgreementLink onOpen={onPrivacy}>《隐私政策》</AgreementLink>
      {'已更新,您必须阅读并接受新的条款与条件，才能继续进行。\n'}
    </AgreementCard>
  );
}
