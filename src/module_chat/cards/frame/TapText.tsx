import { CommonWidget } from '@/base_business/CommonWidget';

/** A link inside the text of a card. */
export function TapText({ children, color = 'var(--green)', onTap }: { children: string; color?: string; onTap: () => void }) {
  return (
    <button type="button" className="tap-text" style={CommonWidget.tapTextStyle(true, color)} onClick={() => onTap()}>
      {children}
    </button>
  );
}
