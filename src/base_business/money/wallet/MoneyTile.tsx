import { TimeUtil } from '@/core/utils/TimeUtil';
import { withDecimals } from '@/core/utils/withDecimals';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import './wallet.css';

interface Props {
  picture: string;
  title: string;
  /** Milliseconds since the epoch. */
  time: number | undefined;
  sign: string;
  amount: number;
}

/** One movement of money in a list of them; a tap on it shows more. */
export const MoneyTile = ({ picture, title, time, sign, amount }: Props) => (
  <div className="detail-card money-tile">
    {WidgetImage.asset(picture)}
    <div className="money-tile-text">
      <strong>{title}</strong>
      <time>{TimeUtil.getNowTimeFormat1({ milliseconds: time })}</time>
    </div>
    <span className="money-tile-amount">{sign + withDecimals(amount)}</span>
    {WidgetImage.asset('images/page_me_forward_grey.png')}
  </div>
);
