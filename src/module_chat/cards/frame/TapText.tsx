import { CommonWidget } from '@/base_business/CommonWidget';

/** A link inside the text of a card. */
export function TapText({ children, color = '#1AB370', onTap }: { children: string; color?: string; onTap: () => void }) {
  return (
    <button type="button" className="tap-text" style={CommonWidget.tapTextStyle(true, color)} onClick={() => onTap()}>
      {children}
    </button>
  );
}
