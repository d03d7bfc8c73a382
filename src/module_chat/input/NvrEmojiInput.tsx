/*
 * Draws a button with picture and title for each entry of `IMConst.imEmojis` and hands the entry's
 * code, not its picture, to `onSelected`.
 */
import { WidgetImage } from '@/ui_kit';
import { W } from '@/core/screen';
import { IMConst } from '../room/IMConst';

/** The emoji to pick from. */
export function NvrEmojiInput({ onSelected }: { onSelected: (code: string) => void }) {
  return (
    <div className="emoji-panel">
      {Object.entries(IMConst.imEmojis).map(([code, picture]) => (
        <button key={code} type="button" onClick={() => onSelected(code)}>
          {WidgetImage.asset(picture, { width: W(40), height: W(40) })}
          {IMConst.imEmojisTitle[code]}
        </button>
      ))}
    </div>
  );
}
