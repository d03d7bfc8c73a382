import { createContext, useContext } from 'react';
import { Bloc, useBlocListener, type Cubit } from '@/core/bloc';

interface Stamped {
  readonly stamp: number;
}

/** Lets one screen tell another to reload: every event gives the listeners a new state. */
abstract class RefreshBus<E extends object> extends Bloc<E, Stamped> {
  constructor(event: new () => E) {
    super({ stamp: 0 });
    this.on(event, () => this.emit({ stamp: this.state.stamp + 1 }));
  }
}

export class MainPageRefreshEvent {
  readonly target = 'main';
}
export class HomePageRefreshEvent {
  readonly target = 'home';
}
export class PatientPageRefreshEvent {
  readonly target = 'patients';
}
export class CommonSingleRefreshEvent {
  readonly target = 'common';
}

/** The home tab tells the main page and its tabs that it has fresh data about the doctor and his menus. */
export class MainPageRefreshListenerBloc extends RefreshBus<MainPageRefreshEvent> {
  constructor() {
    super(MainPageRefreshEvent);
  }
}

/** Anybody tells the home tab that what it shows is out of date. */
export class HomePageRefreshListenerBloc extends RefreshBus<HomePageRefreshEvent> {
  constructor() {
    super(HomePageRefreshEvent);
  }
}

export class PatientPageRefreshListenerBloc extends RefreshBus<PatientPageRefreshEvent> {
  constructor() {
    super(PatientPageRefreshEvent);
  }
}

/** For lists that belong together; a page whose tabs reload each other provides one of its own. */
export class CommonSingleRefreshListenerBloc extends RefreshBus<CommonSingleRefreshEvent> {
  constructor() {
    super(CommonSingleRefreshEvent);
  }
}

export const mainPageBus = new MainPageRefreshListenerBloc();
export const homePageBus = new HomePageRefreshListenerBloc();
export const patientPageBus = new PatientPageRefreshListenerBloc();

/** Gives the nearest bus above; the app-wide one where no page provides its own. */
export const CommonBusContext = createContext(new CommonSingleRefreshListenerBloc());
export const useCommonBus = (): CommonSingleRefreshListenerBloc => useContext(CommonBusContext);

export function useRefresh(bus: Cubit<Stamped>, reload: () => void): void {
  useBlocListener(bus, reload);
}
