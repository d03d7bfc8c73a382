import { useEffect, useState } from 'react';
import { voiceRecorder } from './VoiceRecorder';
import './RecordingOverlay.css';

const waveCount = 28;
const stepMs = 80;
/** Speech close to the phone; louder sounds fill the whole height as well. */
const loud = 0.25;

/** Lies over the messages while the doctor speaks. */
export function RecordingOverlay() {
  return (
    <div className="recording-overlay" role="status">
      <AudioBubble />
      <p>松开发送 上滑取消</p>
    </div>
  );
}

/** What the microphone hears, in a speech bubble. */
function AudioBubble() {
  const [waves, setWaves] = useState(() => Array<number>(waveCount).fill(0));
  useEffect(() => {
    const timer = setInterval(() => {
      const height = Math.min(1, Math.sqrt(voiceRecorder.loudness() / loud));
      setWaves((former) => [...former.slice(1), height]);
    }, stepMs);
    return () => clearInterval(timer);
  }, []);
  return (
    <div className="audio-bubble">
      {waves.map((height, index) => (
        <span key={index} style={{ height: `${Math.max(6, height * 100)}%` }} />
      ))}
    </div>
  );
}
