/*
 * Draws the input bar and connects it to one ChatInputController, which decides between voice and
 * text and which panel is open. The text lives in a draft named after the room, and the controller
 * works on that same field when a phrase or an emoji is chosen or a message is sent. Taps go to
 * the controller, and the bar is drawn again from what they change.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useDraft } from '@/base_business/forms/drafts/useDraft';
import { useOwned } from '@/core/bloc';
import { WidgetImage } from '@/ui_kit';
import { chatMode } from '../page/chatModes';
import { useChat } from '../page/useChat';
import { PhraseInput } from '../phrases/PhraseInput';
import { VoiceInput } from '../voice/VoiceInput';
import './ChatBottomInput.css';
import { ChatInputController, type InputPanel } from './ChatInputController';
import { MorePanel } from './MorePanel';
import { NvrEmojiInput } from './NvrEmojiInput';
import { SpecialTextEditingController } from './SpecialTextEditingController';
import { SpecialTextField } from './SpecialTextField';

/**
 * Stands on the voice key in voice mode and on the emoji key while its panel is open.
 */
const keyboard = 'images/im_keyboard_black.png';

/** The bar at the foot of a chat: text, voice, and the panels that open below it. */
export const ChatBottomInput = observer(function ChatBottomInput() {
  const chat = useChat();
  const { form: field } = useDraft({
    // Follow-ups have no order; every chat has a room.
    of: `chat ${chat.order.roomId}`,
    create: () => new SpecialTextEditingController(),
    isKeptSilently: true,
    isBeside: true,
  });
  const input = useOwned(() => new ChatInputController(chat, field));
  // Does nothing when the chat has no first words. Otherwise they are put in the field, and sent a
  // second after the history is there if the field still starts with them.
  useEffect(() => void input.sayFirstWords(), [input]);
  // `shownPanel` is undefined in voice mode and while the chat is collapsed, even if `panel` is
  // still set, so the bar goes by `shownPanel` alone.
  const { isVoiceMode, shownPanel, voice } = input;
  const { isRecording } = chat;
  // A tap on the key of the open panel closes it; a tap on another key changes to that panel.
  const panelKey = (name: InputPanel, label: string, picture: string) => (
    <Key label={label} picture={picture} isExpanded={shownPanel === name} onTap={() => input.togglePanel(name)} />
  );

  return (
    <footer className="chat-input">
      <div className={isRecording ? 'chat-input-line chat-input-line-recording' : 'chat-input-line'}>
        {!isRecording && (
          <Key
            label={isVoiceMode ? '键盘' : '语音'}
            picture={isVoiceMode ? keyboard : 'images/im_keyboard_voice.png'}
            onTap={input.toggleVoiceMode}
          />
        )}
        {isVoiceMode ? (
          <VoiceInput voice={voice} isRecording={isRecording} />
        ) : (
          <SpecialTextField controller={input.field} hint="输入你想回复患者的话" onFocus={input.onFocus} onSubmitted={() => void input.send()} />
        )}
        {!isRecording && (
          <>
            {chat.showType !== chatMode.followUp && panelKey('phrase', '常用语', 'images/im_keyboard_phrase.png')}
            {panelKey('emoji', '表情', shownPanel === 'emoji' ? keyboard : 'images/im_keyboard_emoji.png')}
            {panelKey('more', '更多', 'images/im_keyboard_more.png')}
          </>
        )}
      </div>
      {shownPanel === 'more' && <MorePanel />}
      {shownPanel === 'phrase' && <PhraseInput roomId={chat.order.roomId ?? 0} onSelected={(phrase) => void input.choosePhrase(phrase)} />}
      {shownPanel === 'emoji' && <NvrEmojiInput onSelected={input.chooseEmoji} />}
    </footer>
  );
});

interface KeyProps {
  label: string;
  picture: string;
  /**
   * Left out for the voice key, which opens no panel: the button then has no aria-expanded at all.
   */
  isExpanded?: boolean;
  onTap: () => void;
}

function Key({ label, picture, isExpanded, onTap }: KeyProps) {
  return (
    <button type="button" className="chat-input-key" aria-label={label} aria-expanded={isExpanded} onClick={onTap}>
      {WidgetImage.asset(picture)}
    </button>
  );
}
