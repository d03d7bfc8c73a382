export { nav, AppNavigator, type Route } from './AppNavigator';
export { askThenOpen } from './askThenOpen';
export { isCalm, openWhenCalm } from './openWhenCalm';
export { useBackHandler, useRoute } from './RouteContext';
export { lazyPage, type RouteTable } from './routeTable';
