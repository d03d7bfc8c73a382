/*
 * Shows a good of the score mall with its pictures, price, stock and description, above a bar that
 * leads to the exchange. It works from the good it is handed and passes that same object on, under
 * the key that the route table reads.
 */
import type { TaskShoppingMallBodyModel } from '@/api_repository/models';
import { nav } from '@/core/navigation';
import { W } from '@/core/screen';
import { NvrAppBar, WidgetFlowBanner } from '@/ui_kit';
import { SafeHtml } from '@/ui_kit/html/SafeHtml';
import { PayBar } from './PayBar';
import './mall.css';

export function TaskShoppingGoodDetail({ good }: { good: TaskShoppingMallBodyModel }) {
  const { images, name, equivalentValue = 0, exchangeNum = 0, brief = '' } = good;
  // Without pictures the banner is left out, and without a brief its card; "a.png,b.png" gives the
  // banner two pictures.
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '积分商城' })}
      <main className="page-cards">
        <section className="detail-card good-detail">
          {images && <WidgetFlowBanner images={images.split(',')} height={W(359)} />}
          <h2>{name}</h2>
          <p className="good-price">
            <strong>{equivalentValue}积分</strong>库存：{exchangeNum}
          </p>
        </section>
        {brief && (
          <section className="detail-card">
            <SafeHtml html={brief} />
          </section>
        )}
      </main>
      <PayBar score={equivalentValue} onPay={() => void nav.push('/pageTaskShoppingDetail', { '/paramPageTaskName1': good })} />
    </div>
  );
}
