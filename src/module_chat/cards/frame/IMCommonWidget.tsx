import type { ReactElement, ReactNode } from 'react';
import './frame.css';

export class IMCommonWidget {
  /** The head of a card that shows some content. */
  static imTopBackground(child: ReactNode, { alignment = 'center' }: { alignment?: 'left' | 'center' } = {}): ReactElement {
    return (
      <div className="card-top" style={{ justifyContent: alignment }}>
        {child}
      </div>
    );
  }

  /** Stands before the title of a section. */
  static imCommonLeftIcon(): ReactElement {
    return <span className="card-section-mark" />;
  }
}
