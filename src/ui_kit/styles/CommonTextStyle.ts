/*
 * Makes inline React styles for text: the named styles hand a colour variable and a design size to
 * `commonStyle`, and `tipTextStyle` adds a weight.
 */
import type { CSSProperties } from 'react';
import { lengthIfGiven, type Size } from './size';

export class CommonTextStyle {
  /** What isn't given is inherited. */
  static commonStyle(color: string, { fontSize, fontWeight }: { fontSize?: Size; fontWeight?: number } = {}): CSSProperties {
    // An omitted size or weight stays `undefined`, which React leaves out of the style. A 16 grows
    // with the screen through `W`, while '16px' stays as it is.
    return { color, fontSize: lengthIfGiven(fontSize), fontWeight };
  }

  static titleTextStyle(): CSSProperties {
    return CommonTextStyle.commonStyle('var(--text)', { fontSize: 16 });
  }

  static subTitleTextStyle(): CSSProperties {
    return CommonTextStyle.commonStyle('var(--text-soft)', { fontSize: 14 });
  }

  static cancelTextStyle(): CSSProperties {
    return CommonTextStyle.commonStyle('var(--text-faint)', { fontSize: 16 });
  }

  static buttonTextStyle(): CSSProperties {
    return CommonTextStyle.commonStyle('var(--green)', { fontSize: 16 });
  }

  static numberTextStyle(): CSSProperties {
    return CommonTextStyle.commonStyle('var(--blue)', { fontSize: 14 });
  }

  static tipTextStyle(): CSSProperties {
    return CommonTextStyle.commonStyle('var(--text)', { fontSize: 14, fontWeight: 700 });
  }
}
