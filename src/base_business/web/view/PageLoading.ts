import { action, makeObservable, observable } from 'mobx';

const longestMs = 60_000;

/** Whether a web page is loading. One that never ends is shown after a minute, as far as it came. */
export class PageLoading {
  isOn = false;
  #limit: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    makeObservable(this, { isOn: observable, set: action });
  }

  start = (): void => {
    this.end();
    this.set(true);
    this.#limit = setTimeout(this.end, longestMs);
  };

  end = (): void => {
    clearTimeout(this.#limit);
    this.set(false);
  };

  set(isOn: boolean): void {
    this.isOn = isOn;
  }
}
