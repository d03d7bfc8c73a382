import { useEffect, useRef } from 'react';
import { nav, type Route } from '@/core/navigation';
import { CommonDialog } from '@/ui_kit';
import { chatMode } from '../page/chatModes';
import { useChat } from '../page/useChat';
import './end-service.css';
import { endReason, endService } from './endService';
import { EndServiceDialog } from './EndServiceDialog';

export function EndServiceButton() {
  const { order, showType } = useChat();
  const question = useRef<Route>(undefined);
  // The button goes once the service has ended, perhaps without an answer to the doctor: there is nothing left to ask.
  useEffect(() => () => question.current?.close(), []);
  /** A medication request ends without a question for the reason. */
  const endRequest = () => {
    question.current?.close();
    void endService(order, { reason: endReason.completed });
  };
  const ask = () => {
    question.current =
      showType === chatMode.medicationRequest
        ? nav.openDialog(() => CommonDialog.confirmDialog(endRequest))
        : nav.openDialog(() => <EndServiceDialog order={order} />);
  };
  return (
    <button type="button" className="end-service-button finger-room" onClick={ask}>
      结束咨询
    </button>
  );
}
