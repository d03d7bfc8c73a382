import type { CSSProperties } from 'react';
import { length, type Size } from './size';

export class WidgetBgDecorationTool {
  static bgRadius(color: string, radius: Size): CSSProperties {
    return { background: color, borderRadius: length(radius) };
  }

  static bgRadiusOnlyTop(horizontal: Size, vertical: Size, color: string): CSSProperties {
    const [h, v] = [length(horizontal), length(vertical)];
    return { background: color, borderRadius: `${h} ${h} 0 0 / ${v} ${v} 0 0` };
  }

  /** `shadows` are CSS shadows, `0 2px 8px #0000001A`. */
  static bgRadiusOnlyTopWithShadow(horizontal: Size, vertical: Size, shadows: string[]): CSSProperties {
    return { ...WidgetBgDecorationTool.bgRadiusOnlyTop(horizontal, vertical, '#fff'), boxShadow: shadows.join(', ') };
  }

  /** The dark half of a pay button, with the amount. */
  static bgRadiusOnlyLeft(): CSSProperties {
    return { background: 'var(--text)', borderRadius: 'var(--pill) 0 0 var(--pill)' };
  }

  /** The orange half of a pay button, with the action. */
  static bgRadiusOnlyRight(): CSSProperties {
    return { background: 'var(--orange)', borderRadius: '0 var(--pill) var(--pill) 0' };
  }
}
