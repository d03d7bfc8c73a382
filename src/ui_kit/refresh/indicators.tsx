import './refresh.css';

export type RefreshPhase = 'idle' | 'ready' | 'refreshing' | 'completed' | 'failed';

/** Wordless on purpose: three faint dots from the moment that letting go refreshes, a mark when that failed. */
export function RefreshHeader({ phase }: { phase: RefreshPhase }) {
  return (
    <div className={phase === 'failed' ? 'refresh-header refresh-header-failed' : 'refresh-header'} data-phase={phase} aria-hidden>
      {phase === 'failed' && (
        <svg width="24" height="24" viewBox="0 0 24 24" fill="currentColor">
          <path d="M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zm1 15h-2v-2h2v2zm0-4h-2V7h2v6z" />
        </svg>
      )}
      {phase !== 'failed' && phase !== 'idle' && (
        <svg width="24" height="24" viewBox="0 0 24 24" fill="currentColor">
          <path d="M6 10a2 2 0 1 0 0 4 2 2 0 0 0 0-4zm6 0a2 2 0 1 0 0 4 2 2 0 0 0 0-4zm6 0a2 2 0 1 0 0 4 2 2 0 0 0 0-4z" />
        </svg>
      )}
    </div>
  );
}

const spokes = [0, 1, 2, 3, 4, 5, 6, 7];

/** Keeps its place at the end of the list whether or not more is loading. */
export function RefreshFooter({ isLoading }: { isLoading: boolean }) {
  return (
    <div className="refresh-footer" aria-busy={isLoading}>
      {isLoading && (
        <svg className="refresh-spinner" viewBox="0 0 20 20" stroke="currentColor" strokeWidth="2" strokeLinecap="round" aria-label="加载中">
          {spokes.map((spoke) => (
            <path key={spoke} d="M10 1.5v4" opacity={0.2 + spoke * 0.11} transform={`rotate(${spoke * 45} 10 10)`} />
          ))}
        </svg>
      )}
    </div>
  );
}
