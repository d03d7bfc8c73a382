/*
 * Takes the order for one good: address, number and confirmation. The bloc holds what the doctor
 * chose and does the sending; the page redraws as an observer and decides where to go next. An
 * order passes through three steps: the stock is checked, the doctor confirms, and then the
 * address is checked before anything is paid.
 */
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import type { AddressBean, TaskShoppingMallBodyModel } from '@/api_repository/models';
import { useOwned } from '@/core/bloc';
import { nav, useRoute } from '@/core/navigation';
import { withDecimals } from '@/core/utils/withDecimals';
import { NvrAppBar, ShoppingSelectNumberWidget, ToastUtil, WidgetDialog, WidgetImage } from '@/ui_kit';
import { GoodRow } from '../mall/GoodRow';
import { PayBar } from '../mall/PayBar';
import { TaskShoppingDetailBloc } from './TaskShoppingDetailBloc';
import './exchange.css';

/** Where a good goes, how many of it, and what they cost in score. */
export const TaskShoppingDetailPage = observer(function TaskShoppingDetailPage({ good }: { good: TaskShoppingMallBodyModel }) {
  const page = useRoute();
  const bloc = useOwned(() => new TaskShoppingDetailBloc(good));
  // Fetches the present score and tells of a former exchange that was left unclear.
  useEffect(() => void bloc.open(), [bloc]);
  const { images, name, equivalentValue = 0, exchangeNum = 0 } = good;

  // Serves both the address list and the form for editing. Coming back without an address doesn't
  // mean that nothing changed, so the chosen one is then fetched again.
  const takeAddress = async (choice: Promise<AddressBean | undefined>) => {
    const address = await choice;
    if (address) bloc.setAddress(address);
    else void bloc.reloadAddress();
  };
  const pay = async () => {
    // Without this check the order would go out with a deliveryId of 0. A payment that isn't
    // confirmed as sent leaves the page as it is. The doctor may have left while it was under way,
    // and popping then would close pages that he has opened since.
    if (!bloc.addressBean?.id) ToastUtil.show('请选择收货地址');
    else if ((await bloc.pay()) && page.isOpen) nav.popUntil('/pageTaskShoppingMall');
  };
  const confirm = () => {
    // The number starts at the smaller of 1 and the stock, so a good that has run out arrives here
    // with 0 and never gets as far as the dialog.
    if (bloc.shoppingNumber < 1) return ToastUtil.show('库存不足');
    WidgetDialog.showOKAlert(
      (dialog) => {
        // The dialog goes first, so that a hint about the address or the way back to the mall
        // doesn't meet it still open.
        dialog.close();
        void pay();
      },
      '确定使用积分兑换该商品吗？',
      '操作确认',
    );
  };

  // The price follows the number: 2 pieces at 150 make 300, both in the card and in the bar below.
  // The stock is the upper limit of the number. The bar calls confirm and not pay, so that no
  // score is spent without a question.
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '订单详情' })}
      <main className="page-cards">
        <AddressCard
          address={bloc.addressBean}
          onChoose={() => void takeAddress(nav.push('/addressListPage', { withSelect: true }))}
          onEdit={(address) => void takeAddress(nav.push('/pageNewAddress', address))}
        />
        <section className="detail-card">
          <GoodRow images={images} name={name}>
            库存：{exchangeNum}
            <strong>{equivalentValue}积分</strong>
          </GoodRow>
        </section>
        <section className="detail-card exchange-row">
          数量
          <ShoppingSelectNumberWidget number={bloc.shoppingNumber} maxNumber={exchangeNum} onChanged={(count) => bloc.setShoppingNumber(count)} />
        </section>
        <section className="detail-card exchange-scores">
          <p className="exchange-row">
            所需积分<span>{bloc.price}</span>
          </p>
          <p className="exchange-row">
            积分剩余<span>{withDecimals(bloc.remainingScore)}</span>
          </p>
        </section>
      </main>
      <PayBar score={bloc.price} onPay={confirm} />
    </div>
  );
});

/**
 * Choosing replaces the address by another one, editing hands over the present one; neither
 * changes it in here.
 */
interface AddressProps {
  address?: AddressBean;
  onChoose: () => void;
  onEdit: (address: AddressBean) => void;
}

/**
 * Without an address there is just the header, whose button then carries its own text. With one,
 * the button is a bare arrow and needs the label for screen readers.
 */
function AddressCard({ address, onChoose, onEdit }: AddressProps) {
  return (
    <section className="detail-card">
      <header className="exchange-address-header">
        {WidgetImage.asset('images/common_star_tip_icon.png')}
        配送地址
        <button type="button" aria-label={address && '更换收货地址'} onClick={onChoose}>
          {!address && '添加收货地址'}
          {WidgetImage.asset('images/common_to_right.png')}
        </button>
      </header>
      {address && (
        <div className="exchange-address">
          <p>
            <strong>{address.userName}</strong>
            <span>{address.userPhone}</span>
            <button type="button" onClick={() => onEdit(address)}>
              编辑
            </button>
          </p>
          <p>{[address.provinceName, address.cityName, address.countyName].join('')}</p>
          <p>{address.address}</p>
        </div>
      )}
    </section>
  );
}
