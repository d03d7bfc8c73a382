import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { createPortal } from 'react-dom';
import { holdKeys } from './holdKeys';
import { LoadingBox } from './LoadingBox';
import { overlay } from './Overlay';
import './overlay.css';

export const OverlayView = observer(function OverlayView() {
  const loading = overlay.loadings.at(-1);
  const { toast } = overlay;
  useEffect(holdKeys, []);
  return (
    <>
      {overlay.isHolding && createPortal(<div className="overlay-shield" />, document.body)}
      {loading && (
        <div className="overlay">
          <LoadingBox text={loading.text} />
        </div>
      )}
      {toast && (
        <div className="overlay" key={toast.id}>
          <div className="overlay-box overlay-toast" role="alert" style={{ background: toast.background }}>
            {toast.text}
          </div>
        </div>
      )}
    </>
  );
});
