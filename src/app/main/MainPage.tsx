/*
 * Ties the tab bar to its controller, which lives as long as the page and holds the selected
 * position and the badge. The background work starts on mount and ends on unmount.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { mainPageBus, useRefresh } from '@/base_business/page_parts/refresh/buses';
import { useOwned } from '@/core/bloc';
import { ConfigGlobal } from '@/core/config';
import { MainPageController } from './MainPageController';
import { startMainPageWork } from './mainPageWork';
import { TabFrame } from './TabBar';
import { mainTabs } from './tabs';

export const MainPage = observer(function MainPage() {
  const controller = useOwned(() => new MainPageController());
  const [showsSchool, setShowsSchool] = useState(ConfigGlobal.showSchoolTab);
  useRefresh(mainPageBus, () => {
    // keepTab moves the position by one, so it may run only when the tab has really come or gone.
    if (ConfigGlobal.showSchoolTab !== showsSchool) controller.keepTab(ConfigGlobal.showSchoolTab);
    setShowsSchool(ConfigGlobal.showSchoolTab);
  });
  useEffect(() => startMainPageWork(controller), [controller]);

  const { selected, patientBadge, select } = controller;
  const tabs = mainTabs({ showsSchool, selected, patientBadge, select });
  // A position past the end falls back to the last tab: 3 of three tabs gives 2.
  return <TabFrame tabs={tabs} selected={Math.min(selected, tabs.length - 1)} onSelect={controller.selectedTab} />;
});
