export { nav, AppNavigator, type Route } from './AppNavigator';
export { useBackHandler, useRoute } from './RouteContext';
export { lazyPage, type RouteTable } from './routeTable';
