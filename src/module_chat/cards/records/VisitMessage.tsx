/*
 * Draws the two messages of a follow-up form: the doctor's side tells that it was sent, the
 * patient's side that it is filled in. The second has a link, which opens the form as a web page
 * by the taskId of its message.
 */
import { ConfigGlobal } from '@/core/config';
import { logger } from '@/core/log/logger';
import { nav } from '@/core/navigation';
import { WidgetImage } from '@/ui_kit';
import type { FormReceiveModel, FormSendModel } from '../../messages/payloads';
import { NvrSystemMessage } from '../frame/NvrSystemMessage';
import { TapText } from '../frame/TapText';
import { SidedCard } from '../SidedCard';
import './records.css';

/** The form of a follow-up visit: on its way to the patient, and filled in. */
export class VisitMessage {
  /**
   * Sits on the right but asks SidedCard for the patient's avatar.
   */
  static readonly sendForm = ({ message: { taskTitle } }: { message: FormSendModel }) => (
    <SidedCard side="right" avatar="patient">
      <div className="bubble bubble-with-icon" style={{ ...NvrSystemMessage.decoration('var(--green)'), color: '#fff' }}>
        {WidgetImage.asset('images/im_message_visit_send.png')}
        <div>
          {taskTitle}
          <p className="visit-form-note">随访表单已发送患者，请提醒患者填写随访表单</p>
        </div>
      </div>
    </SidedCard>
  );

  static readonly receiveForm = ({ message: { taskId = 0 } }: { message: FormReceiveModel }) => (
    <SidedCard side="left">
      <div className="bubble bubble-with-icon" style={NvrSystemMessage.decoration('#fff')}>
        {WidgetImage.asset('images/im_message_visit_receive.png')}
        <span>
          我已完成随访表单填写
          <TapText onTap={() => openForm(taskId)}>点击查看</TapText>
        </span>
      </div>
    </SidedCard>
  );
}

/**
 * The address is put together at the tap, so it takes the doctor who is current then. With no
 * current user and task 7 it ends in '/follow/detail?accountId=0&taskId=7'.
 */
function openForm(taskId: number): void {
  const url = `${ConfigGlobal.visitFormBaseUrl}/follow/detail?accountId=${ConfigGlobal.currentUser?.id ?? 0}&taskId=${taskId}`;
  logger.info(url);
  void nav.push('/page_visit_form_webView', { title: '随访表单', url });
}
