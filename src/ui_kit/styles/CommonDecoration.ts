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
    const { borderColor = '#fff', borderWidth = '0.5px', color = '#fff', image, radius = 8 } = options;
    return {
      backgroundColor: color,
      ...(image && { backgroundImage: image, backgroundPosition: 'center', backgroundRepeat: 'no-repeat', backgroundSize: 'cover' }),
      border: `${length(borderWidth)} solid ${borderColor}`,
      borderRadius: length(radius),
    };
  }

  /** The pill of a chosen option. */
  static buttonSelectedBorder(): CSSProperties {
    return CommonDecoration.containerDecoration({ borderColor: 'var(--green)', radius: 22 });
  }

  static buttonUnselectedBorder(): CSSProperties {
    return CommonDecoration.containerDecoration({ borderColor: 'var(--outline)', radius: 22 });
  }

  /** An orange tag that sticks out from a card's left edge. */
  static borderDecoration(topRight: Size, bottomRight: Size): CSSProperties {
    return {
      ...CommonDecoration.containerDecoration({ color: 'var(--orange)' }),
      borderRadius: `0 ${length(topRight)} ${length(bottomRight)} 0`,
    };
  }
}
