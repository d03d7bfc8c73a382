/*
 * Switches between the talk button and two choices about an unsent voice. The controller's
 * observable `unsent` decides, so a failed send brings up the choices, and a delivery or deletion
 * brings the talk button back.
 */
import { observer } from 'mobx-react-lite';
import { PressToTalk } from './PressToTalk';
import './VoiceInput.css';
import type { VoiceMessageController } from './VoiceMessageController';

interface Props {
  voice: VoiceMessageController;
  isRecording: boolean;
}

/** Here the doctor speaks; first he decides about what he has said and the room doesn't have. */
export const VoiceInput = observer(function VoiceInput({ voice, isRecording }: Props) {
  const { unsent } = voice;
  // `start` and `cancel` can be handed over bare because they are arrow fields, bound to their
  // controller.
  if (!unsent) return <PressToTalk isRecording={isRecording} onStart={voice.start} onRelease={() => void voice.release()} onCancel={voice.cancel} />;
  return (
    <p className="unsent-voice">
      <span>{unsent.toltime}秒未发送</span>
      <button type="button" className="finger-room" onClick={() => voice.discard(unsent)}>
        删除
      </button>
      <button type="button" className="finger-room" onClick={() => void voice.send(unsent)}>
        重新发送
      </button>
    </p>
  );
});
