import { accountApi } from '@/api_repository';
import { MultipleUserRespondModel, UserRespondModel, type DoctorInfoDetailModel, type UserBaseModel } from '@/api_repository/models';
import { explainReview } from '@/base_business/doctor/profile/explainReview';
import { isWaitingConsultant } from '@/base_business/doctor/profile/isWaitingConsultant';
import { TenantBusinessTypeCheck } from '@/base_business/doctor/tenant_check/TenantBusinessTypeCheck';
import { ask, complaintOf, outcomeOf, type Outcome } from '@/core/ask';
import { Cubit } from '@/core/bloc';
import { ConfigGlobal, NvrSharePreference, session } from '@/core/config';
import { nav, type Route } from '@/core/navigation';
import { overlay } from '@/core/overlay';
import { WidgetDialog } from '@/ui_kit/dialogs/WidgetDialog';
import { UserRouteConfig } from '../UserRouteConfig';
import { AccountEmptyDialog } from './AccountEmptyDialog';
import { AccountMultipleDialog } from './AccountMultipleDialog';

interface LoginState {
  model: UserRespondModel;
  /** The last answer that brought accounts. */
  multipleModel: MultipleUserRespondModel;
}

interface ChoiceOptions {
  closesOnTapOutside: boolean;
  onCancel?: () => void;
}

const initial: LoginState = {
  model: new UserRespondModel({ code: 0, msg: '' }),
  multipleModel: new MultipleUserRespondModel({ code: 0, msg: '' }),
};

enum Refusal {
  needsSmsCode = 10050,
  noStudio = 2007,
  closedStudio = 1009,
}

export enum SmsPurpose {
  signIn = 1,
  forgottenPassword = 2,
}

/** Everything that signing in asks of the server, and the way into the app that follows. `page` is the asking page. */
export class LoginCubit extends Cubit<LoginState> {
  constructor() {
    super(initial);
  }

  async login(phone: string, checkCode: string | null, pwd: string | null, inviteCode: string, page: Route): Promise<void> {
    const outcome = await this.requestAccounts(() => accountApi.login(phone, checkCode, pwd, inviteCode));
    if (outcome.kind === 'ok') {
      this.enterWithOneOf(outcome.answer.data, { closesOnTapOutside: true });
      return;
    }
    const code = outcome.kind === 'refused' ? outcome.answer.code : undefined;
    if (code === Refusal.needsSmsCode) leaveForSmsCode(phone, page);
    else if (code === Refusal.noStudio || code === Refusal.closedStudio) openAccountEmptyDialog();
    else overlay.showToast(complaintOf(outcome));
  }

  /** A new password signs the doctor in; `explain` gives what to say where there is none. */
  async changePassword(pwd: string, confirmPassword: string, pwdToken: string, page: Route, explain: typeof complaintOf): Promise<void> {
    const outcome = await this.requestAccounts(() => accountApi.changePwd(pwd, confirmPassword, pwdToken));
    if (outcome.kind !== 'ok') {
      overlay.showToast(explain(outcome));
      return;
    }
    // A new password ends all former sign-ins. Whoever is signed in goes on with his new one while he chooses.
    outcome.answer.data?.forEach((account) => session.update(account));
    // The password is changed already: there is nothing left to do on this page.
    this.enterWithOneOf(outcome.answer.data, { closesOnTapOutside: false, onCancel: () => page.close() });
  }

  /** Enters with an account once the server has accepted it; where no answer came, the doctor chooses again with `retry`. */
  async submitLogin(account: UserBaseModel, retry: () => void): Promise<void> {
    const outcome = await session.request(account, () => outcomeOf(() => accountApi.submitLogin(account.id ?? 0), { loading: true }));
    if (outcome.kind === 'ok') {
      await this.enter(outcome.answer.data ?? account);
      return;
    }
    overlay.showToast(complaintOf(outcome));
    // The SMS code that led here is used up.
    if (outcome.kind === 'failed') retry();
  }

  /** `onCode` hears the code of a refusal. */
  async sendMessage(phone: string, imgCode: string | null, type: SmsPurpose, page: Route, onCode: (code: number) => void): Promise<boolean> {
    const isSent = await this.sendSms(phone, imgCode, onCode);
    if (isSent && type === SmsPurpose.forgottenPassword && page.isOpen) void nav.push('/message_validate', { phone, type });
    return isSent;
  }

