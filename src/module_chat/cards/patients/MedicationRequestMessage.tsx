/*
 * Draws the two sides of a request for drugs: the patient's card on the left with complaint,
 * pictures and drug list, and the doctor's fixed answer in the middle. Just the first reads its
 * message; the second takes the doctor's name from ConfigGlobal.
 */
import { ConfigGlobal } from '@/core/config';
import { PictureGrid } from '@/ui_kit/pictures/PictureGrid';
import type { MedicationRequestInfoModel } from '../../messages/payloads';
import { IMCommonWidget } from '../frame/IMCommonWidget';
import { NvrSystemMessage } from '../frame/NvrSystemMessage';
import { SidedCard } from '../SidedCard';
import './patients.css';

/** A patient who asks for drugs that he knows. */
export class MedicationRequestMessage {
  /**
   * The card table asks for drugs alone, so the other fields may be missing here: no imgUrls gives
   * an empty list, and no age leaves its place blank. Sex 1 and age 45 read '(男 | 45岁)'.
   */
  static readonly medicationRequestInfo = ({ message }: { message: MedicationRequestInfoModel }) => (
    <SidedCard side="left">
      <section className="white-card">
        {IMCommonWidget.imTopBackground(
          <>
            <strong>{message.patientName}</strong>
            <span>{`(${message.patientSex === 1 ? '男' : '女'} | ${message.patientAge ?? ''}岁)`}</span>
          </>,
          { alignment: 'left' },
        )}
        <div className="card-body medication-request">
          <p>诊断结论或病情主诉：{message.disease}</p>
          <p>病情描述：{message.diseaseDesc}</p>
          <PictureGrid addresses={message.imgUrls ?? []} />
          <h4>
            {IMCommonWidget.imCommonLeftIcon()}
            药品信息：
          </h4>
          <ul>
            {message.drugs?.map(({ drugName, drugAmount }, index) => (
              <li key={index}>
                <span>{drugName}</span>
                <span>x{drugAmount}</span>
              </li>
            ))}
          </ul>
        </div>
      </section>
    </SidedCard>
  );

  /**
   * The name is read when the card renders; without a current user its place stays empty.
   */
  static readonly medicationRequestReceive = () => (
    <div className="centred-card">
      <p className="bubble" style={{ ...NvrSystemMessage.decoration('var(--green)'), color: '#fff' }}>
        您好，我是{ConfigGlobal.currentUser?.doctorName}医生，已收到你的用药申请，将尽快处理，请稍后。
      </p>
    </div>
  );
}
