import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useOwned } from '@/core/bloc';
import { hideKeyboard, NvrAppBar } from '@/ui_kit';
import { EndServiceButton } from '../end_service/EndServiceButton';
import { ChatBottomInput } from '../input/ChatBottomInput';
import { ChatTopWidget } from '../top_bars/ChatTopWidget';
import { RecordingOverlay } from '../voice/RecordingOverlay';
import { ChatController, type ChatArguments } from './ChatController';
import { chatMode, hasEndButton, hasInput, titleOf, WidgetVisibleCheck } from './chatModes';
import { MessageList } from './MessageList';
import { ChatContext } from './useChat';
import './ChatPage.css';

/** The consultation room of one order. Its bars and cards take no props: they find the room through `useChat`. */
export const ChatPage = observer(function ChatPage(props: ChatArguments) {
  const chat = useOwned(() => new ChatController(props));
  useEffect(() => chat.open(), [chat]);
  const isEmbedded = chat.showType === chatMode.embedded;
  return (
    <ChatContext value={chat}>
      <div className="chat-page">
        {!isEmbedded && NvrAppBar.getTitleAppBarNormal({ title: titleOf(chat) })}
        {!WidgetVisibleCheck.isTopHidden(chat) && <ChatTopWidget />}
        <main className="chat-page-messages" onClick={() => foldInput(chat)} onTouchMove={() => foldInput(chat)}>
          <MessageList />
          {hasEndButton(chat) && (
            <div className="chat-page-end-button">
              <EndServiceButton />
            </div>
          )}
          {chat.isRecording && <RecordingOverlay />}
        </main>
        {hasInput(chat) ? <ChatBottomInput /> : <div className="chat-page-strip" />}
      </div>
    </ChatContext>
  );
});

/** A tap on the messages or a drag puts the keyboard and the panels away; not earlier, or the tap would miss what it meant. */
function foldInput(chat: ChatController): void {
  hideKeyboard();
  chat.setCollapsed(true);
}
