import './overlay.css';

/** The look of waiting, in the middle of the element that it stands in. */
export function LoadingBox({ text = '加载中...' }: { text?: string }) {
  return (
    <div className="loading-box">
      <div className="overlay-box" role="status">
        <span className="overlay-spinner" />
        {text}
      </div>
    </div>
  );
}
