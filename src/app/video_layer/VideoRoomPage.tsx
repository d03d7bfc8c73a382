/*
 * Shows a running call or meeting: the partner, the time, the doctor's own picture and the
 * buttons. The room owns the time and the end of the call, and this page only observes it; hanging
 * up goes back to the room. The camera and microphone belong to the page and follow isOver, so
 * they go off while the farewell is still in sight. A refused device brings an alert but doesn't
 * end the call.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { logger } from '@/core/log/logger';
import { W } from '@/core/screen';
import { twoDigits } from '@/core/utils/twoDigits';
import { WidgetImage } from '@/ui_kit';
import type { VideoRoom } from './VideoRoom';
import './VideoRoomPage.css';

const voice = 1;
/**
 * 75 seconds give 01:15. There is no hour part, so the minutes go on past 59.
 */
const clock = (seconds: number) => `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;

export const VideoRoomPage = observer(function VideoRoomPage({ room }: { room: VideoRoom }) {
  const { request, isMeeting, isOver, seconds } = room;
  // A meeting has no type and so gets a picture, like a video call.
  const hasPicture = request.type !== voice;
  const { stream, isRefused } = useOwnMedia(hasPicture, isOver);
  const [isMuted, setMuted] = useState(false);
  const picture = useRef<HTMLVideoElement>(null);

  // A stream can't be given as an attribute. The video element appears only together with the
  // stream, and the effect runs after that.
  useEffect(() => {
    if (picture.current) picture.current.srcObject = stream ?? null;
  }, [stream]);
  // Depends on the stream as well, so a new one takes over the muting.
  useEffect(() => {
    for (const track of stream?.getAudioTracks() ?? []) track.enabled = !isMuted;
  }, [stream, isMuted]);

  return (
    <main className="video-room">
      <div className="video-room-partner">
        {WidgetImage.asset(isMeeting ? 'images/page_home_head_icon_default.png' : 'images/im_patient_default_icon.png', { width: W(96), height: W(96) })}
        <h1>{isMeeting ? `会诊室 ${request.room_id}` : request.user_name}</h1>
        <p role="timer">{isOver ? `通话已结束 ${clock(seconds)}` : clock(seconds)}</p>
        {isRefused && <p role="alert">{hasPicture ? '无法使用相机和麦克风' : '无法使用麦克风'}</p>}
      </div>
      {hasPicture && stream && <video ref={picture} className="video-room-own" aria-label="我的画面" autoPlay muted playsInline />}
      <div className="video-room-controls" hidden={isOver}>
        <button type="button" aria-pressed={isMuted} onClick={() => setMuted(!isMuted)}>
          {WidgetImage.asset(isMuted ? 'images/video_call_muted_icon.png' : 'images/video_call_mute_icon.png', { width: W(64), height: W(64) })}
          静音
        </button>
        <button type="button" onClick={() => room.hangUp()}>
          {WidgetImage.asset('images/video_call_cancel_icon.png', { width: W(64), height: W(64) })}
          {isMeeting ? '离开' : '挂断'}
        </button>
      </div>
    </main>
  );
});

/** The doctor's camera and microphone, switched off with the call. */
function useOwnMedia(hasPicture: boolean, isOver: boolean): { stream?: MediaStream; isRefused: boolean } {
  const [stream, setStream] = useState<MediaStream>();
  const [isRefused, setRefused] = useState(false);
  useEffect(() => {
    // The cleanup of the previous run has already switched the devices off.
    if (isOver) return;
    // The doctor may leave while the browser still asks for permission. The stream that comes
    // after that is stopped at once; otherwise the camera would stay on with nobody to end it.
    let isLeft = false;
    let opened: MediaStream | undefined;
    const stop = () => opened?.getTracks().forEach((track) => track.stop());
    const open = async () => {
      opened = await navigator.mediaDevices.getUserMedia({ audio: true, video: hasPicture && { facingMode: 'user' } });
      if (isLeft) stop();
      else setStream(opened);
    };
    open().catch((error: unknown) => {
      logger.error(error);
      setRefused(true);
    });
    return () => {
      isLeft = true;
      stop();
      setStream(undefined);
    };
  }, [hasPicture, isOver]);
  return { stream, isRefused };
}
