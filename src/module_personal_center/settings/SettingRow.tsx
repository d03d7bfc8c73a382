import { S } from '@/core/screen';
import { WidgetImage, WidgetRedCount } from '@/ui_kit';

interface Props {
  title: string;
  /** Small, below the title. */
  subtitle?: string;
  tip?: string;
  redCount?: number;
  /** Without it the row only tells something. */
  onTap?: () => void;
}

/** A line of a settings card: the title on the left, its state on the right. */
export function SettingRow({ title, subtitle, tip = '', redCount = 0, onTap }: Props) {
  return (
    <button type="button" className="setting-row" data-tall={!!subtitle} disabled={!onTap} onClick={onTap}>
      <span className="setting-row-title">
        {title}
        {subtitle && <small>{subtitle}</small>}
      </span>
      <span className="setting-row-tip">{tip}</span>
      {redCount !== 0 && <OrderCount count={redCount} outlineColor="#FF4D4F" size={20} />}
      {onTap && WidgetImage.asset('images/page_me_forward_grey.png')}
    </button>
  );
}

/** How many orders wait in an account; a long number makes the badge wider. */
export function OrderCount({ count, outlineColor, size }: { count: number; outlineColor: string; size: number }) {
  return WidgetRedCount.getRedCountWithWhiteCircle(
    outlineColor,
    'max-content',
    <span style={{ minWidth: size - 2, padding: '0 4px', color: '#fff', fontSize: S(12), fontWeight: 500, textAlign: 'center' }}>{count}</span>,
    size,
  );
}
