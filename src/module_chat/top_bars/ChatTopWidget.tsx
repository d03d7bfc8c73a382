/*
 * Picks the bar above the conversation from the chat's mode, order and order status, or draws
 * none. The mode is asked first, so the order status counts only outside the archive and
 * prescription views.
 */
import { observer } from 'mobx-react-lite';
import { chatMode } from '../page/chatModes';
import { useChat } from '../page/useChat';
import { ChatTopPresStatusBar } from './ChatTopPresStatusBar';
import { ChatTopStatusBar } from './ChatTopStatusBar';

/** Tells how the service stands, or whose conversation this is where only a prescription is looked at. */
export const ChatTopWidget = observer(function ChatTopWidget() {
  const { showType, order, orderStatus } = useChat();
  if (showType === chatMode.archive) return null;
  if (showType === chatMode.prescription) {
    return <ChatTopPresStatusBar name={order.patientName} sex={order.patientSex ?? 0} age={order.patientAge ?? 0} />;
  }
  const { orderType, state, expectServiceEndTime } = orderStatus;
  // A missing start becomes 0, a moment long past, for which the bar draws nothing.
  if (orderType === 1 && state === 2) return <ChatTopStatusBar service="appointment" time={order.reserveStartTime ?? 0} />;
  return expectServiceEndTime ? <ChatTopStatusBar service="inquiry" time={expectServiceEndTime} /> : null;
});
