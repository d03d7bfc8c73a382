import { action, computed, makeObservable, observable } from 'mobx';

const wholeMinute = 60;

/** The minute between two SMS codes. It goes by the clock, so a phone that slept has not stood still. */
export class CountdownController {
  /** 60 until it starts, 0 once it has ended. */
  seconds = wholeMinute;
  /** 0 before the first start. */
  endsAt = 0;
  #timer: ReturnType<typeof setInterval> | undefined;

  constructor({ startsAtOnce = false } = {}) {
    makeObservable(this, { seconds: observable, endsAt: observable, isRunning: computed, restart: action, show: action });
    if (startsAtOnce) this.restart();
  }

  get isRunning(): boolean {
    return this.endsAt > 0 && this.seconds > 0;
  }

  restart(): void {
    this.close();
    this.endsAt = Date.now() + wholeMinute * 1000;
    this.show(wholeMinute);
    this.#timer = setInterval(() => {
      const left = Math.max(0, Math.round((this.endsAt - Date.now()) / 1000));
      if (left === 0) this.close();
      this.show(left);
    }, 1000);
  }

  /** Ends the wait at once, when no message went out after all. */
  stop(): void {
    this.close();
    this.show(0);
  }

  close(): void {
    clearInterval(this.#timer);
  }

  show(seconds: number): void {
    this.seconds = seconds;
  }
}
