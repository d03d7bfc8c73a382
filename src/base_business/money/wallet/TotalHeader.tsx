/*
 * Draws a name and a sum over a background picture. The currency sign and the decimals are added
 * here, so callers pass the bare number.
 */
import { withDecimals } from '@/core/utils/withDecimals';
import { WidgetImage } from '@/ui_kit';
import './wallet.css';

interface Props {
  name: string;
  amount: number;
}

/** All that was earned, above the list of it. */
export const TotalHeader = ({ name, amount }: Props) => (
  <header className="wallet-total" style={{ backgroundImage: WidgetImage.assetImage('images/page_income_up_background.png') }}>
    {name}
    <p>
      ¥<strong>{withDecimals(amount)}</strong>
    </p>
  </header>
);
