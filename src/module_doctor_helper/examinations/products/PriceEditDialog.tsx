/*
 * Asks for the price at which a product is to be recommended. At first, confirming passes on the
 * catalogue's price as it is. If the product can be adjusted, a button opens a field, and from
 * then on its text is what counts, checked against the limits. A refused price shows a toast and
 * leaves the dialog open; closing it after a success is up to the owner of onConfirm.
 */
import { useState } from 'react';
import type { ExamineProductModel } from '@/api_repository/models';
import { MoneyTextInputFormatter } from '@/core/utils/MoneyTextInputFormatter';
import { NumberUtil } from '@/core/utils/NumberUtil';
import { S, W } from '@/core/screen';
import { CommonButton, CommonDivider, CommonTextField, CommonTextStyle, ProductRow, TextEditingController, ToastUtil, WidgetImage } from '@/ui_kit';

interface Props {
  product: ExamineProductModel;
  onConfirm: (price: number) => void;
}

const adjustable = 1;

/** Lets the doctor set the price at which he recommends a product, within the product's limits. */
export function PriceEditDialog({ product, onConfirm }: Props) {
  const { pic, name, price, priceLimit, priceDownLimit = 0, priceUpLimit = 0 } = product;
  // Kept in state, so that each render uses the same controller and the typed text is not lost.
  const [input] = useState(() => new TextEditingController());
  // Nothing here sets it back to false, so once the field is open a price has to be typed.
  const [isEditing, setIsEditing] = useState(false);
  // The limits are distances from the price, not prices themselves: a price of 100 with a down
  // limit of 20 and an up limit of 30 allows 80 to 130, both ends included. A missing limit counts
  // as 0 and leaves no room on its side.
  const lowest = Number(NumberUtil.subtractStr(price, priceDownLimit));
  const highest = Number(NumberUtil.addStr(price, priceUpLimit));

  const confirm = () => {
    if (!isEditing) {
      onConfirm(price);
      return;
    }
    const chosen = Number(input.text);
    // The empty text is tested first, because Number('') is 0: it would otherwise be reported as
    // out of range, or even be accepted where the lowest price is 0.
    if (!input.text) ToastUtil.show('请输入价格');
    else if (chosen < lowest || chosen > highest) ToastUtil.show('超出了可修改范围，请重新输入');
    else onConfirm(chosen);
  };

  return (
    <section className="price-dialog">
      <div className="price-dialog-product">
        <ProductRow picture={WidgetImage.getImageRect(8, W(100), pic, W(100))}>
          <h2 className="two-lines">{name}</h2>
          <p>
            ¥{NumberUtil.removeZeros(price)}
            {priceLimit === adjustable && (
              <button type="button" aria-label="改价" onClick={() => setIsEditing(true)}>
                {WidgetImage.asset('images/common_item_edit.png')}
              </button>
            )}
          </p>
        </ProductRow>
      </div>
      {isEditing && (
        <label className="price-dialog-price">
          改价
          <CommonTextField
            controller={input}
            height={W(36)}
            width="100%"
            hint={`请输入${NumberUtil.removeZeros(lowest)}~${NumberUtil.removeZeros(highest)}的数字`}
            label="改价"
            hintStyle={{ color: 'var(--text-faint)', fontSize: S(12) }}
            fillColor="#FFFFFF"
            borderColor="#E5E5E5"
            keyboardType="decimal"
            inputFormatters={[MoneyTextInputFormatter.formatEditUpdate]}
          />
        </label>
      )}
      <footer>
        {CommonDivider.commonDivider()}
        {CommonButton.commonButton(CommonTextStyle.buttonTextStyle(), confirm, { height: W(48) })}
      </footer>
    </section>
  );
}
