export { Bloc, Cubit } from './Bloc';
export { useBlocListener, useBlocState, useOwned } from './hooks';
