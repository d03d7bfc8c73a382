export { overlay, type Loading } from './Overlay';
export { OverlayView } from './OverlayView';
