/*
 * Shows the online consultations in three tabs that share one counts object; unlike the video and
 * inquiry pages it passes keepsAlive as false.
 */
import { useOwned } from '@/core/bloc';
import { OrderPage } from '../OrderPage';
import { ShopConsultingMainBloc } from './consultingBlocs';
import { ShopConsultingListPage } from './ShopConsultingListPage';

export function ShopConsultingMainView() {
  const counts = useOwned(() => new ShopConsultingMainBloc());
  return (
    <OrderPage title="在线咨询" names={['新咨询', '咨询中', '已结束']} counts={counts} keepsAlive={false}>
      {(tab) => <ShopConsultingListPage tab={tab} counts={counts} />}
    </OrderPage>
  );
}
