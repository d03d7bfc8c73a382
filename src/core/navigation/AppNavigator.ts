import { action, makeObservable, observable, observableRef, observableShallow, runInAction } from 'mobx';
import type { ReactNode } from 'react';

interface RouteOptions {
  name: string;
  arguments?: unknown;
  /** A dialog leaves the page below it in sight. */
  isDialog?: boolean;
  /** The dialog closes on a tap beside it. Unless told, one with a text field doesn't: a slip would cost the text. */
  closesOnTapOutside?: boolean;
  /** The back key closes it. */
  closesOnBack?: boolean;
}

let lastId = 0;

/** One page or dialog on the stack, and the handle that closes exactly this one. */
export class Route<T = unknown> {
  readonly id = ++lastId;
  readonly name: string;
  readonly arguments: unknown;
  readonly isDialog: boolean;
  readonly closesOnTapOutside: boolean | undefined;
  readonly closesOnBack: boolean;
  /** Resolves with the result, or with nothing when the doctor just went back. */
  readonly result: Promise<T | undefined>;
  /** Still drawn while it moves out, but no longer there for anybody. */
  isLeaving = false;
  /** What has to be said of the page as a whole; it stands below its bar. */
  note: ReactNode;
  /** Asked before the back key closes the route; true keeps it open. */
  readonly backHandlers: (() => boolean)[] = [];
  #resolve!: (result: T | undefined) => void;

  constructor(
    private readonly owner: AppNavigator,
    readonly build: (route: Route<T>) => ReactNode,
    options: RouteOptions,
  ) {
    this.name = options.name;
    this.arguments = options.arguments;
    this.isDialog = options.isDialog ?? false;
    this.closesOnTapOutside = options.closesOnTapOutside;
    this.closesOnBack = options.closesOnBack ?? true;
    this.result = new Promise((resolve) => (this.#resolve = resolve));
    makeObservable(this, {
      isLeaving: observable,
      note: observableRef,
      setNote: action,
    });
  }

  get isOpen(): boolean {
    return !this.isLeaving;
  }

  /** Closes this route wherever it stands in the stack; nothing happens when it is closed already. */
  close = (result?: T): void => {
    if (this.isLeaving) return;
    runInAction(() => (this.isLeaving = true));
    this.#resolve(result);
    this.owner.moveOut(this as Route);
  };

  setNote(note: ReactNode): void {
    this.note = note;
  }
}

/** Turns a route name and its arguments into a page; set once by the app. */
export type PageResolver = (name: string, args: unknown) => ReactNode;

/** How long a page takes to come or go; the style sheet uses the same time. */
const transitionMs = 260;
const isStill = () => typeof matchMedia === 'function' && matchMedia('(prefers-reduced-motion: reduce)').matches;

/** The stack of pages and dialogs. Covered pages stay alive with their state. */
export class AppNavigator {
  /** Drawn routes from bottom to top, those that are moving out included. */
  routes: Route[] = [];
  resolvePage: PageResolver = () => null;
  /** Called when the back key finds nothing left to close. */
  onLeaveApp: () => void = () => undefined;
  /** Something holds the whole screen: only a page's own handler still hears the back key. */
  isBlocked: () => boolean = () => false;

  constructor() {
    makeObservable(this, { routes: observableShallow, add: action, drop: action });
  }

  private get open(): Route[] {
    return this.routes.filter((route) => route.isOpen);
  }

  /** The topmost route, dialogs included. */
  get top(): Route | undefined {
    return this.open.at(-1);
  }

  /** The topmost page: its name tells where the doctor is. */
  get topPage(): Route | undefined {
    return this.open.findLast((route) => !route.isDialog);
  }

  /** The page that nothing lies below: for a signed-in doctor mostly the main page. */
  get lowest(): Route | undefined {
    return this.open[0];
  }

  get canGoBack(): boolean {
    return this.open.length > 1;
  }

  /** Opens a named page; resolves with its result when it closes. */
  push<T = unknown>(name: string, args?: unknown): Promise<T | undefined> {
    return this.openNamed<T>(name, args).result;
  }

  /** Like `push`, for an opener that wants to close the page itself. */
  openNamed<T = unknown>(name: string, args?: unknown): Route<T> {
    return this.openPage<T>(() => this.resolvePage(name, args), { name, arguments: args });
  }

  /** Opens a page that has no route name of its own. */
  openPage<T = unknown>(build: (route: Route<T>) => ReactNode, options: RouteOptions = { name: '' }): Route<T> {
    const route = new Route<T>(this, build, options);
    this.add(route as Route);
    return route;
  }

  openDialog<T = unknown>(build: (route: Route<T>) => ReactNode, options: Partial<RouteOptions> = {}): Route<T> {
    return this.openPage(build, { name: '', ...options, isDialog: true });
  }

  /** Puts a named page in the place of an open one (the topmost page when none is given). */
  replace<T = unknown>(name: string, args?: unknown, replaced = this.topPage): Promise<T | undefined> {
    const route = this.openNamed<T>(name, args);
    replaced?.close();
    return route.result;
  }

  /** The named page alone on a new stack. */
  reset(name: string, args?: unknown): void {
    const former = this.open;
    this.openNamed(name, args);
    for (const route of former) route.close();
  }

  /** Closes everything above the topmost page of that name; all but the first page when there is none. */
  popUntil(name: string): void {
    const { open } = this;
    const index = Math.max(0, open.findLastIndex((route) => !route.isDialog && route.name === name));
    for (const route of open.slice(index + 1).reverse()) route.close();
  }

  /** What the back key does: a handler may take it, a route may refuse it, and the last page leads out of the app. */
  back(): void {
    const { top } = this;
    if (top?.backHandlers.toReversed().some((takes) => takes()) || this.isBlocked()) return;
    if (!this.canGoBack) this.onLeaveApp();
    else if (top?.closesOnBack) top.close();
  }

  add(route: Route): void {
    this.routes.push(route);
  }

  drop(route: Route): void {
    this.routes = this.routes.filter((other) => other !== route);
  }

  /** Takes a closed route off the screen once it has moved out. */
  moveOut(route: Route): void {
    setTimeout(() => this.drop(route), isStill() ? 0 : transitionMs);
  }
}

export const nav = new AppNavigator();
