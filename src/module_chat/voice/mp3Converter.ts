import type { FFmpeg } from '@ffmpeg/ffmpeg';

let converter: Promise<FFmpeg> | undefined;

/** Loads the converter, which is large, ahead of its use. It works in a worker of its own. */
export function loadConverter(): Promise<FFmpeg> {
  converter ??= open().catch((error: unknown) => {
    converter = undefined;
    throw error;
  });
  return converter;
}

async function open(): Promise<FFmpeg> {
  const [{ FFmpeg }, core, wasm] = await Promise.all([
    import('@ffmpeg/ffmpeg'),
    import('@ffmpeg/core?url'),
    import('@ffmpeg/core/wasm?url'),
  ]);
  const ffmpeg = new FFmpeg();
  const addressOf = (path: string) => new URL(path, location.href).href;
  await ffmpeg.load({ coreURL: addressOf(core.default), wasmURL: addressOf(wasm.default) });
  return ffmpeg;
}

/** Fails when the sound can't be read. */
export async function convertToMp3(sound: File, name: string): Promise<File> {
  const ffmpeg = await loadConverter();
  try {
    await ffmpeg.writeFile(sound.name, new Uint8Array(await sound.arrayBuffer()));
    const exitCode = await ffmpeg.exec(['-i', sound.name, name]);
    if (exitCode !== 0) throw new Error(`the conversion ended with ${exitCode}`);
    const bytes = (await ffmpeg.readFile(name)) as Uint8Array<ArrayBuffer>;
    await Promise.all([ffmpeg.deleteFile(sound.name), ffmpeg.deleteFile(name)]);
    return new File([bytes], name, { type: 'audio/mpeg' });
  } catch (error) {
    // Whatever state it is in, the next voice gets a fresh one.
    converter = undefined;
    ffmpeg.terminate();
    throw error;
  }
}
