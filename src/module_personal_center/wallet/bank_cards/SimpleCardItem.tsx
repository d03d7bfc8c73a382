/*
 * Draws one bank card, its number masked until the doctor asks to see it. Whether it is shown is
 * state of this component, so each card is revealed by itself and starts out masked. The default
 * mark, by contrast, comes from the card and changes only when the caller answers onDefault with a
 * new one.
 */
import { useState } from 'react';
import type { BankDataBean } from '@/api_repository/models';
import { logger } from '@/core/log/logger';
import { copyText } from '@/platform/clipboard';
import { ToastUtil, WidgetImage } from '@/ui_kit';
import { groupCardNumber, maskCardNumber } from './cardNumbers';

interface Props {
  card: BankDataBean;
  onDefault: () => void;
  /** Only where a card is to be chosen. */
  onTap?: () => void;
}

export function SimpleCardItem({ card: { bankName, cardNo, defaultCard }, onDefault, onTap }: Props) {
  const [isShown, setShown] = useState(false);
  // Any value but 1 counts as not being the default card.
  const isDefault = defaultCard === 1;
  // The face is a real button only where a tap does something; otherwise it is a plain div, and
  // the spread below adds neither type nor handler.
  const Face = onTap ? 'button' : 'div';
  const copy = async () => {
    // The click handler drops the promise, so a failure has to be caught here to reach the log and
    // the doctor.
    try {
      // Copies the number as the card holds it, whether or not it is masked on the screen, and
      // without the spaces of the grouping.
      await copyText(cardNo);
      ToastUtil.show('卡号已复制');
    } catch (error) {
      logger.error(error);
      ToastUtil.show('复制失败');
    }
  };
  return (
    <article className="bank-card">
      <Face className="bank-card-face" {...(onTap && { type: 'button', onClick: onTap })}>
        {bankName}
        <strong>{isShown ? groupCardNumber(cardNo) : maskCardNumber(cardNo)}</strong>
      </Face>
      <footer>
        <button type="button" role="switch" aria-checked={isDefault} onClick={onDefault}>
          {WidgetImage.asset(`images/card_switch_${isDefault ? 'on' : 'off'}.png`)}
          默认银行卡
        </button>
        <button type="button" aria-label={isShown ? '隐藏卡号' : '显示卡号'} onClick={() => setShown(!isShown)}>
          {WidgetImage.asset(`images/card_no_${isShown ? '' : 'in'}visible.png`)}
        </button>
        <button type="button" aria-label="复制卡号" onClick={() => void copy()}>
          {WidgetImage.asset('images/card_copy.png')}
        </button>
      </footer>
    </article>
  );
}
