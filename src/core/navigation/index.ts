export { nav, AppNavigator, type Route } from './AppNavigator';
export { isCalm, openWhenCalm } from './openWhenCalm';
export { useBackHandler, useRoute } from './RouteContext';
export { RouteNote } from './RouteNote';
export { lazyPage, type RouteTable } from './routeTable';
