import { observer } from 'mobx-react-lite';
import { overlay } from './Overlay';
import './overlay.css';

export const OverlayView = observer(function OverlayView() {
  const loading = overlay.loadings.at(-1);
  const { toast } = overlay;
  return (
    <>
      {loading && (
        <div className="overlay overlay-blocking">
          <div className="overlay-box" role="status">
            <span className="overlay-spinner" />
            {loading.text}
          </div>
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
