import { accountApi, homeApi } from '@/api_repository';
import type { DoctorBasicInfoRes, HomeDataModel, VersionUpdateResponse } from '@/api_repository/models';
import { privacyPolicy } from '@/base_business/doctor/contracts/openContract';
import { adoptDoctor } from '@/base_business/doctor/profile/adoptDoctor';
import { PageCommonStatus } from '@/base_business/enumerations';
import { complaintOf, outcomeOf } from '@/core/ask';
import { Bloc } from '@/core/bloc';
import { ConfigGlobal, session } from '@/core/config';
import { newest } from '@/core/list';
import { stringifyJson } from '@/core/records';

export abstract class HomePageEvent {}

/** Loads the home data, or loads it anew. */
export class HomeInitEvent extends HomePageEvent {}

export class OnlineStateEvent extends HomePageEvent {
  constructor(readonly onlineState: 'ONLINE' | 'OFFLINE') {
    super();
  }
}

/** Loads what the start-up dialogs have to tell. */
export class DialogEvent extends HomePageEvent {}

interface Changes {
  message?: string;
  event?: HomePageEvent;
  model?: HomeDataModel;
  versionUpdateResponse?: VersionUpdateResponse;
  dialogThreePicsModel?: boolean;
  contractModel?: number;
}

export class HomePageBState {
  status = PageCommonStatus.initial;
  /** For a toast, after an error. */
  message = '';
  /** What the state answers. */
  event: HomePageEvent | undefined;
  model: HomeDataModel | undefined;
  versionUpdateResponse: VersionUpdateResponse | undefined;
  /** The doctor has to hand in pictures of his certificates. */
  dialogThreePicsModel: boolean | undefined;
  /** When the privacy policy last changed. */
  contractModel: number | undefined;

  /** What the dialogs tell stands in one state only; the rest stays until it changes. */
  clone(status: PageCommonStatus, changes: Changes = {}): HomePageBState {
    const { message, event, model } = this;
    return Object.assign(new HomePageBState(), { message, event, model, ...changes, status });
  }
}

const { completed, error } = PageCommonStatus;

export class HomePageBloc extends Bloc<HomePageEvent, HomePageBState> {
  private readonly ask = newest(() => outcomeOf(() => homeApi.getHomeData()));

  constructor() {
    super(new HomePageBState());
    this.on(HomeInitEvent, (event) => this.load(event));
    this.on(OnlineStateEvent, (event) => this.switchOnlineState(event));
    this.on(DialogEvent, (event) => this.loadDialogs(event));
  }

  private async load(event: HomeInitEvent): Promise<void> {
    const doctor = ConfigGlobal.currentUser;
    const token = doctor?.token;
    const outcome = await this.ask();
    if (!outcome) return;
    if (ConfigGlobal.currentUser?.token !== token) {
      // Another doctor may have signed in meanwhile, whom the answer isn't about; the same one asks with his new token.
      if (doctor && ConfigGlobal.currentUser === doctor) await this.load(event);
      return;
    }
    if (outcome.kind === 'taken') {
      // Behind the agreement that the doctor has to sign first there would be nothing, and no way to load it.
      if (this.state.status === PageCommonStatus.initial) this.emit(this.state.clone(error, { event }));
      return;
    }
    if (outcome.kind === 'ok') {
      const model = outcome.answer;
      const former = this.state.model?.data;
      // The same object again, so that a poll without news renders nothing.
      if (former && stringifyJson(former) === stringifyJson(model.data)) model.data = former;
      ConfigGlobal.homeInfo = model.data;
      if (model.data) adoptAll(model.data.doctorBasicInfoRes);
      session.save();
      this.emit(this.state.clone(completed, { event, model }));
    } else if (outcome.kind === 'failed') {
      this.emit(this.state.clone(error, { event, message: complaintOf(outcome) }));
    } else if (!outcome.silent) {
      this.emit(this.state.clone(error, { message: outcome.answer.msg }));
    }
  }

  private async switchOnlineState(event: OnlineStateEvent): Promise<void> {
    const outcome = await outcomeOf(() => homeApi.onlineState(event.onlineState), { loading: true });
    if (outcome.kind === 'ok') this.emit(this.state.clone(completed, { event }));
    if (outcome.kind === 'refused') this.emit(this.state.clone(error, { message: outcome.answer.msg }));
    if (outcome.kind === 'failed') this.emit(this.state.clone(error, { event, message: complaintOf(outcome) }));
  }

  /** All three answers or no dialog at all; a failure isn't worth a word. */
  private async loadDialogs(event: DialogEvent): Promise<void> {
    const version = await outcomeOf(() => accountApi.version());
    const supplement = await outcomeOf(() => accountApi.needSupplement());
    const contract = await outcomeOf(() => accountApi.contract(privacyPolicy));
    if (version.kind === 'ok' && supplement.kind === 'ok' && contract.kind === 'ok') {
      this.emit(
        this.state.clone(completed, {
          event,
          versionUpdateResponse: version.answer,
          dialogThreePicsModel: supplement.answer.data ?? false,
          contractModel: contract.answer.data?.updateTime ?? 0,
        }),
      );
    } else {
      this.emit(this.state.clone(error, { event, message: '' }));
    }
  }
}

function adoptAll(info: DoctorBasicInfoRes): void {
  adoptDoctor(info);
  const { occupationType, businessType, showPromotionBtn } = info;
  if (ConfigGlobal.currentUser) Object.assign(ConfigGlobal.currentUser, { occupationType, businessType, showPromotionBtn });
}
