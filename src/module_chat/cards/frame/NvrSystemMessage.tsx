import type { CSSProperties, ReactElement, ReactNode } from 'react';
import { CommonWidget } from '@/base_business/CommonWidget';
import { R } from '@/core/screen';
import { WidgetImage, WidgetSmall } from '@/ui_kit';
import './frame.css';

/** What the room itself tells: bubbles in the middle, without a sender. */
export class NvrSystemMessage {
  static decoration(color: string): CSSProperties {
    return WidgetSmall.bgRadius(color, R(4));
  }

  /** Green, with a white icon; a `TapText` in it is white as well. */
  static systemMessageTip(icon: string, spans: ReactNode): ReactElement {
    return (
      <div className="centred-card">
        <p className="bubble system-tip" style={{ ...NvrSystemMessage.decoration('var(--green)'), ...CommonWidget.tapTextStyle(false, '#fff') }}>
          {WidgetImage.asset(icon)}
          <span>{spans}</span>
        </p>
      </div>
    );
  }

  static systemMessageSendByUser(text: ReactNode): ReactElement {
    return (
      <div className="centred-card">
        <div className="bubble system-notice" style={NvrSystemMessage.decoration('#8585851A')}>
          <div className="system-notice-text">{text}</div>
        </div>
      </div>
    );
  }

  static systemServiceEndMessage(): ReactElement {
    return NvrSystemMessage.systemMessageSendByUser('您已结束了本次服务');
  }
}
