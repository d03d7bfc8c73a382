/*
 * Shows one ordered examination, from its status through product, doctor, application form and
 * delivery to the payment. DetailPage loads the order by its id and passes it on together with
 * reload. ApplicationForm calls reload after an upload, so the order is fetched anew and the page
 * shows what the server has kept. The other parts only read the order.
 */
import { examinationApi } from '@/api_repository';
import type { ReportOrderDetailContentModel } from '@/api_repository/models';
import { DetailPage } from '@/base_business/page_parts/detail_pages/DetailPage';
import { DoctorCard } from '@/base_business/page_parts/detail_pages/DoctorCard';
import { LabelledRows, type LabelledRow } from '@/base_business/page_parts/detail_pages/LabelledRows';
import { PaymentCard } from '@/base_business/page_parts/detail_pages/PaymentCard';
import { serviceStatus } from '@/base_business/page_parts/detail_pages/serviceStatus';
import { StatusCard } from '@/base_business/page_parts/detail_pages/StatusCard';
import { S } from '@/core/screen';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { withDecimals } from '@/core/utils/withDecimals';
import { ProductRow, WidgetImage } from '@/ui_kit';
import { ApplicationForm } from './ApplicationForm';
import './order-detail.css';

interface PartProps {
  order: ReportOrderDetailContentModel;
}

/** An examination that a patient has ordered. */
export function PageExamineServiceOrderDetail({ id }: { id: number }) {
  // The referrer's row needs a name; a missing phone leaves the name alone in it. The status card
  // and the payment card both show the time at which the order was made, through the same
  // function.
  return (
    <DetailPage title="订单详情" id={id} load={(asked) => examinationApi.detectionReportOrderDetail(asked)} loading="加载中....">
      {(order, reload) => (
        <>
          <StatusCard {...serviceStatus(order.state)} time={timeText(order)} />
          <Product order={order} />
          <DoctorCard {...order} />
          <section className="detail-card">
            <h2 className="detail-heading">送检信息</h2>
            {order.ass3Name && <LabelledRows rows={[['引荐人', `${order.ass3Name} ${order.ass3Phone ?? ''}`]]} />}
            <ApplicationForm order={order} onChanged={reload} />
          </section>
          <Delivery order={order} />
          <section className="detail-card">
            <LabelledRows
              rows={[
                ['受检者姓名', order.patientName],
                ['手机号', order.patientPhone],
              ]}
            />
          </section>
          <PaymentCard
            rows={[
              ['订单ID', order.serialNo],
              ['下单时间', timeText(order)],
              ['支付方式', order.payTypeName],
              ['支付流水号', order.paySerialNo],
            ]}
            amount={withDecimals(order.orderAmount ?? 0)}
          />
        </>
      )}
    </DetailPage>
  );
}

/**
 * Takes the whole order and reads only createTime. Undefined or 0 gives an empty text, so no date
 * is shown for an order without a time.
 */
const timeText = ({ createTime }: ReportOrderDetailContentModel) => (createTime ? TimeUtil.getNowTimeFormat1IgnoreSS(createTime) : '');

/**
 * Shows the price of one piece and the number of pieces side by side without multiplying them; the
 * sum of the order is orderAmount, in the payment card. A missing price or number counts as 0.
 */
const Product = ({ order: { productPic = '', doctorProductName, unitPrice = 0, amount = 0 } }: PartProps) => (
  <section className="detail-card">
    <div className="ordered-product">
      <ProductRow picture={WidgetImage.getImageRect(8, S(100), productPic, S(100), { errorPic: 'images/common_pic_icon.png' })}>
        <p>{doctorProductName}</p>
        <strong>
          <small>¥</small>
          {withDecimals(unitPrice)}
        </strong>
      </ProductRow>
    </div>
    <p className="detail-total">
      购买数量
      <span>{amount}</span>
    </p>
  </section>
);

/**
 * The presence of deliveryInfoObj alone decides how the report is said to arrive. With it, the
 * heading names the post and the rows describe the receiver; without it, the heading names e-mail
 * and the single row holds the address. An order that has both therefore shows only the postal
 * data.
 */
function Delivery({ order: { deliveryInfoObj: delivery, email } }: PartProps) {
  const rows: LabelledRow[] =
    delivery ?
      [
        ['接收人姓名', delivery.userName],
        ['接收人电话', delivery.userPhone],
        ['接收人地区', `${delivery.provinceName} ${delivery.cityName} ${delivery.countyName}`],
        ['详细地址', delivery.address],
        ['备注', delivery.diseaseDesc],
      ]
    : [['电子邮箱', email]];
  return (
    <section className="detail-card">
      <h2 className="detail-heading">报告接收方式：{delivery ? '物流邮寄' : '电子邮箱'}</h2>
      <LabelledRows rows={rows} />
    </section>
  );
}
