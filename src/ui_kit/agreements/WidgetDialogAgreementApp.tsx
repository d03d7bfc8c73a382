import { AgreementCard, AgreementLink } from './AgreementCard';
import { useConsent } from './useConsent';

interface Props {
  onPrivacy: () => void;
  onUserAgreement: () => void;
  /** Opens this dialog again, for a doctor who has second thoughts about refusing. */
  onShowAgain: () => void;
  onAgree: () => void;
}

/** What a doctor accepts before the first use. Open it with `unavoidable`. */
export function WidgetDialogAgreementApp({ onPrivacy, onUserAgreement, onShowAgain, onAgree }: Props) {
  const { agree, refuse } = useConsent({ onShowAgain, onAgree });
  return (
    <AgreementCard title="隐私政策" height={405} paddingTop={13} refuse={['不同意', refuse]} accept={['同意', agree]}>
      {'感谢您信任并使用Nuvarel！\n\n我们甚至个人信息对您的重要性，并尊重您对个人隐私的各种权利。我们将严格在国家法律法规允许范围内，且只以为您提供服务为目的的收集必要相关信息。\n\n为了便于您更详细了解您的权利和义务，请您仔细阅读'}
      <AgreementLink onOpen={onUserAgreement}>《用户协议》</AgreementLink>及<AgreementLink onOpen={onPrivacy}>《隐私政策》</AgreementLink>
      {',并郑重做出授权与否的决定。\n1. 为保障您的账户安全，识别账户异常状态，保障交易安全，我们将收集您所使用的'}
      <b>设备相关信息(包括但不限于IMEI、IMSI、设备MAC地址、软件列表、设备序列号、androidID)</b>
      {'；\n2. 为提升您的浏览体验，我们将缓存部分首页图片，为此需读取你的'}
      <b>SD卡权限</b>
      ，如您需要更换头像需要调用
      <b>相册权限</b>
      {'，如您需要更换头像需要调用，但我们不主动读取你的SD卡数据；\n'}
    </AgreementCard>
  );
}
