import { S } from '@/core/screen';
import { WidgetRedCount } from '@/ui_kit/layout/WidgetRedCount';
import { WidgetText } from '@/ui_kit/texts/WidgetText';

/** How much waits behind an entry, on the corner of its picture; nothing for none. */
export function RedCount({ count }: { count: number | undefined }) {
  if (!count) return null;
  const text = String(count);
  const pill = WidgetRedCount.getRedCountWithWhiteCircle(
    '#fff',
    S(11 + 7 * text.length),
    WidgetText.getTextNormal(text, { fontSize: S(12), fontWeight: 500 }),
    S(18),
  );
  return <span className="home-red-count">{pill}</span>;
}
