import { useEffect, useRef } from 'react';
import { orderApi } from '@/api_repository';
import type { OrderItemEntity } from '@/api_repository/models';
import { complaintOf, outcomeOf } from '@/core/ask';
import { nav, type Route } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { CommonDialog } from '@/ui_kit';
import { chatMode } from '../page/chatModes';
import { useChat } from '../page/useChat';
import './end-service.css';
import { endReason, EndServiceDialog } from './EndServiceDialog';

export function EndServiceButton() {
  const { order, showType } = useChat();
  const question = useRef<Route>(undefined);
  // The button goes once the service has ended, perhaps without an answer to the doctor: there is nothing left to ask.
  useEffect(() => () => question.current?.close(), []);
  const ask = () => {
    question.current =
      showType === chatMode.medicationRequest
        ? nav.openDialog((dialog) => CommonDialog.confirmDialog(() => void endRequest(order, dialog)))
        : nav.openDialog(() => <EndServiceDialog order={order} />);
  };
  return (
    <button type="button" className="end-service-button finger-room" onClick={ask}>
      结束咨询
    </button>
  );
}

/** A medication request ends without a question for the reason. */
async function endRequest({ id }: OrderItemEntity, dialog: Route): Promise<void> {
  const outcome = await outcomeOf(() => orderApi.closeOrder('', endReason.completed, 0, id ?? 0), { loading: true });
  overlay.showToast(complaintOf(outcome));
  const isAnswered = outcome.kind === 'ok' || (outcome.kind === 'refused' && !outcome.silent);
  if (isAnswered) dialog.close();
}
