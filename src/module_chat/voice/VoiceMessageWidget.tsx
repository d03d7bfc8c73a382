/*
 * Draws a voice message as a button that starts and stops the app's one player. Each bubble
 * compares its own address with the one playing, so starting a voice here ends the animation in
 * another bubble.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, type CSSProperties } from 'react';
import { WidgetImage } from '@/ui_kit';
import { SidedCard } from '../cards/SidedCard';
import { isFromPatient, type VoiceMessageModel } from '../messages/payloads';
import { AnimatedImage } from './AnimatedImage';
import { chatPlayer } from './ChatPlayer';
import './VoiceMessageWidget.css';

/**
 * Kept outside the component so that the arrays stay the same between renders; AnimatedImage
 * restarts its timer for a new one.
 */
const pictures = {
  left: ['images/im_message_voice_1.png', 'images/im_message_voice_2.png', 'images/im_message_voice_3.png'],
  right: ['images/im_message_voice_white_1.png', 'images/im_message_voice_white_2.png', 'images/im_message_voice_white_3.png'],
};

/** A voice; the longer it is, the wider its bubble. A tap plays it, another one stops it. */
export const VoiceMessageWidget = observer(function VoiceMessageWidget({ message }: { message: VoiceMessageModel }) {
  const side = isFromPatient(message) ? 'left' : 'right';
  const { url = '', toltime = 0 } = message;
  // A message without an address has '', which equals the idle player's `nowPlaying`; asking
  // `isPlaying` first keeps it from looking played.
  const isPlaying = chatPlayer.isPlaying && chatPlayer.nowPlaying === url;
  useEffect(() => () => chatPlayer.stop(), []);
  return (
    <SidedCard side={side}>
      <button
        type="button"
        className={`voice-bubble voice-bubble-${side}`}
        style={{ '--seconds': toltime } as CSSProperties}
        aria-label={`语音 ${toltime} 秒`}
        aria-pressed={isPlaying}
        disabled={!url}
        onClick={() => (isPlaying ? chatPlayer.stop() : void chatPlayer.play(url))}
      >
        {isPlaying ? <AnimatedImage pictures={pictures[side]} /> : WidgetImage.asset(pictures[side][2]!)}
        {toltime}''
      </button>
    </SidedCard>
  );
});
