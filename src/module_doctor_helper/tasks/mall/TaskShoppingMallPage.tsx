/*
 * Shows the goods of the score mall as a grid of tiles below a button to the doctor's orders. A
 * tap on a tile opens the good's detail, and its exchange button goes straight to the exchange
 * page; both paths run through open, which reloads the goods afterwards. Tiles can differ in
 * height, so each measures itself and claims grid rows to match.
 */
import { useLayoutEffect, useRef } from 'react';
import type { TaskShoppingMallBodyModel } from '@/api_repository/models';
import { PagedListView } from '@/base_business/page_parts/paged_lists/PagedListView';
import { useRecordList } from '@/base_business/page_parts/paged_lists/useRecordList';
import { nav } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { W } from '@/core/screen';
import { CommonButton, NvrAppBar, WidgetImage } from '@/ui_kit';
import { firstPicture } from './firstPicture';
import { TaskShoppingMallBloc } from './TaskShoppingMallBloc';
import './mall.css';

/** What the doctor can have for his score. */
export function TaskShoppingMallPage() {
  const goods = useRecordList(() => new TaskShoppingMallBloc(), { loading: true });
  // Covers a refresh that the list asks for with the overlay; the one in open runs without it.
  const load = () => overlay.during(goods.refresh());

  /** The stock may have changed when the doctor comes back. */
  const open = async (name: string, good: TaskShoppingMallBodyModel) => {
    // Waiting for the push is what delays the reload until the return.
    await nav.push(name, { '/paramPageTaskName1': good });
    void goods.refresh();
  };
  const myOrders = (
    <button type="button" className="detail-card mall-orders" onClick={() => void nav.push('/pageTaskOrderList')}>
      我的订单
      <span>查看</span>
      {WidgetImage.asset('images/common_to_right.png')}
    </button>
  );
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '会员商城' })}
      <PagedListView list={goods} isWhole refresh={load} header={myOrders} className="mall-goods">
        {(good) => (
          <Good
            key={good.id}
            good={good}
            onOpen={() => void open('/pageTaskShoppingGoodDetail', good)}
            onExchange={() => void open('/pageTaskShoppingDetail', good)}
          />
        )}
      </PagedListView>
    </div>
  );
}

interface GoodProps {
  good: TaskShoppingMallBodyModel;
  onOpen: () => void;
  onExchange: () => void;
}

/**
 * The ref hook belongs in this component, as each tile needs an element and an observer of its
 * own. The exchange button stands beside the large button and not inside it, since HTML doesn't
 * allow nested buttons.
 */
function Good({ good: { images, name, equivalentValue = 0, exchangeNum = 0 }, onOpen, onExchange }: GoodProps) {
  return (
    <article ref={useOwnHeight()} className="mall-good">
      <button type="button" onClick={onOpen}>
        {WidgetImage.getImageRect('8px 8px 0 0', W(175), firstPicture(images), '100%')}
        <h2>{name}</h2>
        <strong>{equivalentValue}积分</strong>
        <span>库存：{exchangeNum}</span>
      </button>
      {CommonButton.singleConfirmButton(onExchange, { text: '立即兑换', height: 28, fontSize: 12 })}
    </article>
  );
}

const gap = 8;

/** Lets a tile take as many of the grid's thin rows as it is high, so that none waits for its neighbour. */
function useOwnHeight() {
  const tile = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const { current } = tile;
    // A tile 240 px high gets "span 248", its height plus the gap of 8. The tile must not be
    // stretched to its grid area, or the gap would enter the next measurement and the span would
    // grow again.
    const fit = () => (current!.style.gridRowEnd = `span ${Math.ceil(current!.offsetHeight) + gap}`);
    fit();
    // Covers later changes in height, such as a name that wraps onto another line when the width
    // changes. The cleanup ends it when the tile goes.
    const observer = new ResizeObserver(fit);
    observer.observe(current!);
    return () => observer.disconnect();
  }, []);
  return tile;
}
