interface Visit {
  id: number;
  url: string;
}

/**
 * Where a web view in a browser has been. The frame's own history can't serve: a browser mixes it with that of the whole
 * tab, and the back key would then move the web page instead of asking the app.
 */
export class FrameHistory {
  readonly #visits: Visit[] = [];
  #lastId = 0;

  get current(): Visit | undefined {
    return this.#visits.at(-1);
  }

  get canGoBack(): boolean {
    return this.#visits.length > 1;
  }

  visit(url: string, replaces = false): void {
    if (replaces) this.#visits.pop();
    this.#visits.push({ id: ++this.#lastId, url });
  }

  /** The page stands at another address than the one that was asked for, after a redirect for instance. */
  moveTo(url: string): void {
    if (this.current) this.current.url = url;
  }

  goBack(): void {
    if (!this.canGoBack) return;
    this.#visits.pop();
    // A frame of its own for each visit, the same address included.
    this.current!.id = ++this.#lastId;
  }
}
