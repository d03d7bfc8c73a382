/*
 * Shows one mall order: where it goes, what was exchanged for how much score, and a description if
 * there is one. DetailPage gets the id and the loader, and the function inside it draws the order
 * that was loaded. The good appears in the same kind of row as in the order list.
 */
import { TaskManagerRepository } from '@/api_repository';
import { DetailPage } from '@/base_business/page_parts/detail_pages/DetailPage';
import { WidgetImage } from '@/ui_kit';
import { SafeHtml } from '@/ui_kit/html/SafeHtml';
import { GoodRow } from '../mall/GoodRow';
import './orders.css';

/**
 * The id comes from the order list by way of the route table, which unwraps it from the push
 * arguments.
 */
export function TaskOrderDetailPage({ orderId }: { orderId: number }) {
  return (
    <DetailPage title="订单详情" id={orderId} load={(id) => new TaskManagerRepository().getOrderDetail(id)} canBeEmpty>
      {(order) => (
        <>
          <section className="detail-card mall-order-address">
            {WidgetImage.asset('images/common_location_icon.png')}
            <div>
              <p>
                <strong>{order.deliveryName}</strong>
                {order.deliveryPhone}
              </p>
              <p>{order.areaInfo}</p>
              <p>{order.address}</p>
            </div>
          </section>
          <section className="detail-card">
            <GoodRow images={order.productImg} name={order.productName}>
              <span>兑换数量：{order.productNum}</span>
              <span>消耗积分：{order.payScore}</span>
            </GoodRow>
          </section>
          {order.projectDesc && (
            <section className="detail-card">
              <SafeHtml html={order.projectDesc} className="mall-order-text" />
            </section>
          )}
        </>
      )}
    </DetailPage>
  );
}
