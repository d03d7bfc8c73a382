type Listener<S> = (state: S) => void;

/** State that is emitted from inside and watched from outside; the base of blocs, and all that a cubit needs. */
export abstract class Cubit<S> {
  #state: S;
  #closed = false;
  readonly #listeners = new Set<Listener<S>>();

  constructor(initial: S) {
    this.#state = initial;
  }

  get state(): S {
    return this.#state;
  }

  get isClosed(): boolean {
    return this.#closed;
  }

  /** Every state that differs from the current one reaches each listener once. After `close` it reaches nobody. */
  protected emit(state: S): void {
    if (this.#closed || this.isSame(this.#state, state)) return;
    this.#state = state;
    for (const listener of [...this.#listeners]) listener(state);
  }

  /** States compare by identity; a bloc whose states are values overrides this. */
  protected isSame(current: S, next: S): boolean {
    return Object.is(current, next);
  }

  listen(listener: Listener<S>): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  close(): void {
    this.#closed = true;
    this.#listeners.clear();
  }
}

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- an event class may take any arguments
type EventClass<E> = abstract new (...args: any[]) => E;

/**
 * A cubit that is driven by events. Handlers are registered by event class in the constructor:
 *
 *     this.on(LoadEvent, async (event) => this.emit({ ...this.state, status: PageCommonStatus.loading }));
 */
export abstract class Bloc<E extends object, S> extends Cubit<S> {
  readonly #handlers: { type: EventClass<E>; handle: (event: never) => unknown }[] = [];

  protected on<T extends E>(type: EventClass<T>, handle: (event: T) => unknown): void {
    this.#handlers.push({ type, handle });
  }

  /** Resolves when the handlers are done, for a pull-to-refresh or a test. An event for a closed bloc is dropped. */
  async add(event: E): Promise<void> {
    if (this.isClosed) return;
    const concerned = this.#handlers.filter(({ type }) => event instanceof type);
    await Promise.all(concerned.map(({ handle }) => handle(event as never)));
  }
}
