import { action, makeObservable, observable } from 'mobx';
import { logger } from '@/core/log/logger';
import { onAppState } from '@/platform/appState';

/** Plays voices, one at a time in the whole app. */
class ChatPlayer {
  /** The address of the voice that is playing, or about to; empty when none is. */
  nowPlaying = '';
  #audio: HTMLAudioElement | undefined;

  constructor() {
    makeObservable<this, 'setNowPlaying'>(this, { nowPlaying: observable, setNowPlaying: action });
    onAppState((isActive) => void (!isActive && this.stop()));
  }

  get isPlaying(): boolean {
    return this.nowPlaying !== '';
  }

  async play(url: string): Promise<void> {
    this.stop();
    const audio = (this.#audio = new Audio());
    this.setNowPlaying(url);
    try {
      const voice = await loadVoice(url);
      if (this.#audio !== audio) return;
      audio.addEventListener('ended', () => this.#audio === audio && this.stop());
      audio.src = URL.createObjectURL(voice);
      await audio.play();
    } catch (error) {
      if (this.#audio !== audio) return;
      logger.error(error);
      this.stop();
    }
  }

  stop(): void {
    if (this.#audio) {
      this.#audio.pause();
      URL.revokeObjectURL(this.#audio.src);
      this.#audio = undefined;
    }
    this.setNowPlaying('');
  }

  private setNowPlaying(url: string): void {
    this.nowPlaying = url;
  }
}

/** Keeps what it has downloaded, each voice under its whole address. */
async function loadVoice(url: string): Promise<Blob> {
  const store = await caches.open('audio');
  const held = await store.match(url);
  if (held) return held.blob();
  const answer = await fetch(url);
  if (answer.status !== 200) throw new Error(`a voice answers with ${answer.status}`);
  const voice = await answer.blob();
  // A full disk must not keep the voice from being heard.
  await store.put(url, new Response(voice)).catch((error: unknown) => logger.warning(error));
  return voice;
}

export const chatPlayer = new ChatPlayer();
