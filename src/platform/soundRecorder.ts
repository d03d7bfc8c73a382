export interface SoundRecording {
  /** Ends the recording and gives what was heard. */
  stop(): Promise<{ sound: Blob; milliseconds: number }>;
  discard(): void;
  /** How loud it is at this moment, from 0 to 1. */
  loudness: () => number;
}

/** AAC in an MPEG-4 file is what phones write; a browser that can't takes its own format. */
const formats = ['audio/mp4;codecs=mp4a.40.2', 'audio/mp4', 'audio/webm'];

/** Opens the microphone, which asks the user the first time, and records until it is told to stop. */
export async function recordSound(): Promise<SoundRecording> {
  const microphone = await navigator.mediaDevices.getUserMedia({ audio: { sampleRate: 44_100 } });
  const recorder = new MediaRecorder(microphone, { mimeType: formats.find((format) => MediaRecorder.isTypeSupported(format)) });
  const pieces: Blob[] = [];
  const ended = new Promise((resolve) => recorder.addEventListener('stop', resolve));
  recorder.addEventListener('dataavailable', ({ data }) => pieces.push(data));
  const meter = openMeter(microphone);
  recorder.start();
  const startedAt = performance.now();

  const end = () => {
    const milliseconds = performance.now() - startedAt;
    if (recorder.state !== 'inactive') recorder.stop();
    for (const track of microphone.getTracks()) track.stop();
    meter.close();
    return milliseconds;
  };
  return {
    async stop() {
      const milliseconds = end();
      await ended;
      return { sound: new Blob(pieces, { type: recorder.mimeType }), milliseconds };
    },
    discard: () => void end(),
    loudness: meter.loudness,
  };
}

function openMeter(microphone: MediaStream) {
  const context = new AudioContext();
  const analyser = context.createAnalyser();
  analyser.fftSize = 1024;
  context.createMediaStreamSource(microphone).connect(analyser);
  const samples = new Float32Array(analyser.fftSize);
  return {
    loudness: () => {
      analyser.getFloatTimeDomainData(samples);
      return Math.sqrt(samples.reduce((sum, sample) => sum + sample * sample, 0) / samples.length);
    },
    close: () => void context.close(),
  };
}
