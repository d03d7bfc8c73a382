import { createContext, useContext, useEffect, useRef } from 'react';
import type { Route } from './AppNavigator';

export const RouteContext = createContext<Route | undefined>(undefined);

/** The page or dialog that the calling component stands in: its arguments, and the handle that closes it. */
export function useRoute<T = unknown>(): Route<T> {
  const route = useContext(RouteContext);
  if (!route) throw new Error('useRoute works only inside a page or dialog');
  return route as Route<T>;
}

/** Lets a page take the back key. The handler returns true when it did. */
export function useBackHandler(handler: () => boolean): void {
  const route = useRoute();
  const latest = useRef(handler);
  useEffect(() => {
    latest.current = handler;
  });
  useEffect(() => {
    const call = () => latest.current();
    route.backHandlers.push(call);
    return () => {
      route.backHandlers.splice(route.backHandlers.indexOf(call), 1);
    };
  }, [route]);
}
