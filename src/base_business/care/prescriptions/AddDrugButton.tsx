/*
 * Draws a button with an icon and a caption, and hands its taps to onTap without keeping state.
 */
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import './prescriptions.css';

export function AddDrugButton({ onTap, text = '添加用药信息' }: { onTap: () => void; text?: string }) {
  return (
    <button type="button" className="drug-add" onClick={onTap}>
      {WidgetImage.asset('images/page_medicine_suggest_add_icon.png')}
      {text}
    </button>
  );
}
