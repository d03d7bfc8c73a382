/*
 * Runs the home tab around one HomePageBloc: events go in through reload, the dialogs and the
 * online switch, and each new state comes back both to the render and to a listener for side
 * effects. The first successful load sets off the start-up dialogs and the poll, while every
 * successful load passes the order count and the school tab setting on to the rest of the app.
 * Studio draws the cards from the home data, or a retry view when there is none.
 */
import { memo, useCallback, useEffect, useRef } from 'react';
import type { HomeBody } from '@/api_repository/models';
import { DoctorHelper } from '@/base_business/DoctorHelper';
import { PageCommonRetry } from '@/base_business/page_parts/empty/PageCommonRetry';
import { PageCommonStatus } from '@/base_business/enumerations';
import { homePageBus, mainPageBus, MainPageRefreshEvent, useRefresh } from '@/base_business/page_parts/refresh/buses';
import { useBlocListener, useBlocState, useOwned } from '@/core/bloc';
import { ConfigGlobal } from '@/core/config';
import { logger } from '@/core/log/logger';
import { nav, useRoute } from '@/core/navigation';
import { W } from '@/core/screen';
import { push } from '@/platform/push';
import { NvrAppBar } from '@/ui_kit/bars/NvrAppBar';
import { WidgetSmall } from '@/ui_kit/layout/WidgetSmall';
import { RefreshList } from '@/ui_kit/refresh/RefreshList';
import { ToastUtil } from '@/ui_kit/toast/ToastUtil';
import { followDeepLinks } from './deepLinks';
import { DoctorRow } from './DoctorRow';
import { DialogEvent, HomeInitEvent, HomePageBloc, OnlineStateEvent, type HomePageBState } from './HomePageBloc';
import { followHomePoll, startHomePoll } from './homePoll';
import { NineGrid } from './NineGrid';
import { NoticeRows } from './NoticeRows';
import { ServiceMenu } from './ServiceMenu';
import { askForNotificationsLater, showStartUpDialogs } from './startUpDialogs';
import './home.css';

interface Props {
  /** Shows another tab of the main page. */
  onSelectTab: (position: number) => void;
  /** Another tab is in sight. */
  isCovered?: boolean;
}

const { initial, completed, error } = PageCommonStatus;

/**
 * The first load starts together with the bloc, so the page needs no effect of its own for it.
 */
function openHome(): HomePageBloc {
  const bloc = new HomePageBloc();
  void bloc.add(new HomeInitEvent());
  return bloc;
}

/** The doctor's studio, the first tab of the main page. */
export function HomePage({ onSelectTab, isCovered = false }: Props) {
  const page = useRoute();
  const bloc = useOwned(openHome);
  const { status, model } = useBlocState(bloc);
  // A ref, because changing it must not render. It stays true through failed loads, so the dialogs
  // and the poll start after the first load that succeeds, be it a retry.
  const isFirstLoad = useRef(true);
  // Its identity has to stay the same: the poll effect would start over with a new one, and the
  // memo around Studio would no longer hold.
  const reload = useCallback(() => void bloc.add(new HomeInitEvent()), [bloc]);

  useEffect(() => followHomePoll(reload), [reload]);
  useEffect(followDeepLinks, []);
  useEffect(() => askForNotificationsLater(page), [page]);

  useBlocListener(bloc, (state) => {
    // Somebody who looks at another page wouldn't know what a poll complains about.
    if (state.status === error && !isCovered && nav.topPage === page) ToastUtil.show(state.message);
    // An error state can still carry the event of an earlier state, so the status is checked
    // before the event is looked at.
    if (state.status !== completed) return;
    if (state.event instanceof HomeInitEvent) {
      tellOthers(state);
      // Reloads and polls arrive as HomeInitEvent too. They renew the badge and the tabs above,
      // but stop here so that the dialogs don't come again.
      if (!isFirstLoad.current) return;
      isFirstLoad.current = false;
      void bloc.add(new DialogEvent());
      startHomePoll();
    }
    // The answer to the switch brings no home data, and the state still holds the former model.
    // Only a new load shows the changed online state.
    if (state.event instanceof OnlineStateEvent) reload();
    if (state.event instanceof DialogEvent) {
      // These three values stand only in the state that answers DialogEvent; the next clone drops
      // them, so they are taken out here.
      const { versionUpdateResponse, dialogThreePicsModel = false, contractModel = 0 } = state;
      const news = { version: versionUpdateResponse?.data, needsSupplement: dialogThreePicsModel, policyTime: contractModel };
      void showStartUpDialogs(news, page, reload);
    }
  });

  // Nothing is drawn before the first outcome. A first load that fails leaves the initial status
  // without a model, and Studio then offers the retry.
  if (status === initial) return null;
  return <Studio home={model?.data} bloc={bloc} reload={reload} onSelectTab={onSelectTab} />;
}

/** What the rest of the app takes from the home data. */
function tellOthers({ model }: HomePageBState): void {
  const count = model?.data?.serviceOrderCount ?? 0;
  ConfigGlobal.homeMenuBadgeCount = count;
  // The badge is an extra: a failure is logged, and the refresh of the main page below goes on
  // without waiting for it.
  push.setBadge(count).catch((error: unknown) => logger.info('no badge', error));
  ConfigGlobal.showSchoolTab = DoctorHelper.getIsShowSchoolTab();
  void mainPageBus.add(new MainPageRefreshEvent());
}

interface StudioProps extends Pick<Props, 'onSelectTab'> {
  home: HomeBody | undefined;
  bloc: HomePageBloc;
  reload: () => void;
}

/**
 * A poll with unchanged data still emits a new state, but the bloc puts the former data object
 * back into it. With equal props memo then skips the whole studio, as long as the parent also
 * passes a stable onSelectTab.
 */
const Studio = memo(function Studio({ home, bloc, reload, onSelectTab }: StudioProps) {
  useRefresh(homePageBus, () => {
    logger.warning('home listener...');
    reload();
  });
  // The status is read after the load has ended, since the returned boolean tells the list whether
  // the refresh succeeded.
  const refresh = async () => {
    await bloc.add(new HomeInitEvent());
    return bloc.state.status !== error;
  };
  // Reading messages can change the unread count in the bar, so the home data is loaded again
  // afterwards.
  const openMessages = () => void nav.push('/pageNoticeMessageList').then(reload);

  return (
    <RefreshList list={{ refresh }} className="home">
      {!home && <PageCommonRetry onRetry={reload} />}
      {home && (
        <>
          <div className="home-background" />
          {NvrAppBar.getTitleAppBarHomeWidget(() => void nav.push('/pageCareerGuide'), openMessages, home.redNotReadNoticeCount ?? 0)}
          <DoctorRow home={home} reload={reload} onOnlineState={(state) => void bloc.add(new OnlineStateEvent(state))} />
          <div className="home-cards">
            <ServiceMenu services={home.doctorServiceInfoResVoList ?? []} reload={reload} />
            <NineGrid home={home} reload={reload} />
            <NoticeRows home={home} reload={reload} onSelectTab={onSelectTab} />
            <MyPatients home={home} />
          </div>
        </>
      )}
    </RefreshList>
  );
});

function MyPatients({ home: { myPatientInfo } }: { home: HomeBody }) {
  if (!DoctorHelper.getIsShowHomeMyPatients('SY', 'WDHZ1')) return null;
  const { patientSum, activeToday, inquiryPatientSum } = myPatientInfo;
  return (
    <section className="home-card home-patients">
      <h2>我的患者</h2>
      {WidgetSmall.layoutFourStat(W(90), patientSum, activeToday, inquiryPatientSum)}
    </section>
  );
}
