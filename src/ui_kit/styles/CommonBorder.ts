import type { CSSProperties } from 'react';
import { R, W } from '@/core/screen';

export class CommonBorder {
  /** The outline of a boxed input field. */
  static outLineBorder({ borderColor = 'var(--outline)' } = {}): CSSProperties {
    return { border: `${W(0.5)} solid ${borderColor}`, borderRadius: R(4) };
  }
}
