import { action, makeObservable, observable, observableShallow, reaction } from 'mobx';
import { nav } from '../navigation';

export interface Loading {
  text: string;
  /** Closes this indicator only; one that was replaced or has timed out stays closed. */
  close: () => void;
}

interface LoadingOptions {
  /** For work that is certain to end, such as requests: what the doctor has sent must not change on the way. */
  untilClosed?: boolean;
}

interface Toast {
  id: number;
  text: string;
  background?: string;
}

/** Where a finger was, in pixels of the window. */
export interface Spot {
  x: number;
  y: number;
}

const longestLoadingMs = 60_000;
const toastMs = 2000;
/** How far from the first half of a double tap the second one may come, in each direction. */
export const doubleTapReach = 48;
/** The second half of a double tap comes within this time. Builds for tests have it shorter until something is tapped twice. */
export const doubleTapMs = (): number => Number(import.meta.env.VITE_DOUBLE_TAP_MS ?? 350);

/** The loading indicator and the toast, above every page and dialog. */
class Overlay {
  loadings: Loading[] = [];
  toast: Toast | undefined;
  isSettling = false;
  /** On the clock of events. */
  settledAt = 0;
  /** When nothing but the surroundings of a tap is held; also for taps that come late. */
  heldSpot: Spot | undefined;
  lastTap: (Spot & { at: number }) | undefined;
  #toastTimer: ReturnType<typeof setTimeout> | undefined;
  #settlingTimer: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    makeObservable(this, {
      loadings: observableShallow,
      toast: observable,
      isSettling: observable,
      heldSpot: observable,
      add: action,
      remove: action,
      setToast: action,
      hold: action,
      setSettling: action,
    });
    nav.isBlocked = () => this.loadings.length > 0;
    reaction(
      () => nav.top,
      (top, former) => {
        // Below a dialog that a tap has closed all stands where it stood: the next tap, elsewhere, is meant.
        const isClosedByTap = !!former?.isDialog && !top?.isDialog && !!this.lastTap && performance.now() - this.lastTap.at < doubleTapMs();
        this.settle(isClosedByTap ? this.lastTap : undefined);
      },
    );
  }

  /** Taps do nothing now, so that what they start is started once. */
  get isHolding(): boolean {
    return this.loadings.length > 0 || this.isSettling;
  }

  holdsAt({ x, y }: Spot): boolean {
    return !this.heldSpot || (Math.abs(x - this.heldSpot.x) <= doubleTapReach && Math.abs(y - this.heldSpot.y) <= doubleTapReach);
  }

  /**
   * Lets nothing be tapped for a moment: the second half of a double tap isn't meant for what has just come into view. This
   * happens by itself when a page, dialog or indicator comes or goes; call it where something else changes under the finger.
   */
  settle(spot?: Spot): void {
    clearTimeout(this.#settlingTimer);
    const isHeldWhole = this.isSettling && !this.heldSpot;
    this.hold(isHeldWhole ? undefined : spot);
    this.settledAt = performance.now() + doubleTapMs();
    this.#settlingTimer = setTimeout(() => this.setSettling(false), doubleTapMs());
  }

  /** Blocks the screen until it is closed, by default at most a minute: nobody waits for ever. */
  showLoading(text = '加载中...', { untilClosed = false }: LoadingOptions = {}): Loading {
    const loading: Loading = {
      text,
      close: () => {
        clearTimeout(limit);
        this.remove(loading);
      },
    };
    const limit = untilClosed ? undefined : setTimeout(loading.close, longestLoadingMs);
    this.add(loading);
    return loading;
  }

  /** Blocks the screen while that is under way. */
  async during<T>(work: Promise<T>, text?: string, options?: LoadingOptions): Promise<T> {
    const loading = this.showLoading(text, options);
    try {
      return await work;
    } finally {
      loading.close();
    }
  }

  showToast(text: string, { background }: { background?: string } = {}): void {
    if (!text) return;
    clearTimeout(this.#toastTimer);
    this.setToast({ id: (this.toast?.id ?? 0) + 1, text, background });
    this.#toastTimer = setTimeout(() => this.setToast(undefined), toastMs);
  }

  /** The loading indicator when one is showing, else the topmost dialog. */
  closeTop(): void {
    const loading = this.loadings.at(-1);
    if (loading) loading.close();
    else if (nav.top?.isDialog) nav.top.close();
  }

  add(loading: Loading): void {
    this.loadings.push(loading);
  }

  remove(loading: Loading): void {
    if (!this.loadings.includes(loading)) return;
    this.loadings = this.loadings.filter((other) => other !== loading);
    this.settle();
  }

  setToast(toast: Toast | undefined): void {
    this.toast = toast;
  }

  hold(spot: Spot | undefined): void {
    this.heldSpot = spot;
    this.isSettling = true;
  }

  setSettling(isSettling: boolean): void {
    this.isSettling = isSettling;
  }
}

export const overlay = new Overlay();
