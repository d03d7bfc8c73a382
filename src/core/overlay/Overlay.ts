import { action, makeObservable, observable, observableShallow } from 'mobx';
import { nav } from '../navigation';

export interface Loading {
  text: string;
  /** Closes this indicator only; one that was replaced or has timed out stays closed. */
  close: () => void;
}

interface Toast {
  id: number;
  text: string;
  background?: string;
}

const longestLoadingMs = 60_000;
const toastMs = 2000;

/** The loading indicator and the toast, above every page and dialog. */
class Overlay {
  loadings: Loading[] = [];
  toast: Toast | undefined;
  #toastTimer: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    makeObservable(this, {
      loadings: observableShallow,
      toast: observable,
      add: action,
      remove: action,
      setToast: action,
    });
    nav.isBlocked = () => this.loadings.length > 0;
  }

  /** Blocks the screen until it is closed, at most a minute: nobody waits for ever. */
  showLoading(text = '加载中...'): Loading {
    const loading: Loading = {
      text,
      close: () => {
        clearTimeout(limit);
        this.remove(loading);
      },
    };
    const limit = setTimeout(loading.close, longestLoadingMs);
    this.add(loading);
    return loading;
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
    this.loadings = this.loadings.filter((other) => other !== loading);
  }

  setToast(toast: Toast | undefined): void {
    this.toast = toast;
  }
}

export const overlay = new Overlay();
