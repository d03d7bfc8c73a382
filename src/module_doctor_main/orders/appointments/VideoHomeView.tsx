/*
 * Shows the video appointments in three tabs.
 */
import { useOwned } from '@/core/bloc';
import { OrderPage } from '../OrderPage';
import { VideoHomeParentBloc } from './appointmentBlocs';
import { VideoHomeTabView } from './VideoHomeTabView';

/** Video appointments. */
export function VideoHomeView() {
  // The page and its lists share this one object, so counts asked for by a list also reach the tab
  // labels.
  const counts = useOwned(() => new VideoHomeParentBloc());
  return (
    <OrderPage title="预约问诊" names={['新问诊', '问诊中', '已结束']} counts={counts}>
      {(tab) => <VideoHomeTabView tab={tab} counts={counts} />}
    </OrderPage>
  );
}
