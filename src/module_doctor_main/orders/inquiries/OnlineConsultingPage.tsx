/*
 * Shows the inquiries in three tabs.
 */
import { useOwned } from '@/core/bloc';
import { OrderPage } from '../OrderPage';
import { CommonWidgetOrderList } from './CommonWidgetOrderList';
import { OnlineConsultingParentBloc } from './inquiryBlocs';

/** Inquiries by text and picture. */
export function OnlineConsultingPage() {
  // Handed to the page for its labels and to each list, so that a list's loading can bring the
  // labels up to date.
  const counts = useOwned(() => new OnlineConsultingParentBloc());
  return (
    <OrderPage title="在线问诊" names={['新问诊', '问诊中', '已结束']} counts={counts}>
      {(tab) => <CommonWidgetOrderList tab={tab} counts={counts} />}
    </OrderPage>
  );
}
