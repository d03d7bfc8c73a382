/*
 * Shows how a call ended, as a green bubble on the right with an icon for voice or video. Types 4
 * and 5 show the length of the call, the others a fixed text from endings.
 */
import { twoDigits } from '@/core/utils/twoDigits';
import { WidgetImage } from '@/ui_kit';
import type { VideoHangupModel } from '../../messages/payloads';
import { NvrSystemMessage } from '../frame/NvrSystemMessage';
import { SidedCard } from '../SidedCard';

const voiceCall = 1;
/**
 * A type without an entry, such as the default 0, leaves just the icon.
 */
const endings: Record<number, string> = { 1: '已取消', 2: '未接通', 3: '对方已拒绝', 10: '异常挂断' };
const afterConversation = [4, 5];

export class VideoHangupMessage {
  /** How a call ended. */
  static readonly hangUp = ({ message: { type = 0, callType, durationSeconds } }: { message: VideoHangupModel }) => (
    <SidedCard side="right">
      <div className="bubble bubble-with-icon" style={{ ...NvrSystemMessage.decoration('var(--green)'), color: '#fff' }}>
        {afterConversation.includes(type) ? `通话时长${VideoHangupMessage.durationTransform(durationSeconds)}` : endings[type]}
        {WidgetImage.asset(callType === voiceCall ? 'images/im_message_audio.png' : 'images/im_message_video.png')}
      </div>
    </SidedCard>
  );

  /**
   * 45296 seconds give '12:34:56'; 754 give '12:34', as zero hours are left out.
   */
  static durationTransform(seconds = 0): string {
    const hours = Math.floor(seconds / 3600);
    const rest = `${twoDigits(Math.floor(seconds / 60) % 60)}:${twoDigits(seconds % 60)}`;
    return hours ? `${hours}:${rest}` : rest;
  }
}
