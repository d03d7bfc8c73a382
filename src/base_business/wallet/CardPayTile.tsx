/*
 * Draws one row from a status, a time and an amount. The status picks picture, text and sign from
 * a table, and the sign is put before the formatted amount.
 */
import { TimeUtil } from '@/core/utils/TimeUtil';
import { withDecimals } from '@/core/utils/withDecimals';
import { WidgetImage } from '@/ui_kit/pictures/WidgetImage';
import './wallet.css';

interface Props {
  status: number;
  /** Milliseconds since the epoch. */
  time: number;
  /**
   * Expected without a sign of its own, as the status supplies it.
   */
  amount: number;
}

const statuses: Record<number, { picture: string; text: string; sign: string }> = {
  0: { picture: 'images/income_with_draw.png', text: '提现中', sign: '-' },
  1: { picture: 'images/income_with_draw.png', text: '提现成功', sign: '-' },
  2: { picture: 'images/income_with_draw_fail.png', text: '提现失败', sign: '+' },
};
const unknown = { picture: 'images/common_ok.png', text: '未知状态', sign: '' };

/** One withdrawal in a list of them. */
export function CardPayTile({ status, time, amount }: Props) {
  // Status 2 gives the failure picture with a plus; a status outside the table, such as 7, still
  // gets a row, with no sign.
  const { picture, text, sign } = statuses[status] ?? unknown;
  return (
    <div className="card-pay">
      {WidgetImage.asset(picture)}
      <div className="card-pay-text">
        <strong>{text}</strong>
        <time>{TimeUtil.getNowTimeFormat1({ milliseconds: time })}</time>
      </div>
      <span className="card-pay-amount">{sign + withDecimals(amount)}</span>
      {WidgetImage.asset('images/page_me_forward_grey.png')}
    </div>
  );
}
