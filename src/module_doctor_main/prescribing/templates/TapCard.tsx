import type { ReactNode } from 'react';

/** A white card; a button where a tap does something. */
export function TapCard({ className, onTap, children }: { className: string; onTap?: () => void; children: ReactNode }) {
  if (!onTap) return <article className={className}>{children}</article>;
  return (
    <button type="button" className={className} onClick={onTap}>
      {children}
    </button>
  );
}
