import './overlay.css';

interface Props {
  text?: string;
  /** Stays away while the wait is short. */
  isLate?: boolean;
}

/** The look of waiting, in the middle of the element that it stands in. */
export function LoadingBox({ text = '加载中...', isLate = false }: Props) {
  return (
    <div className={isLate ? 'loading-box loading-box-late' : 'loading-box'}>
      <div className="overlay-box" role="status">
        <span className="overlay-spinner" />
        {text}
      </div>
    </div>
  );
}
