/*
 * Draws the state of `overlay` above the pages: a shield that catches taps, the latest loading
 * indicator and the toast. It changes nothing there itself; as an observer it renders again when
 * that state does.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, type CSSProperties, type MouseEvent } from 'react';
import { createPortal } from 'react-dom';
import { holdKeys } from './holdKeys';
import { LoadingBox } from './LoadingBox';
import { doubleTapReach as reach, overlay, type Spot } from './Overlay';
import './overlay.css';

/** A tap that does nothing must not close the keyboard of what has just come, such as a dialog that asks for a password. */
const keepFocus = (event: MouseEvent) => event.preventDefault();

/**
 * A spot at x 100, y 200 gives a square of 96 pixels with its left edge at 52 and its top at 152.
 */
const around = (spot: Spot | undefined): CSSProperties | undefined =>
  spot && { inset: `${spot.y - reach}px auto auto ${spot.x - reach}px`, width: 2 * reach, height: 2 * reach };

export const OverlayView = observer(function OverlayView() {
  const loading = overlay.loadings.at(-1);
  const { toast } = overlay;
  // `holdKeys` returns its own clean-up, so the window listeners go when this unmounts.
  useEffect(holdKeys, []);
  // While something loads the spot is ignored. A new toast id makes a new element, even for the
  // same text.
  return (
    <>
      {overlay.isHolding && createPortal(<div className="overlay-shield" style={loading ? undefined : around(overlay.heldSpot)} onMouseDown={keepFocus} />, document.body)}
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
