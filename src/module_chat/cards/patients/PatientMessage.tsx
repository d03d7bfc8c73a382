/*
 * Draws what comes from the patient's side before the talk: a card with complaint and pictures,
 * and a note that the health record is filled in. The first is drawn from its message alone, the
 * second takes the patient from the order of the room.
 */
import { WidgetImage } from '@/ui_kit';
import { PictureGrid } from '@/ui_kit/pictures/PictureGrid';
import type { PatientInfoModel } from '../../messages/payloads';
import { IMPushManager } from '../../navigation/IMPushManager';
import { useChat } from '../../page/useChat';
import { IMCommonWidget } from '../frame/IMCommonWidget';
import { NvrSystemMessage } from '../frame/NvrSystemMessage';
import { TapText } from '../frame/TapText';
import { SidedCard } from '../SidedCard';
import './patients.css';

/** What the patient told before the consultation. */
export class PatientMessage {
  /**
   * Name, sex, complaint and urls are checked in the card table before this renders; the age is
   * not, so it falls back to a blank. An empty urls list passes, and the heading for pictures
   * stays.
   */
  static readonly leftPatientInfo = ({ message }: { message: PatientInfoModel }) => (
    <SidedCard side="left">
      <section className="white-card">
        {IMCommonWidget.imTopBackground(
          <>
            <strong>{message.patientName}</strong>
            <span>{`(${message.patientSex === 1 ? '男' : '女'} ${message.patientAge ?? ''}岁)`}</span>
          </>,
          { alignment: 'left' },
        )}
        <div className="card-body intake">
          <p className="intake-complaint">{message.patientDiseaseDesc}</p>
          <h4>图片</h4>
          <PictureGrid addresses={message.urls ?? []} />
        </div>
      </section>
    </SidedCard>
  );

  static readonly patientHealthDocComplete = () => <HealthDocument />;
}

/**
 * Its builder passes no message on, so the order from useChat is the one source of the patient's
 * id.
 */
function HealthDocument() {
  const { order } = useChat();
  return (
    <SidedCard side="left">
      <div className="bubble bubble-with-icon" style={NvrSystemMessage.decoration('#fff')}>
        {WidgetImage.asset('images/im_message_document_blue.png')}
        <span>
          我完善了健康档案，
          <TapText onTap={() => void IMPushManager.pushHealth(order.patientId ?? 0)}>请您查看</TapText>
        </span>
      </div>
    </SidedCard>
  );
}
