import { observer } from 'mobx-react-lite';
import { memo, useEffect, useLayoutEffect, useRef, type ReactNode } from 'react';
import type { AppNavigator, Route } from './AppNavigator';
import { textFields } from './openWhenCalm';
import { RouteContext } from './RouteContext';
import { RouteNote } from './RouteNote';
import './navigation.css';

interface Props {
  navigator: AppNavigator;
  /** Put around each page, for instance to catch its errors. */
  frame: (page: ReactNode) => ReactNode;
}

/** Draws the stack. Opening or closing a page renders that page alone. */
export const NavigatorView = observer(function NavigatorView({ navigator, frame }: Props) {
  const { routes, top, topPage } = navigator;
  const coveredBelow = topPage ? routes.indexOf(topPage) : 0;
  return routes.map((route, index) => (
    <RouteView
      key={route.id}
      route={route}
      isFirst={index === 0}
      isLeaving={route.isLeaving}
      isCovered={index < coveredBelow}
      isActive={route === top}
      frame={frame}
    />
  ));
});

/** Whoever works with the keys gets back to it. A row that was swiped aside would open again with its button. */
const openers = 'button:not(.adm-swipe-action-actions *)';

interface RouteProps {
  route: Route;
  isFirst: boolean;
  isLeaving: boolean;
  isCovered: boolean;
  isActive: boolean;
  frame: Props['frame'];
}

const RouteView = memo(function RouteView({ route, isFirst, isLeaving, isCovered, isActive, frame }: RouteProps) {
  const element = useRef<HTMLDivElement>(null);
  const opener = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    // A keyboard left open by the page below would cover the new one.
    const below = document.activeElement;
    if (!(below instanceof HTMLElement) || element.current?.contains(below)) return;
    below.blur();
    if (below.matches(openers)) opener.current = below;
  }, []);
  useEffect(() => {
    const { activeElement } = document;
    const isNowhere = activeElement === document.body || element.current!.contains(activeElement);
    if (isLeaving && isNowhere) opener.current?.focus({ preventScroll: true });
  }, [isLeaving]);
  const onTapOutside = () => {
    const { closesOnTapOutside = !element.current!.querySelector(textFields) } = route;
    if (closesOnTapOutside) route.close();
  };
  return (
    <RouteContext value={route}>
      <div
        ref={element}
        className={route.isDialog ? 'route route-dialog' : 'route route-page'}
        data-first={isFirst}
        data-leaving={isLeaving && !isCovered}
        data-covered={isCovered}
        inert={!isActive}
        aria-hidden={isLeaving || undefined}
        {...(route.isDialog && { role: 'dialog', 'aria-modal': true })}
      >
        {route.isDialog && <div className="route-barrier" onClick={onTapOutside} />}
        <RouteContent route={route} frame={frame} />
        {route.isDialog && <RouteNote />}
      </div>
    </RouteContext>
  );
});

/** The page itself doesn't render again when it is covered or uncovered. */
const RouteContent = memo(function RouteContent({ route, frame }: Pick<RouteProps, 'route' | 'frame'>) {
  return frame(route.build(route));
});
