/*
 * Shows one drug purchase as a column of cards. DetailPage loads the order by its id and passes it
 * to the function inside, which gives the same order to each part; a part picks out the fields it
 * needs and fills in defaults for absent ones. From the card with the drugs the doctor gets on to
 * the prescription in a web view.
 */
import { examinationApi } from '@/api_repository';
import type { PatientMedicationDetailContent } from '@/api_repository/models';
import { DetailPage } from '@/base_business/page_parts/detail_pages/DetailPage';
import { LabelledRows } from '@/base_business/page_parts/detail_pages/LabelledRows';
import { DrugHeading, RpCard } from '@/base_business/page_parts/detail_pages/RpCard';
import { StatusCard } from '@/base_business/page_parts/detail_pages/StatusCard';
import { HtmlProtocolHelper } from '@/base_business/web/addresses/HtmlProtocolHelper';
import { nav } from '@/core/navigation';
import { TimeUtil } from '@/core/utils/TimeUtil';
import { withDecimals } from '@/core/utils/withDecimals';
import { CommonListItem, WidgetImage } from '@/ui_kit';
import './purchases.css';

/** One purchase of a patient's. */
export function PatientMedicationDetailPage({ id }: { id: number }) {
  return (
    <DetailPage title="购药详情" id={id} load={(asked) => examinationApi.drugOrderDetail(asked)}>
      {(order) => (
        <>
          <StatusCard look={bought} hint="患者已完成购药" time={timeText(order.updateTime)} />
          <DrugsStore order={order} />
          <DrugListWidget order={order} />
          <MedicationPayDetail order={order} />
          <section className="detail-card">
            <h2 className="detail-heading">订单明细</h2>
            <LabelledRows
              rows={[
                ['订单ID', order.orderNo],
                ['下单时间', timeText(order.commitTime)],
              ]}
            />
          </section>
        </>
      )}
    </DetailPage>
  );
}

interface PartProps {
  order: PatientMedicationDetailContent;
}

/**
 * The one look of the status card: the page reads no status from the order, so it suits completed
 * purchases only.
 */
const bought = { icon: 'images/page_medicine_suggest_result_pass_icon.png', color: 'var(--green)', title: '已完成' };
/**
 * Both undefined and 0 give an empty text, where formatting a 0 would show a time in 1970.
 */
const timeText = (milliseconds: number | undefined) => (milliseconds ? TimeUtil.getNowTimeFormat1({ milliseconds }) : '');
/**
 * A missing amount is shown as zero.
 */
const amountText = (amount = 0) => `¥${withDecimals(amount)}`;

/**
 * An order without a pharmacy still gets this card, with the label for the telephone but no
 * values.
 */
const DrugsStore = ({ order: { pharmacy } }: PartProps) => (
  <section className="detail-card purchase-pharmacy">
    <h2>
      {WidgetImage.getImageRect(4, 24, pharmacy?.pharmacyPic ?? '', 24, { errorPic: 'images/common_pic_icon.png' })}
      <span>{pharmacy?.pharmacyName}</span>
    </h2>
    <p>{pharmacy?.address}</p>
    <p>门店电话：{pharmacy?.tel}</p>
  </section>
);

function DrugListWidget({ order: { drugs = [], serviceOrderId, prescriptionId = 0 } }: PartProps) {
  // Without drugs the whole card is left out, and with it the way to the prescription.
  if (drugs.length === 0) return null;
  const openPrescription = () => {
    // The service order decides which address is built. With prescription 9 and service order 5
    // the first call gets 9 and 5; without a service order, or with 0, the second gets 9 twice and
    // the wish to hide the button.
    const url = serviceOrderId
      ? HtmlProtocolHelper.getPrescriptionCheckResult(prescriptionId, serviceOrderId)
      : HtmlProtocolHelper.getIllnessPlanPrescriptionCheckResult(prescriptionId, prescriptionId, { hideBtn: true });
    void nav.push('/page_web_view', { title: '处方详情', url });
  };
  // Rows are keyed by position, which is enough as they are only shown and never moved here. A
  // drug without an amount counts as 1.
  return (
    <RpCard onPrescription={openPrescription}>
      {drugs.map(({ drugName, drugAmount = 1, isRx, price, specification, perDosage = '', useUnit = '', frequency, drugUsage }, index) => (
        <li key={index}>
          <DrugHeading name={drugName} amount={drugAmount} isRx={isRx} price={amountText(price)} />
          <div className="purchase-usage">
            <span>规格：{specification}</span>
            <span>
              每次剂量：{perDosage}
              {useUnit}
            </span>
            <span>频次：{frequency}</span>
            <span>服药方法：{drugUsage}</span>
          </div>
        </li>
      ))}
    </RpCard>
  );
}

/** Only what is delivered has a fee for it. */
const delivered = 20;
const orange = 'var(--orange)';

/**
 * Nothing is added up here: each row shows a value of the order as it came. The delivery row
 * appears for distribution type 20 alone. Its fee is a finished text and not a number, and 包邮 is
 * drawn in the plain text colour because it asks for no money.
 */
function MedicationPayDetail({ order: { realPrice, totalPrice, distributionType, distributionFeeStr = '' } }: PartProps) {
  return (
    <section className="detail-card purchase-costs">
      <h2 className="detail-heading">费用明细</h2>
      {CommonListItem.payListItem(amountText(realPrice), orange, '药品费')}
      {distributionType === delivered &&
        CommonListItem.payListItem(distributionFeeStr, distributionFeeStr === '包邮' ? 'var(--text)' : orange, '配送费')}
      {CommonListItem.payListItem(amountText(totalPrice), orange, '合计')}
    </section>
  );
}
