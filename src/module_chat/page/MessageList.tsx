import { observer } from 'mobx-react-lite';
import { memo } from 'react';
import { RefreshList } from '@/ui_kit';
import type { IMWrapperMessage } from '../messages/MessageFilter';
import { chatMode, hasEndButton } from './chatModes';
import { useChat } from './useChat';

/** The messages, standing on the newest one: older pages and a rising keyboard leave what is being read in its place. */
export const MessageList = observer(function MessageList() {
  const chat = useChat();
  return (
    <RefreshList
      ref={(scroller) => {
        chat.scroller = scroller;
      }}
      className={hasEndButton(chat) ? 'message-list message-list-above-button' : 'message-list'}
      list={{ refresh: chat.showType === chatMode.archive ? undefined : chat.loadOlder }}
      standsOnEnd
    >
      <Messages />
    </RefreshList>
  );
});

const Messages = observer(function Messages() {
  return useChat().filter.messageList.map((message) => <MessageRow key={message.key} message={message} />);
});

const MessageRow = memo(function MessageRow({ message }: { message: IMWrapperMessage }) {
  return message.card && <div className="message-row">{message.card}</div>;
});
