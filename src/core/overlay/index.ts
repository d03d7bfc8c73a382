export { overlay, type Loading } from './Overlay';
export { LoadingBox } from './LoadingBox';
export { OverlayView } from './OverlayView';
