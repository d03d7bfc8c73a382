import type { CSSProperties } from 'react';
import type { Size } from './size';

export class CommonTextStyle {
  /** What isn't given is inherited. */
  static commonStyle(color: string, { fontSize, fontWeight }: { fontSize?: Size; fontWeight?: number } = {}): CSSProperties {
    return { color, fontSize, fontWeight };
  }

  static titleTextStyle(): CSSProperties {
    return CommonTextStyle.commonStyle('#333333', { fontSize: 16 });
  }

  static subTitleTextStyle(): CSSProperties {
    return CommonTextStyle.commonStyle('#666666', { fontSize: 14 });
  }

  static cancelTextStyle(): CSSProperties {
    return CommonTextStyle.commonStyle('#999999', { fontSize: 16 });
  }

  static buttonTextStyle(): CSSProperties {
    return CommonTextStyle.commonStyle('#1AB370', { fontSize: 16 });
  }

  static numberTextStyle(): CSSProperties {
    return CommonTextStyle.commonStyle('#1890FF', { fontSize: 14 });
  }

  static tipTextStyle(): CSSProperties {
    return CommonTextStyle.commonStyle('#333333', { fontSize: 14, fontWeight: 700 });
  }
}
