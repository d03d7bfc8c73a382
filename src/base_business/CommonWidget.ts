import type { CSSProperties } from 'react';
import { ConfigGlobal } from '@/core/config';
import { W } from '@/core/screen';
import { isAndroid } from '@/platform/platform';

export class CommonWidget {
  /** The look of a text that can be tapped. */
  static tapTextStyle(underline: boolean, color: string): CSSProperties {
    const textDecorationLine = underline ? 'underline' : 'none';
    // These phones draw the line through the feet of the characters, so the characters are lifted off it.
    if (isAndroid && ConfigGlobal.deviceData.brand === 'realme') {
      return { color: 'transparent', textShadow: `0 calc(-1 * ${W(2)}) 0 ${color}`, textDecorationLine, textDecorationColor: color };
    }
    return { color, textDecorationLine };
  }
}