  /** `onCode` hears 0 when the message is on its way, and the code of a refusal. */
  async sendMessageAgain(phone: string, imgCode: string, onCode: (code: number) => void): Promise<void> {
    if (await this.sendSms(phone, imgCode, onCode)) onCode(0);
  }

  async retrievePassword(phone: string, checkCode: string, page: Route): Promise<void> {
    const answer = await ask(() => accountApi.retrievePassword(phone, checkCode), { loading: true });
    if (answer && page.isOpen) void nav.push('/password_setting', { pwdToken: answer.data ?? '' });
  }

  /** Hands in a first certification, filled in on `page`, which stays below the next one. */
  async createDoctor(form: DoctorInfoDetailModel, page: Route): Promise<void> {
    const sending = import('@/base_business/doctor/certification/createDoctor').then(({ createDoctor }) => createDoctor(form, 'ZXZL'));
    if ((await overlay.during(sending, undefined, { untilClosed: true })) && page.isOpen) void nav.push('/doctor_certify_step3');
  }

  private async sendSms(phone: string, imgCode: string | null, onCode: (code: number) => void): Promise<boolean> {
    const outcome = await outcomeOf(() => accountApi.sendSms(phone, imgCode), { loading: true });
    if (outcome.kind === 'refused' && !outcome.silent) onCode(outcome.answer.code);
    overlay.showToast(complaintOf(outcome));
    return outcome.kind === 'ok';
  }

  private async requestAccounts(call: () => Promise<MultipleUserRespondModel>): Promise<Outcome<MultipleUserRespondModel>> {
    const outcome = await session.request(undefined, () => outcomeOf(call, { loading: true }));
    if (outcome.kind === 'ok' || outcome.kind === 'refused') this.emit({ ...this.state, multipleModel: outcome.answer });
    return outcome;
  }

  private enterWithOneOf(accounts: UserBaseModel[] = [], options: ChoiceOptions): void {
    const [first] = accounts;
    if (!first) {
      openAccountEmptyDialog();
      return;
    }
    if (accounts.length === 1) {
      void this.enter(first);
      return;
    }
    this.chooseAccount(accounts, options);
  }

  private chooseAccount(accounts: UserBaseModel[], options: ChoiceOptions): void {
    const { closesOnTapOutside, onCancel } = options;
    const dialog = nav.openDialog(
      () => (
        <AccountMultipleDialog
          accounts={accounts}
          onConfirm={(index) => {
            dialog.close();
            void this.submitLogin(accounts[index]!, () => this.chooseAccount(accounts, options));
          }}
          onCancel={() => {
            dialog.close();
            onCancel?.();
          }}
        />
      ),
      { closesOnTapOutside, closesOnBack: closesOnTapOutside },
    );
  }

  private async enter(account: UserBaseModel): Promise<void> {
    session.begin(account);
    const isSignedIn = () => ConfigGlobal.currentUser === account;
    if (account.isPwd === 1) {
      void nav.push('/password_setting', { pwdToken: account.pwdToken });
      return;
    }
    if ([-1, 0].includes(account.approvalStatus ?? -1)) {
      const isLed = await TenantBusinessTypeCheck.checkBusinessTypesAndPushPage();
      // The main page offers to go on with the certification; only a consulting-room doctor has to sign in again.
      if (!isLed && isSignedIn() && !isWaitingConsultant(account)) nav.reset(UserRouteConfig.pageLoginHomeEventRoute.submitEvent);
      return;
    }
    if (isWaitingConsultant(account)) {
      nav.reset(UserRouteConfig.pageLoginHomeEventRoute.submitEvent);
      explainReview(account);
      return;
    }
    if (!NvrSharePreference.getBoolCache('welcome_guide_show')) await nav.push('/page_welcome_guide');
    // The guide also closes when the sign-in expires.
    if (isSignedIn()) nav.reset(UserRouteConfig.pageLoginHomeEventRoute.submitEvent);
  }
}

function openAccountEmptyDialog(): void {
  nav.openDialog((route) => <AccountEmptyDialog onClose={route.close} />);
}

function leaveForSmsCode(phone: string, page: Route): void {
  WidgetDialog.showOKAlert(
    (dialog) => {
      dialog.close();
      page.close(phone);
    },
    '为保证账户安全，首次登录请使用验证码登录',
    '温馨提示',
  );
}
