/*
 * Draws the two steps of a prescription that needs the patient's consent: the doctor's notice that
 * it was made, and the patient's list of confirmed statements. The first opens the web page
 * through openPrescription, the second is fixed text.
 */
import { HtmlProtocolHelper } from '@/base_business/web/addresses/HtmlProtocolHelper';
import type { RPSignModel } from '../../messages/payloads';
import { IMCommonWidget } from '../frame/IMCommonWidget';
import { NvrSystemMessage } from '../frame/NvrSystemMessage';
import { TapText } from '../frame/TapText';
import { SidedCard } from '../SidedCard';
import { openPrescription } from './prescriptionPage';

const confirmed = ['1、我在线下就诊过', '2、我服用过以上药品并无禁忌症', '3、我对以上药品没有过敏反应', '4、我对以上药品没有不良反应'];

/** A prescription that the patient has to agree to. */
export class PatientCheckPR {
  /**
   * One message gives two bubbles: a green tip with the link and a grey notice below.
   */
  static readonly doctorMakePR = ({ message: { rpId } }: { message: RPSignModel }) => {
    // Uses another page than the links of PRMessage, and its address needs the prescription's id
    // alone.
    const open = () => openPrescription(rpId, (prescription) => HtmlProtocolHelper.getNewPrescriptionCheckResult(prescription?.id ?? 0));
    return (
      <div className="prescription-made">
        {NvrSystemMessage.systemMessageTip(
          'images/im_message_reject_white.png',
          <>
            已为患者开处方，请
            <TapText color="#FFFFFF" onTap={() => void open()}>
              查看
            </TapText>
          </>,
        )}
        {NvrSystemMessage.systemMessageSendByUser(
          '医生已为您开具处方，点击【查看处方卡片】核对处方信息与您是否相符，用药过程中按时按量服用。',
        )}
      </div>
    );
  };

  /**
   * The statements are joined by newlines in one paragraph, which HTML folds into spaces unless
   * the style keeps them.
   */
  static readonly patientCheck = () => (
    <SidedCard side="left">
      <section className="white-card">
        {IMCommonWidget.imTopBackground(<strong>我已确认以下信息</strong>, { alignment: 'left' })}
        <p className="card-body">{confirmed.join('\n')}</p>
      </section>
    </SidedCard>
  );
}
