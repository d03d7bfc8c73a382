/*
 * Turns the given services into tabs of orders, or shows an empty page when there are none. One
 * counts bloc is shared: the labels take their numbers from its state, and each list gets the bloc
 * itself along with the tab for all statuses.
 */
import type { OrderServiceRecordDataBean } from '@/api_repository/models';
import { PageCommonEmpty } from '@/base_business/page_parts/empty/PageCommonEmpty';
import { OrderTabStatus } from '@/base_business/enumerations';
import { useBlocState, useOwned } from '@/core/bloc';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { TabPages } from '@/ui_kit/tabs/TabPages';
import { VideoHomeTabView } from '../appointments/VideoHomeTabView';
import { ShopConsultingListPage } from '../consulting/ShopConsultingListPage';
import { CommonWidgetOrderList } from '../inquiries/CommonWidgetOrderList';
import { withCount } from '../OrderPage';
import { PageServiceListBloc } from './PageServiceListBloc';

interface Props {
  /** The kinds of services that the hospital keeps records of. */
  services: OrderServiceRecordDataBean[];
}

/** The doctor's orders of all services, whatever has become of them. */
export function PageServiceListView({ services }: Props) {
  return (
    <div className="page">
      {NvrAppBar.getTitleAppBarNormal({ title: '服务记录' })}
      {services.length > 0 ? <ServiceTabs services={services} /> : <PageCommonEmpty />}
    </div>
  );
}

/**
 * Apart from the view, so that the counts bloc is created only when there is at least one service.
 */
function ServiceTabs({ services }: Props) {
  const bloc = useOwned(() => new PageServiceListBloc());
  const { counts } = useBlocState(bloc);
  const all = { tab: OrderTabStatus.tabAll, counts: bloc };
  // Tabs keep the order of `services`. A type other than 2, 1 or 7 gives an empty array, which
  // `flatMap` drops: types 7, 3, 2 become two tabs, 在线咨询 and then 图文问诊.
  const tabs = services.flatMap(({ type }) => {
    if (type === 2) return { label: withCount('图文问诊', counts?.twdCount), page: <CommonWidgetOrderList {...all} /> };
    if (type === 1) return { label: withCount('预约问诊', counts?.yydCount), page: <VideoHomeTabView {...all} /> };
    if (type === 7) return { label: '在线咨询', page: <ShopConsultingListPage {...all} /> };
    return [];
  });
  return <TabPages tabs={tabs} />;
}
