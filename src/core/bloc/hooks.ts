import { useCallback, useEffect, useLayoutEffect, useRef, useState, useSyncExternalStore } from 'react';
import type { Cubit } from './Bloc';

/** A bloc (or controller with `close`) that lives as long as the page that calls this. */
export function useOwned<T extends object>(create: () => T): T {
  const [owned, setOwned] = useState(create);
  const isFirst = useRef(true);
  useEffect(() => {
    // A hot reload runs effects anew: what the old one closed needs a successor.
    if (!isFirst.current && 'isClosed' in owned && owned.isClosed) setOwned(create());
    isFirst.current = false;
    return () => {
      if ('close' in owned && typeof owned.close === 'function') (owned.close as () => void)();
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the page makes its bloc once
  }, [owned]);
  return owned;
}

/** The current state; the component renders again with each new one. */
export function useBlocState<S>(bloc: Cubit<S>): S {
  const subscribe = useCallback((notify: () => void) => bloc.listen(notify), [bloc]);
  return useSyncExternalStore(subscribe, () => bloc.state);
}

/** Runs once for every emitted state: the place for toasts, navigation and dialogs, which must never hang on rendering. */
export function useBlocListener<S>(bloc: Cubit<S>, listener: (state: S) => void): void {
  const latest = useRef(listener);
  const heard = useRef({ bloc, state: bloc.state });
  useLayoutEffect(() => {
    latest.current = listener;
  });
  useLayoutEffect(() => {
    const hear = (state: S) => {
      heard.current = { bloc, state };
      latest.current(state);
    };
    // A page that loads lazily may appear a while after it was rendered; its first answer can be there by then.
    if (heard.current.bloc === bloc && heard.current.state !== bloc.state) hear(bloc.state);
    return bloc.listen(hear);
  }, [bloc]);
}
