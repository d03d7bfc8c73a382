/*
 * Decodes a sound with the browser and encodes it as an MP3 held in memory.
 */
import { registerMp3Encoder } from '@mediabunny/mp3-encoder';
import { AudioBufferSource, BufferTarget, Mp3OutputFormat, Output } from 'mediabunny';

const sampleRate = 44_100;
const bitrate = 128_000;

registerMp3Encoder();

/** Fails when the sound can't be read. */
export async function convertToMp3(sound: File, name: string): Promise<File> {
  // The context serves only for decoding: its length of one frame doesn't shorten the result,
  // which comes resampled to its rate.
  const heard = await new OfflineAudioContext({ length: 1, sampleRate }).decodeAudioData(await sound.arrayBuffer());
  const target = new BufferTarget();
  const output = new Output({ format: new Mp3OutputFormat(), target });
  const source = new AudioBufferSource({ codec: 'mp3', bitrate });
  output.addAudioTrack(source);
  await output.start();
  await source.add(heard);
  // The target has its buffer only after this.
  await output.finalize();
  return new File([target.buffer!], name, { type: 'audio/mpeg' });
}
