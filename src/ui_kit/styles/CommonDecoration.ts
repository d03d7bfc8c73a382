import type { CSSProperties } from 'react';
import { length, type Size } from './size';

interface ContainerOptions {
  borderColor?: string;
  borderWidth?: Size;
  color?: string;
  /** A CSS image, as `WidgetImage.assetImage` gives it. */
  image?: string;
  radius?: Size;
}

export class CommonDecoration {
  /** A white card with round corners unless told otherwise. */
  static containerDecoration(options: ContainerOptions = {}): CSSProperties {
    const { borderColor = '#FFFFFF', borderWidth = 0.5, color = '#FFFFFF', image, radius = 8 } = options;
    return {
      backgroundColor: color,
      ...(image && { backgroundImage: image, backgroundPosition: 'center', backgroundRepeat: 'no-repeat', backgroundSize: 'cover' }),
      border: `${length(borderWidth)} solid ${borderColor}`,
      borderRadius: radius,
    };
  }

  /** The pill of a chosen option. */
  static buttonSelectedBorder(): CSSProperties {
    return CommonDecoration.containerDecoration({ borderColor: '#1AB370', radius: 22 });
  }

  static buttonUnselectedBorder(): CSSProperties {
    return CommonDecoration.containerDecoration({ borderColor: '#E5E5E5', radius: 22 });
  }

  /** An orange tag that sticks out from a card's left edge. */
  static borderDecoration(topRight: Size, bottomRight: Size): CSSProperties {
    return {
      ...CommonDecoration.containerDecoration({ color: '#FF8200' }),
      borderRadius: `0 ${length(topRight)} ${length(bottomRight)} 0`,
    };
  }
}
